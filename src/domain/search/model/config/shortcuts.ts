import type { FilterFieldName } from '../filters/ActiveFilters';
import type { FilterRequirement, SuggestedFiltersShortcut } from '../filters/FilterConfig';
import {
  VEHICLES,
  JOBS,
  EXCHANGED,
  REAL_ESTATE_AND_VACATIONS,
  WITHOUT_LENDING,
  offered,
  allOf,
  isOfferedOrWanted,
  categoryIn,
  categoryNotIn,
  offeredOrWanted,
  anyOf,
  typeIn,
} from './conditions';

const chips = (requirement: FilterRequirement, ...others: FilterFieldName[]): SuggestedFiltersShortcut => ({
  requirement,
  fieldNameList: ['category', 'location', ...others],
});

/** A search of holidays has no category chip. */
const stayChips = (requirement: FilterRequirement, ...others: FilterFieldName[]): SuggestedFiltersShortcut => ({
  requirement,
  fieldNameList: ['location', 'vacations_rentals_dates', ...others],
});

const PROPERTY = ['realestate_property_type', 'realestate_area', 'realestate_nb_rooms'] as const;

/** The first that holds wins, so the general ones come last. */
export const SHORTCUTS = [
  chips(offeredOrWanted(['realestate__sale']), 'price', ...PROPERTY),
  chips(offeredOrWanted(['realestate__rent', 'realestate__share']), 'realestate_rent', ...PROPERTY),
  stayChips(
    offeredOrWanted(['vacations', 'vacations__guest_rooms']),
    'min_nb_sleeping_place',
    'vacations_guest_rooms_nightly_price',
  ),
  stayChips(
    offeredOrWanted(['vacations__rentals']),
    'vacations_discount',
    'min_nb_sleeping_place',
    'vacations_rentals_weekly_price',
  ),
  chips(offered(['service__childcare']), 'childcare_hourly_price'),
  chips(offered(['clothing__children']), 'price', 'clothing_children_size'),
  chips(offered(['clothing__men']), 'price', 'clothing_men_size'),
  chips(offered(['clothing__women']), 'price', 'clothing_women_size'),
  chips(offered(VEHICLES), 'price', 'vehicles_number_kilometers'),
  chips(offered(JOBS), 'job_monthly_salary'),
  chips(offeredOrWanted(['event__tickets', 'event__private_sales']), 'price', 'event_date'),
  chips(offeredOrWanted(['event__travel']), 'price', 'event_travel_date'),
  chips(isOfferedOrWanted, 'price'),
  chips(
    anyOf(
      allOf(typeIn('exchange'), categoryIn([...EXCHANGED, ''])),
      allOf(typeIn('give'), categoryNotIn(REAL_ESTATE_AND_VACATIONS)),
      allOf(typeIn('lending'), categoryNotIn(WITHOUT_LENDING)),
    ),
  ),
];
