import { joinNames } from '@/core/member/joinNames';
import type { User } from '@/core/member/User';
import { isValidBadgeType } from '@/domain/members/model/Badge';
import { isOwnPicture } from '@/domain/members/model/isOwnPicture';
import { getUserRoleFromStatus, USER_STATUS } from '@/domain/members/model/userStatus';
import type { MemberRelation, SuggestedMember } from './MemberRelation';

/** Enough of a member for their card. */
export type CardMember = Partial<User> & Pick<User, 'uuid' | 'vanity' | 'firstName' | 'lastName' | 'fullName'>;

/** The other member of a relation, for the cards that show any member. */
export type RelationMember = CardMember & Pick<User, 'isMySponsee' | 'isMySponsor' | 'isPending' | 'status' | 'role'>;

function normalizeMemberStatus(status?: string): USER_STATUS {
  if (status === 'INV') return USER_STATUS.PENDING;
  return status === 'CONFIRMED' ? USER_STATUS.VERIFIED : USER_STATUS.UNKNOWN;
}

export const toCardMember = (member: SuggestedMember): CardMember => ({
  uuid: member.id,
  vanity: member.vanity,
  firstName: member.firstName,
  lastName: member.lastName,
  fullName: joinNames(member.firstName, member.lastName),
  gender: member.gender,
  city: member.city || undefined,
  picture: member.picture || undefined,
  nbSponsees: member.nbReferees || undefined,
  nbSponsors: member.nbReferrers || undefined,
});

export function normalizeMemberRelation({ relatedMember, outward, inward }: MemberRelation): RelationMember {
  const { id: _id, nbReferrers: _sponsors, nbReferees: _sponsees, gamificationStatus, ...rest } = relatedMember;
  const { picture } = relatedMember;
  const card = toCardMember(relatedMember);
  const status = normalizeMemberStatus(relatedMember.status);
  return {
    ...rest,
    ...card,
    email: relatedMember.email || undefined,
    birthdate: relatedMember.birthdate || undefined,
    picture: card.picture,
    face: card.picture,
    hasPicture: isOwnPicture(picture),
    isMySponsee: outward.status === 'ACCEPTED',
    isMySponsor: inward.status === 'ACCEPTED',
    hasReceivedSponsorshipRequestFromMe: inward.referralRequestSent,
    relationship: inward.relationship || undefined,
    isPending: status === USER_STATUS.PENDING,
    status,
    role: getUserRoleFromStatus(status),
    memberStatus: isValidBadgeType(gamificationStatus) ? gamificationStatus : undefined,
  };
}

export const normalizeMemberRelationList = (relations: MemberRelation[]) => relations.map(normalizeMemberRelation);
