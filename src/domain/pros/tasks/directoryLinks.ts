/*
 * Turns a link with a profession, and perhaps a place, into a directory search. The slugs are
 * looked up on the platform, the found filters are stored, and then the old results are cleared,
 * the first page is requested and the screen is opened. When a lookup fails, the error is stored
 * and told in a toast, and nothing is opened.
 */
import type { ApiResponse } from '@/core/ApiResponse';
import { DEFAULT_PRO_SEARCH_LIMIT } from '@/links/routeMap/generateAppFiltersFromPath';
import { navigateToProProfileSearch } from '@/navigation/destinations/search';
import { askAndTell } from '@/services/answers/askAndTell';
import type { PlatformClient } from '@/services/platform/platformClient';
import type { ProProfileSearchFilters } from '../model/ProProfileSearch';
import { normalizeProfileSearchLocationParamsResponse } from '../model/ProSearchResponse';
import { ProParamsSlice } from '../store/ProParamsSlice';
import { ProProfileSearchSlice } from '../store/proSearchSlices';

const params = ProParamsSlice.actions;
const search = ProProfileSearchSlice.actions;
const LINK_TOAST = { toast: 'pro directory link' };

/**
 * The old results go first, so the screen doesn't open on those of another search. Offset 0 starts
 * again at the first page, wherever the last search had stopped.
 */
const openDirectory = (filters: ProProfileSearchFilters) => [
  search.clearProProfileResults(),
  search.getProProfileSearchRequest({ filters, offset: 0, limit: DEFAULT_PRO_SEARCH_LIMIT }),
  navigateToProProfileSearch(),
];

/** Fails as the first of the two that does. */
async function bothAnswers<One, Other>(
  ...calls: [Promise<ApiResponse<One>>, Promise<ApiResponse<Other>>]
): Promise<ApiResponse<[One, Other]>> {
  // Both lookups run at the same time. A refusal is a value here, not an exception, so both
  // answers are there to be compared.
  const [one, other] = await Promise.all(calls);
  if (!one.ok) return one;
  return other.ok ? { ok: true, data: [one.data as One, other.data as Other] } : other;
}

/** The place of the last search stays. */
export function* getJobParams(platform: PlatformClient, { payload }: ReturnType<typeof params.getJobParamsRequest>) {
  // Both links share one toast key, so only the last link's error is on screen.
  yield* askAndTell(LINK_TOAST, () => platform.getProSearchJobParams({ slug: payload.slug }), {
    failure: (error) => params.getJobParamsFailure({ error }),
    // The filters of a profession are set before the search is requested, because the search reads
    // its query from the store.
    success: (job) => [
      params.getJobParamsSuccess({ job }),
      search.setFilters({ filters: job.filters }),
      ...openDirectory(job.filters),
      params.reset(),
    ],
  });
}

export function* getLocationAndJobParams(
  platform: PlatformClient,
  { payload: { jobSlug, locationSlug } }: ReturnType<typeof params.getLocationAndJobParamsRequest>,
) {
  // The place comes first, so its problem is the one reported when both slugs are unknown.
  const lookUp = () =>
    bothAnswers(
      platform.getProSearchLocationParams({ slug: locationSlug }),
      platform.getProSearchJobParams({ slug: jobSlug }),
    );

  yield* askAndTell(LINK_TOAST, lookUp, {
    failure: (error) => params.getLocationAndJobParamsFailure({ error }),
    success([place, job]) {
      const location = normalizeProfileSearchLocationParamsResponse(place);
      // Each answer gives one half: the place its location, the profession its keywords. Whatever
      // location the profession's own filters hold is left out.
      const filters = { location: location.filters.location, keywords: job.filters.keywords };
      return [
        params.getLocationAndJobParamsSuccess({ location, job }),
        search.setFilters({ filters }),
        search.setLocationUiFilters({ userRadius: 1, locationName: location.label }),
        params.reset(),
        ...openDirectory(filters),
      ];
    },
  });
}
