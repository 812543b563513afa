import { select } from 'typed-redux-saga';
import { ask } from '@/core/ask';
import { askAndTell } from '@/services/answers/askAndTell';
import { unknownProblem } from '@/services/answers/unknownProblem';
import type { PlatformClient } from '@/services/platform/platformClient';
import type { ProProfileSearchQueryFilters } from '../model/ProProfileSearch';
import {
  normalizeJobResponseList,
  normalizeSearch,
  ProProfileSearchQueryFiltersHelper,
} from '../model/ProSearchResponse';
import { JobsSlice } from '../store/JobsSlice';
import { ProProfileListHomeSlice, ProProfileSearchSelectors, ProProfileSearchSlice } from '../store/proSearchSlices';

const MAX_SUGGESTIONS = 10;

const jobs = JobsSlice.actions;

function* searchInto(
  { actions }: typeof ProProfileSearchSlice | typeof ProProfileListHomeSlice,
  platform: PlatformClient,
  query: ProProfileSearchQueryFilters,
) {
  const send = () => platform.getProProfileSearch(ProProfileSearchQueryFiltersHelper.toApiResponse(query));
  yield* askAndTell({ toast: 'pro search' }, send, {
    needsBody: true,
    success: (page) => actions.getProProfileSearchSuccess(normalizeSearch(page)),
    failure: (error = unknownProblem()) => actions.getProProfileSearchFailure({ error }),
    // The list says by itself that nothing has come. Only the service's own words are added to that.
    isShown: (problem) => !problem,
  });
}

/** The request has been merged into the stored query by now. */
export function* getProProfileSearch(platform: PlatformClient) {
  yield* searchInto(ProProfileSearchSlice, platform, yield* select(ProProfileSearchSelectors.queryFilters));
}

export function* getProProfileListHome(
  platform: PlatformClient,
  { payload }: { payload: ProProfileSearchQueryFilters },
) {
  yield* searchInto(ProProfileListHomeSlice, platform, payload);
}

/** A reset only cancels the running request, whose answer would bring the suggestions back. */
export function* getJobs(
  platform: PlatformClient,
  { payload }: ReturnType<typeof jobs.getJobsRequest | typeof jobs.resetJobs>,
) {
  if (!payload) return;
  yield* ask(() => platform.getJobs({ label: payload.label }), {
    success: (found) => jobs.getJobsSuccess({ items: normalizeJobResponseList(found).slice(0, MAX_SUGGESTIONS) }),
    failure: (error = unknownProblem()) => jobs.getJobsFailure({ error }),
  });
}
