/*
 * Lists the filters of a search as data: where each stands on the form, what kind of input it is,
 * which query parameters it uses and what it depends on. A row spreads a placement, from
 * extraFilter or one of its variants, and then mostly a shape such as intRange or multiSelect; on
 * a shared key, the later spread wins. A field may have two rows, as realestate_property_type
 * does, provided their requirements exclude each other. Requirements read the fields category,
 * type and realestate_property_type, so renaming one of these means changing conditions as well.
 */
import type { FilterFieldName } from '../filters/ActiveFilters';
import type { FilterConfig, FilterRequirement, FilterValue } from '../filters/FilterConfig';
import { CATEGORY_CHOICES, SUGGESTED_CATEGORY_CHOICES } from './categoryChoices';
import { CHOICES } from './choices';
import {
  allOf,
  categoryIn,
  categoryNotIn,
  hasRooms,
  isOfferedOrWanted,
  offerIn,
  offerOrRequestIn,
  offerRequestOrGiftIn,
  REAL_ESTATE,
  REAL_ESTATE_AND_VACATIONS,
  SALARIED_JOBS,
  typeIn,
  VACATIONS,
  VEHICLES,
  WITHOUT_PRICE,
} from './conditions';
import type { FilterTextKey } from './texts';

type Row = FilterConfig<FilterTextKey>;
/**
 * The builders pass this tuple on whole, so a further setting added at its end reaches extraFilter
 * through each of them.
 */
type Placement = [fieldName: FilterFieldName, label: FilterTextKey, weight: number, requirement?: FilterRequirement];

/** Behind "More filters". */
const extraFilter = (...[fieldName, label, weight, requirement]: Placement) => ({
  fieldName,
  label,
  weight,
  displayedByDefault: false,
  detailsInNewPage: false,
  enableShortcutAccess: true,
  ...(requirement && { requirement }),
});
/** On the form from the start. */
const mainFilter = (...placement: Placement) => ({ ...extraFilter(...placement), displayedByDefault: true });
/**
 * Built on mainFilter, so it is on the form from the start too. The override must follow the
 * spread, or the false set by extraFilter would win.
 */
const pageFilter = (...placement: Placement) => ({ ...mainFilter(...placement), detailsInNewPage: true });
/**
 * Starts from extraFilter, not mainFilter, so displayedByDefault stays false.
 */
const chiplessFilter = (...placement: Placement) => ({ ...extraFilter(...placement), enableShortcutAccess: false });

/**
 * The groups that have both a "min" and a "max" text. The union keeps the label keys built in
 * intRange literal; with a plain string they would no longer match the known keys.
 */
type Placeholders = 'tickets' | 'price' | 'area' | 'nbKilometers' | 'vehicles_registration_year';

/**
 * One stem names both parameters: 'Kilometers' with 'nbKilometers' and 5_000_000 gives
 * minKilometers and maxKilometers, the labels nbKilometers.min and nbKilometers.max, and bounds of
 * 0 and 5,000,000. The maximum comes before the minimum in the arguments because only the minimum
 * may be left out.
 */
const intRange = (parameter: string, texts: Placeholders, unit: string, maxValue: number, minValue = 0) =>
  ({
    type: 'int_range',
    minQueryParameterName: `min${parameter}`,
    maxQueryParameterName: `max${parameter}`,
    minLabel: `${texts}.min`,
    maxLabel: `${texts}.max`,
    minValue,
    maxValue,
    unit,
  }) as const;
/**
 * Nightly prices, weekly prices, rents, salaries and plain prices all use minPrice and maxPrice.
 * They don't collide because their requirements name separate categories, and the plain price
 * leaves out all of WITHOUT_PRICE. A new kind of price needs categories of its own, added to that
 * list.
 */
const priceRange = (maxValue = 200_000_000) => intRange('Price', 'price', '€', maxValue);
/**
 * Shared by the event and the travel ticket filters, which both use minTicket and maxTicket but
 * require different categories.
 */
const ticketRange = intRange('Ticket', 'tickets', '', 200);

/**
 * The parameter names are passed whole, as the two pairs in use follow different patterns:
 * availabilityDateFrom and availabilityDateTo, but minEventDate and maxEventDate.
 */
const dateRange = (
  startedAtQueryParameterName: string,
  endedAtQueryParameterName: string,
  texts: 'dates' | 'event_date',
) =>
  ({
    type: 'date_range',
    startedAtQueryParameterName,
    endedAtQueryParameterName,
    startedAtLabel: `${texts}.startedAtLabel`,
    endedAtLabel: `${texts}.endedAtLabel`,
  }) as const;
/**
 * One range for two fields: event_travel_date requires event__travel, event_date requires private
 * sales or tickets, so a category brings up at most one of them.
 */
const eventDates = dateRange('minEventDate', 'maxEventDate', 'event_date');

/**
 * Fields may share a parameter when their categories differ: the women's, men's and children's
 * sizes all use clothingSizes.
 */
