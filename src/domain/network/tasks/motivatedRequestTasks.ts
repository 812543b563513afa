import type { Action } from '@reduxjs/toolkit';
import { select } from 'typed-redux-saga';
import type { Problem } from '@/core/ApiResponse';
import { ask } from '@/core/ask';
import { isRecord } from '@/core/isRecord';
import { CurrentUserSelectors } from '@/core/member/CurrentUserSlice';
import { askAgain } from '@/core/toast/askAgain';
import { platformFailure } from '@/domain/members/tasks/failures';
import { failureText } from '@/services/answers/failureText';
import type { PlatformClient } from '@/services/platform/platformClient';
import { PotentialSponsorsSlice } from '../store/PotentialSponsorsSlice';
import { ReferralRequestSlice } from '../store/ReferralRequestSlice';
import { ReferralRequestStatsSlice } from '../store/ReferralRequestStatsSlice';
import { SentMotivatedRequestsSlice } from '../store/SentMotivatedRequestsSlice';
import { askList } from './askList';

const sending = ReferralRequestSlice.actions;
const stats = ReferralRequestStatsSlice.actions;
const sent = SentMotivatedRequestsSlice.actions;

const failing = (failure: (text: string) => Action) => ({
  ...platformFailure(failure, 'detail'),
  thrown: ({ message }: Error) => failure(failureText({ message: `Motivated requests: ${message}` })),
});

export const REFERRAL_REQUEST_TOAST = 'referral-request';

export function* referralRequest(
  platform: PlatformClient,
  { payload }: ReturnType<typeof sending.requestReferralRequest>,
) {
  const { motivation, vanity, uuid } = payload;
  yield* askAgain(REFERRAL_REQUEST_TOAST, () => platform.referralRequest({ motivation, requestedTo: uuid }), {
    ...failing((error) => sending.requestFailure({ requestedTo: uuid, error })),
    success: (answer) => [
      sending.requestSuccess({ ...answer, requestedTo: uuid }),
      PotentialSponsorsSlice.actions.removeSuggestedSponsor(vanity),
      stats.requestReferralRequestStats(),
      sent.requestSentMotivatedRequests(),
    ],
  });
}

export function* getSentMotivatedRequests(platform: PlatformClient) {
  const memberId = yield* select(CurrentUserSelectors.userUuid);
  yield* askList(
    () => platform.getSentMotivatedRequests({ memberId }),
    sent.requestSuccess,
    failing(sent.requestFailure),
  );
}

export function* referralRequestStats(platform: PlatformClient) {
  const failure = (problem?: Problem) => stats.requestFailure(failureText(problem, 'detail'));
  yield* ask(() => platform.getReferralRequestStats(), {
    success: (counters) => (isRecord(counters) ? stats.requestSuccess(counters) : failure()),
    failure,
  });
}
