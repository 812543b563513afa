/*
 * Lists which filter chips stand above the results for which search. Each entry pairs a
 * requirement on type and category with field names, in the order of the chips. A reader takes the
 * first entry that holds, so a specific one must stand before `isOfferedOrWanted`: an offer
 * without a category falls through to that one and gets category, location and price. A search
 * that meets no entry has no chips from here.
 */
import type { FilterFieldName } from '../filters/ActiveFilters';
import type { FilterRequirement, SuggestedFiltersShortcut } from '../filters/FilterConfig';
import {
  VEHICLES,
  JOBS,
  EXCHANGE_CATEGORIES,
  REAL_ESTATE_AND_VACATIONS,
  WITHOUT_LENDING,
  offerIn,
  allOf,
  isOfferedOrWanted,
  categoryIn,
  categoryNotIn,
  offerOrRequestIn,
  anyOf,
  typeIn,
} from './conditions';

/**
 * Called with a requirement alone, as in the last entry, it leaves just the two common chips.
 */
const chips = (requirement: FilterRequirement, ...others: FilterFieldName[]): SuggestedFiltersShortcut => ({
  requirement,
  fieldNameList: ['category', 'location', ...others],
});

/** A search of holidays has no category chip. */
const stayChips = (requirement: FilterRequirement, ...others: FilterFieldName[]): SuggestedFiltersShortcut => ({
  requirement,
  fieldNameList: ['location', 'vacations_rentals_dates', ...others],
});

/**
 * `as const` keeps the names as literals; as plain strings they would not be accepted as
 * `FilterFieldName` where they are spread.
 */
const PROPERTY_FILTERS = ['realestate_property_type', 'realestate_area', 'realestate_nb_rooms'] as const;

/** The first that holds wins, so the general ones come last. */
export const SHORTCUTS = [
  chips(offerOrRequestIn(['realestate__sale']), 'price', ...PROPERTY_FILTERS),
  chips(offerOrRequestIn(['realestate__rent', 'realestate__share']), 'realestate_rent', ...PROPERTY_FILTERS),
  stayChips(
    offerOrRequestIn(['vacations', 'vacations__guest_rooms']),
    'min_nb_sleeping_place',
    'vacations_guest_rooms_nightly_price',
  ),
  stayChips(
    offerOrRequestIn(['vacations__rentals']),
    'vacations_discount',
    'min_nb_sleeping_place',
    'vacations_rentals_weekly_price',
  ),
  chips(offerIn(['service__childcare']), 'childcare_hourly_price'),
  chips(offerIn(['clothing__children']), 'price', 'clothing_children_size'),
  chips(offerIn(['clothing__men']), 'price', 'clothing_men_size'),
  chips(offerIn(['clothing__women']), 'price', 'clothing_women_size'),
  chips(offerIn(VEHICLES), 'price', 'vehicles_number_kilometers'),
  chips(offerIn(JOBS), 'job_monthly_salary'),
  chips(offerOrRequestIn(['event__tickets', 'event__private_sales']), 'price', 'event_date'),
  chips(offerOrRequestIn(['event__travel']), 'price', 'event_travel_date'),
  chips(isOfferedOrWanted, 'price'),
  chips(
    anyOf(
      allOf(typeIn('exchange'), categoryIn([...EXCHANGE_CATEGORIES, ''])),
      allOf(typeIn('give'), categoryNotIn(REAL_ESTATE_AND_VACATIONS)),
      allOf(typeIn('lending'), categoryNotIn(WITHOUT_LENDING)),
    ),
  ),
];
