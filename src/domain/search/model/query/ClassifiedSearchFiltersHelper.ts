/*
 * Turns the active filters into the query for the service, or into the form in which a search is
 * saved. For a query, `filterParameters` translates the configured filters, `postProcess` replaces
 * the place and the type and may drop the map's area, and `omitAbsent` removes what is left
 * without a value. The saved form keeps the filters as they are and adds `ui` beside them.
 */
import { CategoryEnum } from '@/core/classified/CategoryEnum';
import { ClassifiedsTypes } from '@/domain/classified/model/categories/ClassifiedsTypes';
import type { ActiveFilters } from '../filters/ActiveFilters';
import type { ClassifiedSearchFiltersConfig } from '../filters/FilterConfig';
import { toUiLocation } from '../saved/savedLocation';
import type { SavedFilters } from '../saved/SavedSearch';
import { buildLocationProps, isLocationTypeWithNoBoundingBox } from './buildLocationProps';
import { filterParameters } from './filterParameters';
import { omitAbsent, type SearchQuery } from './SearchQuery';

/**
 * These are removed from the translated filters because `postProcess` spreads those last: a `type`
 * of "all" would otherwise overwrite the undefined set just before it.
 */
const REWRITTEN_PARAMETERS = ['radius', 'lat', 'lon', 'osmIds', 'googlePlaceIds', 'type'];
const BOUNDING_BOX = ['latitudeMin', 'latitudeMax', 'longitudeMin', 'longitudeMax'];

function postProcess(query: SearchQuery, search: ActiveFilters): SearchQuery {
  const keepsBox = query.category === CategoryEnum.VACATIONS_RENTALS && !isLocationTypeWithNoBoundingBox(search);
  const droppedParameters = keepsBox ? REWRITTEN_PARAMETERS : [...REWRITTEN_PARAMETERS, ...BOUNDING_BOX];
  return {
    ...buildLocationProps(search),
    type: search.type === ClassifiedsTypes.ALL ? undefined : search.type,
    ...Object.fromEntries(Object.entries(query).filter(([name]) => !droppedParameters.includes(name))),
  };
}

/** The query of every search of ads: the home feed, the results, their count, a saved search. */
const toApiModel = (search: ActiveFilters, config?: Partial<ClassifiedSearchFiltersConfig>) =>
  omitAbsent(postProcess({ ...filterParameters(search, config), terms: search.terms }, search));

/**
 * A radius of 0 stays in `ui`, as only null and undefined are omitted.
 */
const toClassifiedSavedSearch = (
  search: ActiveFilters,
  { isNotificationAllowed }: { isNotificationAllowed: boolean },
): SavedFilters => ({
  ...search,
  ui: omitAbsent({
    isNotificationAllowed,
    location: toUiLocation(search.location?.locationValue),
    radius: search.location?.radius,
  }),
});

export const ClassifiedSearchFiltersHelper = { toApiModel, toClassifiedSavedSearch };
