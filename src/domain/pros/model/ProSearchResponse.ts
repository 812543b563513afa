/*
 * Stands between the directory's data as the service has it and as the application holds it.
 * Outgoing filters become a latitude, a longitude and one radius in metres; an incoming place has
 * its radius brought back to kilometres, and incoming titles lose the spaces around them.
 */
import { reachOf } from '@/domain/location/model/reachOf';
import type { ProJob } from '@/domain/members/model/pro/ProProfile';
import type {
  ProProfileSearchItem,
  ProProfileSearchQueryFilters,
  ProSearchJobParams,
  ProSearchLocationParams,
} from './ProProfileSearch';

/** The service counts in metres, the application in kilometres. */
const METRES = 1000;

export interface ProSearchPage {
  items: ProProfileSearchItem[];
  nbItems: number;
}

interface LocationParamsResponse {
  label: string;
  filters: { location: { lat: number; lng: number; radius: number } };
}

export const ProProfileSearchQueryFiltersHelper = {
  toApiResponse({ filters: { keywords, location }, limit, offset, orderBy }: ProProfileSearchQueryFilters) {
    const place = location?.locationValue;
    // What the place itself covers and what the member adds become one distance: a reach of 9 and
    // a radius of 5 are sent as 14000. Without a place, both coordinates are undefined and only
    // the added radius counts.
    const radius = ((place ? reachOf(place) : 0) + (location?.radius ?? 0)) * METRES;
    return {
      filters: { keywords, location: { lat: place?.coordinate.latitude, lng: place?.coordinate.longitude, radius } },
      limit,
      offset,
      orderBy: { ...orderBy },
    };
  },
};

export const normalizeSearch = (page: ProSearchPage): ProSearchPage => ({
  ...page,
  items: page.items.map((item) => ({ ...item, title: item.title?.trim() })),
});

export const normalizeJobResponseList = (jobs: ProJob[]) => jobs.map((job) => ({ ...job }));

/** The whole radius is the place's own: the member has added none. */
export function normalizeProfileSearchLocationParamsResponse({
  label,
  filters,
}: LocationParamsResponse): ProSearchLocationParams {
  const { lat, lng, radius } = filters.location;
  const place = { id: '', name: label, infos: '', coordinate: { latitude: lat, longitude: lng } };
  return {
    label,
    filters: { location: { locationValue: { ...place, provider: 'local', radius: radius / METRES }, radius: 0 } },
  };
}

declare module '@/services/catalogue/Answers' {
  interface Answers {
    getProProfileSearch: ProSearchPage;
    getJobs: ProJob[];
    getProSearchJobParams: ProSearchJobParams;
    /**
     * Still in metres: `normalizeProfileSearchLocationParamsResponse` has yet to run on it.
     */
    getProSearchLocationParams: LocationParamsResponse;
  }
}