const multiSelect = (queryParameterName: string, values: FilterValue<FilterTextKey>[]) =>
  ({ type: 'multi_select', queryParameterName, values }) as const;

/**
 * The text is under icuLabel because a "label" key, spread after the placement, would replace the
 * label of the row. There is no upper bound, and a default is left to the row: 2 for sleeping
 * places, none for bedrooms.
 */
const minimumCount = (queryParameterName: string, texts: 'vacations_min_nb_bedroom' | 'min_nb_sleeping_place') =>
  ({ type: 'number', queryParameterName, min: 1, icuLabel: `${texts}.label` }) as const;

/**
 * Narrower than offerIn(VACATIONS): guest rooms are missing, so the discount toggle and the map
 * corners don't apply to them.
 */
const isRentalOnOffer = offerIn(['vacations', 'vacations__rentals']);
/**
 * Needs a property type with rooms besides the offer and the category, so picking only land or a
 * car park doesn't bring up the energy and emission filters.
 */
const isDwellingOnOffer = allOf(typeIn('offering'), categoryIn(REAL_ESTATE), hasRooms);

/**
 * Each corner value is a separate filter with its own parameter, marked hidden. All four share one
 * requirement, so they apply together or not at all. The label is typed as a plain string, unlike
 * those of the other builders, so it isn't checked against the text keys.
 */
const cornerFilter = (fieldName: FilterFieldName, label: string, weight: number, queryParameterName: string): Row => ({
  type: 'string',
  fieldName,
  label,
  weight,
  queryParameterName,
  displayedByDefault: false,
  detailsInNewPage: false,
  enableShortcutAccess: false,
  isHidden: true,
  requirement: isRentalOnOffer,
});

/**
 * With presetsRadius there are two of these rows: a default of 10 km for real estate and
 * vacations, and 5 km for the other categories. Both requirements must use the same list, once
 * with categoryIn and once with categoryNotIn, so that exactly one row fits a category. Without
 * presetsRadius a single row has no requirement and a default of 0. A default has to lie within
 * the bounds of 0 and 200 set here.
 */
const locationFilter = (defaultRadius: number, requirement?: FilterRequirement): Row => ({
  ...pageFilter('location', 'labels.location', 9000, requirement),
  type: 'location',
  latitudeQueryParameterName: 'lat',
  longitudeQueryParameterName: 'lon',
  radiusQueryParameterName: 'radius',
  exactGoogleLocationQueryParameterName: 'googlePlaceIds',
  exactQvlLocationQueryParameterName: 'osmIds',
  radiusLabel: 'location.radiusLabel',
  minRadiusValue: 0,
  maxRadiusValue: 200,
  unit: 'km',
  defaultRadius,
  experimental_persistCategoryChange: true,
});

