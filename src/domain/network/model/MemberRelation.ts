import type { User } from '@/core/member/User';

/** One member as the sponsor of the other. */
export interface RelationDirection {
  /** "PENDING" awaits the sponsor's answer; "OTHER" is none of the three. */
  status: 'ACCEPTED' | 'PENDING' | 'REFUSED' | 'OTHER';
  /** How the sponsor knows the other, in the sponsor's words. */
  relationship: string | null;
  motivation: string | null;
  /** The sponsor of this direction has been asked. */
  referralRequestSent: boolean;
}

/** The least that the membership API says of a member. */
export interface SuggestedMember extends Pick<User, 'vanity' | 'firstName' | 'lastName' | 'gender'> {
  /** The member's uuid. */
  id: string;
  city?: string;
  picture?: string | null;
  gamificationStatus?: string;
  nbReferrers?: number;
  nbReferees?: number;
}

export interface RelatedMember extends SuggestedMember {
  /** "CONFIRMED", or "INV" for a pending member. */
  status: string;
  email?: string | null;
  birthdate?: string | null;
  country?: string;
}

/** What stands between the signed-in member and another. Held as the service sends it. */
export interface MemberRelation {
  /** Both uuids, joined by "_". */
  id: string;
  relatedMember: RelatedMember;
  /** I sponsor them: a request that I received lies here. */
  outward: RelationDirection;
  /** They sponsor me. */
  inward: RelationDirection;
  nbCommonFriends: number;
}

/** The account of the other member may be gone: the service then sends a relation with nobody. */
export const isWithMember = ({ relatedMember }: MemberRelation) => !!relatedMember;

declare module '@/services/catalogue/Answers' {
  interface Answers {
    getMemberRelation: MemberRelation;
    searchMemberRelations: MemberRelation[];
    getPendingSponsorships: MemberRelation[];
    getSentMotivatedRequests: MemberRelation[];
  }
}

declare module '@/navigation/FeatureTypes' {
  interface FeatureTypes {
    MemberRelation: MemberRelation;
  }
}
