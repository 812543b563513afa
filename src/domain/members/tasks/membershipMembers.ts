/*
 * Reads members, their summaries and their statistics, and turns each answer into an action for
 * the slice concerned. The first three workers ask the membership service and normalize what they
 * get; the statistics come from the platform and are stored as they are. Only the summaries raise
 * a toast, through `askAndTell`; the others use `ask` and leave their failure in the store.
 * Actions about a given member carry the id, so that answers arriving in any order are filed
 * correctly.
 */
import { ask } from '@/core/ask';
import { askAndTell } from '@/services/answers/askAndTell';
import type { ServiceClient } from '@/services/microservices/createServiceClient';
import { serviceFailureText } from '@/services/microservices/extractErrorMessage';
import type { PlatformClient } from '@/services/platform/platformClient';
import { normalizeMember, type MemberResponse } from '../model/MembershipMember';
import { normalizeProfileInfo, type ProfileInfoResponse } from '../model/ProfileInfo';
import { MembersSlice } from '../store/MembersSlice';
import { MemberStatisticsSlice } from '../store/MemberStatisticsSlice';
import { ProfileInfoSlice } from '../store/ProfileInfoSlice';

const members = MembersSlice.actions;
const summaries = ProfileInfoSlice.actions;
const stats = MemberStatisticsSlice.actions;

// The two profiles are told by the page that asks for them, with a way to try again.

export function* getMember(membership: ServiceClient, { payload }: ReturnType<typeof members.requestMember>) {
  const { memberId } = payload;
  yield* ask(() => membership.get<MemberResponse>('/members/{id}', { path: { id: memberId } }), {
    needsBody: true,
    // `why` hands on whatever `ask` says of the failure, untouched, and `serviceFailureText` makes
    // one text of it.
    failure: (...why) => members.requestMemberFailure({ memberId, error: serviceFailureText(...why) }),
    success: (member) => members.requestMemberSuccess({ memberId, member: normalizeMember(member) }),
  });
}

export function* getCurrentMember(membership: ServiceClient) {
  // No id goes out and none comes back in the action: there is a single current member in the
  // store, apart from the members kept by id.
  yield* ask(() => membership.get<MemberResponse>('/user'), {
    needsBody: true,
    failure: (...why) => members.requestCurrentMemberFailure({ error: serviceFailureText(...why) }),
    success: (member) => members.requestCurrentMemberSuccess({ currentMember: normalizeMember(member) }),
  });
}

export function* getProfileInfo(
  membership: ServiceClient,
  { payload: { id, mayHaveLeft } }: ReturnType<typeof summaries.requestProfileInfo>,
) {
  const read = () => membership.get<ProfileInfoResponse>('/members/{id}/summary', { path: { id } });
  // One name for all: the cards of a screen fail together.
  yield* askAndTell({ toast: 'member summaries', text: serviceFailureText }, read, {
    needsBody: true,
    // Put even when no toast is shown, so that the card does not stay in its loading state.
    failure: (_problem, _status, error) => summaries.requestProfileInfoFailure({ id, error }),
    // True means that the failure needs no toast. With `mayHaveLeft`, a 404 is expected and stays
    // quiet, while a 503 is still told; without it, a 404 is told as well.
    isShown: (_problem, status) => !!mayHaveLeft && status === 404,
    success: (summary) => summaries.requestProfileInfoSuccess({ id, profileInfo: normalizeProfileInfo(summary) }),
  });
}

export function* fetchMemberStatistics(platform: PlatformClient, { payload }: ReturnType<typeof stats.request>) {
  const { memberId } = payload;
  yield* ask(() => platform.getMemberStatistics(memberId), {
    needsBody: true,
    // The failure keeps the member's id, so that one member's missing statistics leave those of
    // the others alone.
    failure: (...why) => stats.error({ memberId, error: serviceFailureText(...why) }),
    success: (statistics) => stats.success({ memberId, statistics }),
  });
}