/** The order matters: it breaks ties of weight on the form, and of dependency. */
// prettier-ignore
export const filterDefinitions = (presetsRadius: boolean): Row[] => [
  { ...pageFilter('category', 'labels.category', 10000),
    type: 'category', queryParameterName: 'category', values: CATEGORY_CHOICES, defaultValues: SUGGESTED_CATEGORY_CHOICES },
  ...(presetsRadius
    ? [locationFilter(10, categoryIn(REAL_ESTATE_AND_VACATIONS)), locationFilter(5, categoryNotIn(REAL_ESTATE_AND_VACATIONS))]
    : [locationFilter(0)]),
  { ...chiplessFilter('vacations_discount', 'labels.vacations_discount', 8000, isRentalOnOffer),
    type: 'toggle', queryParameterName: 'hasDiscount', suggestionDisappearWhenDisabled: true, icon: 'tag', isHidden: true },
  { ...mainFilter('vacations_rentals_dates', 'labels.dates', 8500, offerIn(VACATIONS)),
    ...dateRange('availabilityDateFrom', 'availabilityDateTo', 'dates'), visibleRangeInMonths: 12 },
  { ...extraFilter('event_nb_event_tickets', 'labels.event_nb_event_tickets', 8000, offerRequestOrGiftIn(['event__tickets'])),
    ...ticketRange },
  { ...mainFilter('vacations_guest_rooms_nightly_price', 'labels.vacations_guest_rooms_nightly_price', 7500, offerOrRequestIn(['vacations__guest_rooms'])),
    ...priceRange() },
  { ...mainFilter('vacations_rentals_weekly_price', 'labels.vacations_rentals_weekly_price', 7500, offerOrRequestIn(['vacations', 'vacations__rentals'])),
    ...priceRange() },
  { ...mainFilter('realestate_rent', 'labels.realestate_rent', 8000, offerIn(['realestate__rent', 'realestate__share'])),
    ...priceRange(1_000_000) },
  { ...extraFilter('childcare_hourly_price', 'labels.childcare_hourly_price', 8000, offerOrRequestIn(['service__childcare'])),
    ...priceRange(50_000_000) },
  { ...extraFilter('event_nb_travel_tickets', 'labels.event_nb_travel_tickets', 8000, offerRequestOrGiftIn(['event__travel'])),
    ...ticketRange },
  { ...extraFilter('job_monthly_salary', 'labels.job_monthly_salary', 8000, offerOrRequestIn(SALARIED_JOBS)),
    ...priceRange(50_000_000) },
  { ...mainFilter('price', 'labels.price', 8000, allOf(categoryNotIn(WITHOUT_PRICE), isOfferedOrWanted)),
    ...priceRange() },
  { ...mainFilter('realestate_property_type', 'labels.realestate_property_type', 7500, offerOrRequestIn(['realestate', 'realestate__sale', 'realestate__rent'])),
    ...multiSelect('propertyTypes', CHOICES.properties) },
  { ...mainFilter('realestate_property_type', 'labels.realestate_property_type', 7500, offerOrRequestIn(['realestate__share'])),
    ...multiSelect('propertyTypes', CHOICES.sharedProperties) },
  { ...mainFilter('realestate_area', 'labels.realestate_area', 7400, offerOrRequestIn(REAL_ESTATE)),
    ...intRange('SquareMeters', 'area', 'm²', 2_000_000) },
  { ...mainFilter('realestate_nb_rooms', 'labels.realestate_nb_rooms', 7300, hasRooms),
    ...multiSelect('nbPieces', CHOICES.rooms) },
  { ...pageFilter('clothing_women_size', 'labels.clothingSize', 7000, offerIn(['clothing__women'])),
    ...multiSelect('clothingSizes', CHOICES.womenSizes) },
  { ...pageFilter('clothing_men_size', 'labels.clothingSize', 7000, offerIn(['clothing__men'])),
    ...multiSelect('clothingSizes', CHOICES.menSizes) },
  { ...pageFilter('clothing_children_size', 'labels.clothingSize', 7000, offerIn(['clothing__children'])),
    ...multiSelect('clothingSizes', CHOICES.childrenSizes) },
  { ...mainFilter('vehicles_number_kilometers', 'labels.vehicles_number_kilometers', 7000, offerIn(VEHICLES)),
    ...intRange('Kilometers', 'nbKilometers', 'km', 5_000_000) },
  { ...extraFilter('vacations_rentals_accommodation_type', 'labels.vacations_rentals_accommodation_type', 7000, offerIn(VACATIONS)),
    ...multiSelect('accommodationTypes', CHOICES.accommodations) },
  { ...extraFilter('vehicles_registration_year', 'labels.vehicles_registration_year', 6000, offerIn(VEHICLES)),
    ...intRange('Year', 'vehicles_registration_year', '', 2023, 1900) },
  { ...extraFilter('vacations_nb_bedroom', 'labels.nb_bedroom', 6000, offerOrRequestIn(REAL_ESTATE)),
    ...multiSelect('nbBedrooms', CHOICES.bedrooms) },
  { ...extraFilter('vacations_min_nb_bedroom', 'labels.vacations_min_nb_bedroom', 5200, offerOrRequestIn(VACATIONS)),
    ...minimumCount('minNbBedrooms', 'vacations_min_nb_bedroom') },
  { ...mainFilter('event_travel_date', 'labels.event_travel_date', 5500, offerRequestOrGiftIn(['event__travel'])),
    ...eventDates },
  { ...mainFilter('event_date', 'labels.event_date', 5500, offerRequestOrGiftIn(['event__private_sales', 'event__tickets'])),
    ...eventDates },
  { ...extraFilter('min_nb_sleeping_place', 'labels.min_nb_sleeping_place', 8000, offerOrRequestIn(VACATIONS)),
    ...minimumCount('minNbSleeps', 'min_nb_sleeping_place'), defaultValue: 2 },
  cornerFilter('latitude_min', 'Latitude min', 130, 'latitudeMin'),
  cornerFilter('latitude_max', 'Latitude max', 120, 'latitudeMax'),
  cornerFilter('longitude_min', 'Longitude min', 110, 'longitudeMin'),
  cornerFilter('longitude_max', 'Longitude max', 100, 'longitudeMax'),
  { ...chiplessFilter('type', 'labels.type', 4000),
    type: 'select', queryParameterName: 'type', values: CHOICES.adTypes, defaultValue: 'offering' },
  { ...extraFilter('vacations_equipments_and_services', 'labels.vacations_equipments_and_services', 5000, offerIn(VACATIONS)),
    ...multiSelect('equipmentsAndServices', CHOICES.amenities) },
  { ...extraFilter('realestate_energy_class', 'labels.realestate_energy_class', 5000, isDwellingOnOffer),
    ...multiSelect('dpe', CHOICES.energyClasses) },
  { ...extraFilter('realestate_greenhouse_gas', 'labels.realestate_greenhouse_gas', 5000, isDwellingOnOffer),
    ...multiSelect('ges', CHOICES.emissionClasses) },
  { ...chiplessFilter('owner_type', 'labels.owner_type', 2000),
    ...multiSelect('ownerTypes', CHOICES.ownerTypes) },
  { ...chiplessFilter('language', 'labels.language', 1000),
    ...multiSelect('rootLocales', CHOICES.languages), defaultValue: ['en', 'fr'] },
];
