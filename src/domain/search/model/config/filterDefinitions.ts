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
  offered,
  offeredOrWanted,
  offeredWantedOrGiven,
  REAL_ESTATE,
  REAL_ESTATE_AND_VACATIONS,
  SALARIED,
  typeIn,
  VACATIONS,
  VEHICLES,
  WITHOUT_PRICE,
} from './conditions';
import type { FilterTextKey } from './texts';

type Row = FilterConfig<FilterTextKey>;
type Placement = [fieldName: FilterFieldName, label: FilterTextKey, weight: number, requirement?: FilterRequirement];

/** Behind "More filters". */
const extra = (...[fieldName, label, weight, requirement]: Placement) => ({
  fieldName,
  label,
  weight,
  displayedByDefault: false,
  detailsInNewPage: false,
  enableShortcutAccess: true,
  ...(requirement && { requirement }),
});
/** On the form from the start. */
const main = (...placement: Placement) => ({ ...extra(...placement), displayedByDefault: true });
const onOwnPage = (...placement: Placement) => ({ ...main(...placement), detailsInNewPage: true });
const uncounted = (...placement: Placement) => ({ ...extra(...placement), enableShortcutAccess: false });

type Placeholders = 'tickets' | 'price' | 'area' | 'nbKilometers' | 'vehicles_registration_year';

const range = (parameter: string, texts: Placeholders, unit: string, maxValue: number, minValue = 0) =>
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
const price = (maxValue = 200_000_000) => range('Price', 'price', '€', maxValue);
const tickets = range('Ticket', 'tickets', '', 200);

const dates = (startedAtQueryParameterName: string, endedAtQueryParameterName: string, texts: 'dates' | 'event_date') =>
  ({
    type: 'date_range',
    startedAtQueryParameterName,
    endedAtQueryParameterName,
    startedAtLabel: `${texts}.startedAtLabel`,
    endedAtLabel: `${texts}.endedAtLabel`,
  }) as const;
const eventDates = dates('minEventDate', 'maxEventDate', 'event_date');

const several = (queryParameterName: string, values: FilterValue<FilterTextKey>[]) =>
  ({ type: 'multi_select', queryParameterName, values }) as const;

const atLeast = (queryParameterName: string, texts: 'vacations_min_nb_bedroom' | 'min_nb_sleeping_place') =>
  ({ type: 'number', queryParameterName, min: 1, icuLabel: `${texts}.label` }) as const;

const isRentalOnOffer = offered(['vacations', 'vacations__rentals']);
const isDwellingOnOffer = allOf(typeIn('offering'), categoryIn(REAL_ESTATE), hasRooms);

