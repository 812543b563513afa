import { ask } from '@/core/ask';
import type { ServiceClient } from '@/services/microservices/createServiceClient';
import type { PlatformClient } from '@/services/platform/platformClient';
import { normalizeMember, type MemberResponse } from '../model/MembershipMember';
import { normalizeProfileInfo, type ProfileInfoResponse } from '../model/ProfileInfo';
import { MembersSlice } from '../store/MembersSlice';
import { MemberStatisticsSlice } from '../store/MemberStatisticsSlice';
import { ProfileInfoSlice } from '../store/ProfileInfoSlice';
import { membershipFailure } from './failures';

const members = MembersSlice.actions;
const summaries = ProfileInfoSlice.actions;
const stats = MemberStatisticsSlice.actions;

export function* getMember(membership: ServiceClient, { payload }: ReturnType<typeof members.requestMember>) {
  const { memberId } = payload;
  yield* ask(() => membership.get<MemberResponse>('/members/{id}', { path: { id: memberId } }), {
    ...membershipFailure((error) => members.requestMemberFailure({ memberId, error })),
    success: (member) => members.requestMemberSuccess({ memberId, member: normalizeMember(member) }),
  });
}

export function* getCurrentMember(membership: ServiceClient) {
  yield* ask(() => membership.get<MemberResponse>('/user'), {
    ...membershipFailure((error) => members.requestCurrentMemberFailure({ error })),
    success: (member) => members.requestCurrentMemberSuccess({ currentMember: normalizeMember(member) }),
  });
}

export function* getProfileInfo(
  membership: ServiceClient,
  { payload: { id } }: ReturnType<typeof summaries.requestProfileInfo>,
) {
  yield* ask(() => membership.get<ProfileInfoResponse>('/members/{id}/summary', { path: { id } }), {
    ...membershipFailure((error) => summaries.requestProfileInfoFailure({ id, error })),
    success: (summary) => summaries.requestProfileInfoSuccess({ id, profileInfo: normalizeProfileInfo(summary) }),
  });
}

export function* fetchMemberStatistics(platform: PlatformClient, { payload }: ReturnType<typeof stats.request>) {
  const { memberId } = payload;
  yield* ask(() => platform.getMemberStatistics(memberId), {
    ...membershipFailure((error) => stats.error({ memberId, error })),
    success: (statistics) => stats.success({ memberId, statistics }),
  });
}
