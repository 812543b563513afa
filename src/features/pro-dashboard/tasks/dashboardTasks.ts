import { put } from 'typed-redux-saga';
import { ask } from '@/core/ask';
import { ToastSlice } from '@/core/toast/ToastSlice';
import { ProProfileDashboardSlice } from '@/domain/pros/store/profile/ProProfileDashboardSlice';
import type { profileProSlice } from '@/domain/pros/store/profile/profileProSlice';
import type { ProDashboard } from '@/domain/pros/store/profile/ProProfileState';
import { failureText } from '@/services/answers/failureText';
import { thrownProblem } from '@/services/answers/thrownProblem';
import { unknownProblem } from '@/services/answers/unknownProblem';
import type { PlatformClient } from '@/services/platform/platformClient';
import { ProProfileCompletionSlice } from '../store/ProProfileCompletionSlice';

declare module '@/services/catalogue/Answers' {
  interface Answers {
    getProProfileDashboard: ProDashboard;
  }
}

const dashboard = ProProfileDashboardSlice.actions;
const completion = ProProfileCompletionSlice.actions;

const normalizeProProfileDashboard = ({ liveAdsCount, onboarded }: ProDashboard) => ({ liveAdsCount, onboarded });

export function* getProProfileDashboard(
  platform: PlatformClient,
  { payload: { proProfileId } }: ReturnType<typeof dashboard.getProProfileDashboard>,
) {
  yield* ask(() => platform.getProProfileDashboard({ profileId: proProfileId }), {
    success: (body) =>
      dashboard.getProProfileDashboardSuccess({ proProfileId, dashboard: normalizeProProfileDashboard(body) }),
    failure: (error) => dashboard.getProProfileDashboardFailure({ proProfileId, error }),
    thrown: (error) => dashboard.getProProfileDashboardFailure({ proProfileId, error: thrownProblem(error) }),
  });
}

export function* postProProfileDashboardOnboard(
  platform: PlatformClient,
  { payload: { proProfileId, onboarded } }: ReturnType<typeof dashboard.postProProfileDashboardOnboard>,
) {
  yield* ask(() => platform.postProProfileDashboardOnboard({ profileId: proProfileId, onboarded }), {
    success: () => [
      dashboard.postProProfileDashboardOnboardSuccess({ proProfileId }),
      dashboard.getProProfileDashboard({ proProfileId }),
    ],
    failure: (error) => dashboard.postProProfileDashboardOnboardFailure({ proProfileId, error }),
    thrown: (error) => dashboard.postProProfileDashboardOnboardFailure({ proProfileId, error: thrownProblem(error) }),
  });
}

export function* getProProfileCompletion(
  platform: PlatformClient,
  { payload: { proProfileId } }: ReturnType<typeof completion.getProProfileCompletionRequest>,
) {
  yield* ask(() => platform.getProProfileCompletion({ proProfileId }), {
    success: (data) => completion.getProProfileCompletionSuccess({ data }),
    failure: (error) => completion.getProProfileCompletionFailure({ error }),
    thrown: (error) => [
      ToastSlice.actions.pushError({ message: { text: failureText(thrownProblem(error), 'detail') } }),
      completion.getProProfileCompletionFailure({ error: unknownProblem() }),
    ],
  });
}

export function* reloadCompletion({ payload }: ReturnType<typeof profileProSlice.actions.updateProfileProSuccess>) {
  if (payload.id) yield* put(completion.getProProfileCompletionRequest({ proProfileId: payload.id }));
}