const corner = (fieldName: FilterFieldName, label: string, weight: number, queryParameterName: string): Row => ({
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

const location = (defaultRadius: number, requirement?: FilterRequirement): Row => ({
  ...onOwnPage('location', 'labels.location', 9000, requirement),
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
  { ...onOwnPage('category', 'labels.category', 10000),
    type: 'category', queryParameterName: 'category', values: CATEGORY_CHOICES, defaultValues: SUGGESTED_CATEGORY_CHOICES },
  ...(presetsRadius
    ? [location(10, categoryIn(REAL_ESTATE_AND_VACATIONS)), location(5, categoryNotIn(REAL_ESTATE_AND_VACATIONS))]
    : [location(0)]),
  { ...uncounted('vacations_discount', 'labels.vacations_discount', 8000, isRentalOnOffer),
    type: 'toggle', queryParameterName: 'hasDiscount', suggestionDisappearWhenDisabled: true, icon: 'tag', isHidden: true },
  { ...main('vacations_rentals_dates', 'labels.dates', 8500, offered(VACATIONS)),
    ...dates('availabilityDateFrom', 'availabilityDateTo', 'dates'), visibleRangeInMonths: 12 },
  { ...extra('event_nb_event_tickets', 'labels.event_nb_event_tickets', 8000, offeredWantedOrGiven(['event__tickets'])),
    ...tickets },
  { ...main('vacations_guest_rooms_nightly_price', 'labels.vacations_guest_rooms_nightly_price', 7500, offeredOrWanted(['vacations__guest_rooms'])),
    ...price() },
  { ...main('vacations_rentals_weekly_price', 'labels.vacations_rentals_weekly_price', 7500, offeredOrWanted(['vacations', 'vacations__rentals'])),
    ...price() },
  { ...main('realestate_rent', 'labels.realestate_rent', 8000, offered(['realestate__rent', 'realestate__share'])),
    ...price(1_000_000) },
  { ...extra('childcare_hourly_price', 'labels.childcare_hourly_price', 8000, offeredOrWanted(['service__childcare'])),
    ...price(50_000_000) },
  { ...extra('event_nb_travel_tickets', 'labels.event_nb_travel_tickets', 8000, offeredWantedOrGiven(['event__travel'])),
    ...tickets },
  { ...extra('job_monthly_salary', 'labels.job_monthly_salary', 8000, offeredOrWanted(SALARIED)),
    ...price(50_000_000) },
  { ...main('price', 'labels.price', 8000, allOf(categoryNotIn(WITHOUT_PRICE), isOfferedOrWanted)),
    ...price() },
  { ...main('realestate_property_type', 'labels.realestate_property_type', 7500, offeredOrWanted(['realestate', 'realestate__sale', 'realestate__rent'])),
    ...several('propertyTypes', CHOICES.properties) },
  { ...main('realestate_property_type', 'labels.realestate_property_type', 7500, offeredOrWanted(['realestate__share'])),
    ...several('propertyTypes', CHOICES.sharedProperties) },
  { ...main('realestate_area', 'labels.realestate_area', 7400, offeredOrWanted(REAL_ESTATE)),
    ...range('SquareMeters', 'area', 'm²', 2_000_000) },
  { ...main('realestate_nb_rooms', 'labels.realestate_nb_rooms', 7300, hasRooms),
    ...several('nbPieces', CHOICES.rooms) },
  { ...onOwnPage('clothing_women_size', 'labels.clothingSize', 7000, offered(['clothing__women'])),
    ...several('clothingSizes', CHOICES.womenSizes) },
  { ...onOwnPage('clothing_men_size', 'labels.clothingSize', 7000, offered(['clothing__men'])),
    ...several('clothingSizes', CHOICES.menSizes) },
  { ...onOwnPage('clothing_children_size', 'labels.clothingSize', 7000, offered(['clothing__children'])),
    ...several('clothingSizes', CHOICES.childrenSizes) },
  { ...main('vehicles_number_kilometers', 'labels.vehicles_number_kilometers', 7000, offered(VEHICLES)),
    ...range('Kilometers', 'nbKilometers', 'km', 5_000_000) },
  { ...extra('vacations_rentals_accommodation_type', 'labels.vacations_rentals_accommodation_type', 7000, offered(VACATIONS)),
    ...several('accommodationTypes', CHOICES.accommodations) },
  { ...extra('vehicles_registration_year', 'labels.vehicles_registration_year', 6000, offered(VEHICLES)),
    ...range('Year', 'vehicles_registration_year', '', 2023, 1900) },
  { ...extra('vacations_nb_bedroom', 'labels.nb_bedroom', 6000, offeredOrWanted(REAL_ESTATE)),
    ...several('nbBedrooms', CHOICES.bedrooms) },
  { ...extra('vacations_min_nb_bedroom', 'labels.vacations_min_nb_bedroom', 5200, offeredOrWanted(VACATIONS)),
    ...atLeast('minNbBedrooms', 'vacations_min_nb_bedroom') },
  { ...main('event_travel_date', 'labels.event_travel_date', 5500, offeredWantedOrGiven(['event__travel'])),
    ...eventDates },
  { ...main('event_date', 'labels.event_date', 5500, offeredWantedOrGiven(['event__private_sales', 'event__tickets'])),
    ...eventDates },
  { ...extra('min_nb_sleeping_place', 'labels.min_nb_sleeping_place', 8000, offeredOrWanted(VACATIONS)),
    ...atLeast('minNbSleeps', 'min_nb_sleeping_place'), defaultValue: 2 },
  corner('latitude_min', 'Latitude min', 130, 'latitudeMin'),
  corner('latitude_max', 'Latitude max', 120, 'latitudeMax'),
  corner('longitude_min', 'Longitude min', 110, 'longitudeMin'),
  corner('longitude_max', 'Longitude max', 100, 'longitudeMax'),
  { ...uncounted('type', 'labels.type', 4000),
    type: 'select', queryParameterName: 'type', values: CHOICES.adTypes, defaultValue: 'offering' },
  { ...extra('vacations_equipments_and_services', 'labels.vacations_equipments_and_services', 5000, offered(VACATIONS)),
    ...several('equipmentsAndServices', CHOICES.amenities) },
  { ...extra('realestate_energy_class', 'labels.realestate_energy_class', 5000, isDwellingOnOffer),
    ...several('dpe', CHOICES.energyClasses) },
  { ...extra('realestate_greenhouse_gas', 'labels.realestate_greenhouse_gas', 5000, isDwellingOnOffer),
    ...several('ges', CHOICES.emissionClasses) },
  { ...uncounted('owner_type', 'labels.owner_type', 2000),
    ...several('ownerTypes', CHOICES.ownerTypes) },
  { ...uncounted('language', 'labels.language', 1000),
    ...several('rootLocales', CHOICES.languages), defaultValue: ['en', 'fr'] },
];
