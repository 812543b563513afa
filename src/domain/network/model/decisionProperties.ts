import type { User } from '@/core/member/User';
import type { MemberRelation } from './MemberRelation';

/** What every event of a sponsorship decision says of the other member. */
export const decisionProperties = (member: Partial<User>) => ({
  is_verified: member.verified,
  member_status: member.memberStatus?.toLowerCase(),
  nb_referees: member.nbSponsees,
  nb_referrers: member.nbSponsors,
  nb_common_friends: member.nbCommonFriends,
});

/** The `request_type` of such an event, where there is a relation. */
export function requestTypeOf({ inward, outward }: MemberRelation) {
  if (inward.status === 'ACCEPTED') return 'refer_back';
  if (!outward.referralRequestSent) return 'void';
  return outward.motivation ? 'not_yet_request_motivated' : 'not_yet_request';
}
