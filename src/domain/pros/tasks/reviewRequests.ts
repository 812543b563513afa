import { select } from 'typed-redux-saga';
import { ask } from '@/core/ask';
import { CurrentUserSelectors } from '@/core/member/CurrentUserSlice';
import { askAndTell } from '@/services/answers/askAndTell';
import { unknownProblem } from '@/services/answers/unknownProblem';
import type { PlatformClient } from '@/services/platform/platformClient';
import { ProProfileReviewRequestListSlice } from '../store/profile/ProProfileReviewRequestListSlice';
import { ProProfileReviewRequestSlice } from '../store/ProProfileReviewRequestSlice';

const request = ProProfileReviewRequestSlice.actions;
const list = ProProfileReviewRequestListSlice.actions;

export function* requestProProfileReview(
  platform: PlatformClient,
  { payload }: ReturnType<typeof request.requestReview>,
) {
  const { vanity } = payload;
  const appToken = yield* select(CurrentUserSelectors.appToken);
  const appVanity = yield* select(CurrentUserSelectors.userVanity);

  async function lookUpMemberId() {
    const answer = await platform.getUser({ appToken, appVanity }, { vanity });
    return answer.ok ? answer.data?.uuid : undefined;
  }
  const send = async () =>
    platform.postProProfileReview({ ...payload, memberId: payload.memberId || (await lookUpMemberId()) });

  yield* askAndTell({ toast: `pro review request ${vanity}` }, send, {
    needsBody: true,
    failure: (error = unknownProblem()) => request.requestReviewFailure({ vanity, error }),
    success: () => [
      request.requestReviewSuccess({ vanity }),
      list.getReviewRequestListProProfile({ proProfileId: payload.profileId }),
    ],
  });
}

export function* requestProProfileReviewRequestList(
  platform: PlatformClient,
  { payload: { proProfileId } }: ReturnType<typeof list.getReviewRequestListProProfile>,
) {
  yield* ask(() => platform.getProProfileReviewRequestList({ profileIds: [proProfileId] }), {
    needsBody: true,
    failure: (error = unknownProblem()) => list.getReviewRequestListProProfileFailure({ proProfileId, error }),
    success: (found) =>
      list.getReviewRequestListProProfileSuccess({
        proProfileId,
        reviewRequests: Array.isArray(found) ? found : undefined,
      }),
  });
}
