/*
 * Sends a motivated referral request and loads what depends on it: the requests already sent and
 * the counters. A taken request triggers both loads by putting their request actions, so the other
 * two tasks run again through the store. Failures end up as text in the slice concerned, and a
 * failed request is also told in a toast.
 */
import { select } from 'typed-redux-saga';
import type { Problem } from '@/core/ApiResponse';
import { ask } from '@/core/ask';
import { isRecord } from '@/core/isRecord';
import { CurrentUserSelectors } from '@/core/member/CurrentUserSlice';
import { askAndTell, BRIEF_MS } from '@/services/answers/askAndTell';
import { failureText } from '@/services/answers/failureText';
import type { PlatformClient } from '@/services/platform/platformClient';
import { PotentialSponsorsSlice } from '../store/PotentialSponsorsSlice';
import { ReferralRequestSlice } from '../store/ReferralRequestSlice';
import { ReferralRequestStatsSlice } from '../store/ReferralRequestStatsSlice';
import { SentMotivatedRequestsSlice } from '../store/SentMotivatedRequestsSlice';
import { askList } from './askList';
import { t } from './texts';

const requests = ReferralRequestSlice.actions;
const stats = ReferralRequestStatsSlice.actions;
const sentRequests = SentMotivatedRequestsSlice.actions;

export function* referralRequest(
  platform: PlatformClient,
  { payload }: ReturnType<typeof requests.requestReferralRequest>,
) {
  const { motivation, vanity, requestedTo } = payload;
  const failureToast = {
    toast: `referral request to ${requestedTo}`,
    title: t('referralRequestFailed'),
    field: 'detail',
    duration: BRIEF_MS,
  } as const;
  yield* askAndTell(failureToast, () => platform.referralRequest({ motivation, requestedTo }), {
    // The error is stored together with the uuid it concerns, and it is the same text the toast
    // shows.
    failure: (_, __, error) => requests.requestFailure({ requestedTo, error }),
    // The suggestion is removed by vanity, while the request was addressed by uuid. Counters and
    // sent requests are read again, not worked out here.
    success: (answer) => [
      requests.requestSuccess({ ...answer, requestedTo }),
      PotentialSponsorsSlice.actions.removeSuggestedSponsor(vanity),
      stats.requestReferralRequestStats(),
      sentRequests.requestSentMotivatedRequests(),
    ],
  });
}

export function* getSentMotivatedRequests(platform: PlatformClient) {
  const memberId = yield* select(CurrentUserSelectors.userUuid);
  yield* askList(() => platform.getSentMotivatedRequests({ memberId }), {
    success: (items) => sentRequests.requestSuccess(items),
    failure: sentRequests.requestFailure,
    field: 'detail',
  });
}

export function* referralRequestStats(platform: PlatformClient) {
  const failure = (problem?: Problem) => stats.requestFailure(failureText(problem, 'detail'));
  yield* ask(() => platform.getReferralRequestStats(), {
    // A success without a usable body counts as a failure; with no problem to read, failureText
    // gives its general text.
    success: (counters) => (isRecord(counters) ? stats.requestSuccess(counters) : failure()),
    failure,
  });
}
