/*
 * Flattens the active filters and the facts about the results into one object of analytics
 * properties. It reads the dates and picks the price range of the category first, then copies the
 * fields, some with a fallback, some turned into numbers, strings or yes/no flags. Nothing is sent
 * from here.
 */
import { differenceInCalendarDays } from 'date-fns/differenceInCalendarDays';
import type { ActiveFilters, IntRange } from '@/domain/search/model/filters/ActiveFilters';
import { readDateRange } from '@/domain/search/model/filters/readDateRange';

/**
 * Three categories keep their price in a field of their own; for the others the general one
 * counts.
 */
function getPriceByCategory(search: ActiveFilters) {
  if (search.category === 'vacations__rentals') return search.vacations_rentals_weekly_price;
  if (search.category === 'vacations__guest_rooms') return search.vacations_guest_rooms_nightly_price;
  return search.category === 'service__childcare' ? search.childcare_hourly_price : search.price;
}

/**
 * A bound of 0 counts as none: 0 to 0 reads as no filter, { max: 60 } as one.
 */
const hasBound = (range?: IntRange) => !!(range?.min || range?.max);

interface Results {
  totalItems?: number;
  searchId: string | null;
  origin?: string;
  originTopCategory?: string;
}

/** The properties of "search - ad search results page viewed". */
export function resultsTracking(search: ActiveFilters, { totalItems, searchId, origin, originTopCategory }: Results) {
  const { location, vacations_rentals_dates: dates } = search;
  // Nights are counted in calendar days: 5 to 12 March gives 7, a start alone 0, and no start
  // leaves the count undefined.
  const { start, end } = readDateRange(dates);
  const price = getPriceByCategory(search);
  return {
    nb_results_total: totalItems,
    search_id: searchId ?? undefined,
    search_category: search.category,
    search_type: search.type,
    search_location: location?.locationValue.name,
    search_terms: search.terms,
    search_origin: origin ?? 'other',
    search_origin_top_categories: originTopCategory,
    search_vacation_equipments: search.vacations_equipments_and_services,
    search_property_type_list: search.realestate_property_type,
    search_property_type: !!search.realestate_property_type,
    search_price_min: price?.min,
    search_price_max: price?.max,
    search_dates_nb_nights: start && differenceInCalendarDays(end ?? start, start),
    search_date_from: dates?.startDate ?? '',
    search_date_to: dates?.endDate ?? '',
    search_min_nb_guests: search.min_nb_sleeping_place,
    // A link brings a single choice without its list.
    search_nb_rooms_list: search.realestate_nb_rooms && [search.realestate_nb_rooms].flat().map(Number),
    search_energy_classes: search.realestate_energy_class,
    search_ges_classes: search.realestate_greenhouse_gas,
    search_radius: location?.radius?.toString(),
    search_square_meter: hasBound(search.realestate_area),
    search_kilometers: hasBound(search.vehicles_number_kilometers),
  };
}
