/*
 * Loads the dashboard and the completion of a profile, and posts that its owner has been
 * onboarded. Each answer becomes an action that carries the `proProfileId` of the request. Two
 * tasks lead to further requests: a successful post reloads the dashboard, and a profile update
 * reloads the completion.
 */
import { put } from 'typed-redux-saga';
import { ask } from '@/core/ask';
import { ProProfileDashboardSlice } from '@/domain/pros/store/profile/ProProfileDashboardSlice';
import type { ProDashboard } from '@/domain/pros/store/profile/ProProfileState';
import type { proProfileSlice } from '@/domain/pros/store/proProfileSlice';
import type { PlatformClient } from '@/services/platform/platformClient';
import { ProProfileCompletionSlice } from '../store/ProProfileCompletionSlice';

declare module '@/services/catalogue/Answers' {
  interface Answers {
    getProProfileDashboard: ProDashboard;
  }
}

const dashboard = ProProfileDashboardSlice.actions;
const completion = ProProfileCompletionSlice.actions;

/**
 * Copies two fields, so anything else in the answer stays out of the store. A missing `onboarded`
 * stays undefined, which `useOnboardingSheet` doesn't treat as false.
 */
const normalizeProProfileDashboard = ({ liveAdsCount, onboarded }: ProDashboard) => ({ liveAdsCount, onboarded });

export function* getProProfileDashboard(
  platform: PlatformClient,
  { payload: { proProfileId } }: ReturnType<typeof dashboard.getProProfileDashboard>,
) {
  yield* ask(() => platform.getProProfileDashboard({ profileId: proProfileId }), {
    success: (body) =>
      dashboard.getProProfileDashboardSuccess({ proProfileId, dashboard: normalizeProProfileDashboard(body) }),
    failure: (error) => dashboard.getProProfileDashboardFailure({ proProfileId, error }),
  });
}

export function* postProProfileDashboardOnboard(
  platform: PlatformClient,
  { payload: { proProfileId, onboarded } }: ReturnType<typeof dashboard.postProProfileDashboardOnboard>,
) {
  yield* ask(() => platform.postProProfileDashboardOnboard({ profileId: proProfileId, onboarded }), {
    // The post is reported as done first, then the dashboard is asked for again. The new
    // `onboarded` thus comes from the service instead of being assumed here.
    success: () => [
      dashboard.postProProfileDashboardOnboardSuccess({ proProfileId }),
      dashboard.getProProfileDashboard({ proProfileId }),
    ],
    failure: (error) => dashboard.postProProfileDashboardOnboardFailure({ proProfileId, error }),
  });
}

export function* getProProfileCompletion(
  platform: PlatformClient,
  { payload: { proProfileId } }: ReturnType<typeof completion.getProProfileCompletionRequest>,
) {
  yield* ask(() => platform.getProProfileCompletion({ proProfileId }), {
    success: (data) => completion.getProProfileCompletionSuccess({ proProfileId, data }),
    failure: (error) => completion.getProProfileCompletionFailure({ proProfileId, error }),
  });
}

export function* reloadCompletion({ payload }: ReturnType<typeof proProfileSlice.actions.updateProfileProSuccess>) {
  // An update without an id asks for nothing, as the request needs an owner.
  if (payload.id) yield* put(completion.getProProfileCompletionRequest({ proProfileId: payload.id }));
}
