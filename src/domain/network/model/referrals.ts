import type { User } from '@/core/member/User';
import { normalizeUser, type PlatformMember } from '@/domain/members/model/normalizeUser';
import type { SuggestedMember } from './MemberRelation';
import { toCardMember, type CardMember } from './RelationMember';

interface ReferralFields {
  id: number;
  /** Where the service learnt that the two know each other: "manual", "facebook"… */
  source: string;
  relationship: string;
  nbCommonFriends: number;
}

export interface ReferralResponse extends ReferralFields {
  member: PlatformMember;
  confirmed: boolean;
  denied: boolean;
  invitationSent?: unknown;
}

/** An entry of the platform's lists: a possible sponsor, or someone who waits to be sponsored. */
export interface ReferralEntry extends ReferralFields {
  member: User;
  isConfirmed: boolean;
  isDenied: boolean;
  invitationSentRecently: boolean;
  /** They were asked after this entry was loaded. */
  isJustAsked?: boolean;
}

export interface RefereeSuggestionResponse {
  member: SuggestedMember;
  nbCommonFriends: number;
}

/** Someone whom the signed-in member could sponsor. */
export interface RefereeSuggestion {
  member: CardMember;
  /** They have just been sponsored. */
  invitationSentRecently?: boolean;
}

declare module '@/services/catalogue/Answers' {
  interface Answers {
    getPendingReferees: ReferralResponse[];
    getPotentialSponsors: ReferralResponse[];
    getRefereeSuggestions: RefereeSuggestionResponse[];
    getPendingReferrers: PlatformMember[];
    sponsorUser: { member?: PlatformMember | null };
  }
}

/** Some entries are about an account that is gone. */
export const hasMember = ({ member }: { member?: object | null }) => !!member;

export function normalizeReferral(entry: ReferralResponse): ReferralEntry {
  const { member, confirmed, denied, invitationSent, ...rest } = entry;
  return {
    ...rest,
    member: normalizeUser(member),
    isConfirmed: confirmed,
    isDenied: denied,
    invitationSentRecently: !!invitationSent,
  };
}

export const normalizeReferrals = (found: ReferralResponse[]) => found.filter(hasMember).map(normalizeReferral);

export const normalizeSuggestion = ({ member, nbCommonFriends }: RefereeSuggestionResponse): RefereeSuggestion => ({
  member: { ...toCardMember(member), nbCommonFriends, memberStatus: member.gamificationStatus || undefined },
});
