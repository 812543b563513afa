/*
 * Converts a member as the platform describes them into the application's `User`. Fields with a
 * platform name or shape are taken apart and rebuilt, while the others pass through unchanged.
 * Missing data gets a definite value where one exists: counts become 0, flags false and an unknown
 * locale French.
 */
import { isAdmin, isModerator } from '@/core/member/roles';
import type { User } from '@/core/member/User';
import { QVL_LOCALE } from '@/i18n/locales';
import { isValidBadgeType } from './Badge';
import { splitPhoneNumber } from './splitPhoneNumber';
import { getUserRoleFromStatus, normalizeUserStatus, USER_STATUS } from './userStatus';

/** The fields that the platform names or shapes in its own way. */
interface PlatformFields {
  status?: string;
  /**
   * Either a bare address or an object with its own `verified` flag; both end up as a plain
   * `email` and `isEmailVerified`.
   */
  email?: string | { email?: string; verified?: boolean } | null;
  isEmailVerified?: boolean;
  cellphone?: string | null;
  locale?: string;
  memberStatus?: string;
  online?: unknown;
  donatorBadge?: unknown;
  referrer?: unknown;
  referee?: unknown;
  nbReferrers?: number;
  referrersCount?: number;
  nbReferees?: number;
  refereesCount?: number;
  nbAdPosts?: number;
  verified?: unknown;
  verified_at?: string;
  signedup?: number;
}

/** A member as the platform API describes them. Lists and ads carry only some of the fields. */
export type PlatformMember = Partial<Omit<User, keyof PlatformFields>> & PlatformFields;

declare module '@/services/catalogue/Answers' {
  interface Answers {
    getUser: PlatformMember;
  }
}

/**
 * A definite member gives a definite `User`, which spares callers a check; only a nullable
 * argument can give undefined.
 */
export function normalizeUser(member: PlatformMember): User;
export function normalizeUser(member?: PlatformMember | null): User | undefined;
export function normalizeUser(member?: PlatformMember | null) {
  if (!member) return undefined;
  // prettier-ignore
  const {
    cellphone, online, donatorBadge, referrer, referee, nbReferrers, nbReferees, referrersCount, refereesCount,
    nbAdPosts, verified_at, signedup, ...rest
  } = member;
  // These three stay in `rest` as well. `status` and `memberStatus` are overwritten below, while
  // `roles` passes as received.
  const { status, roles, memberStatus } = member;
  const mailbox = typeof member.email === 'string' ? { email: member.email } : member.email;

  // `rest` must come first, or raw values such as an object in `email` would replace the
  // normalized ones. The counts use `||` so that a zero gives way to the other field: `nbReferees`
  // 4 with `refereesCount` 5 gives 4, but 0 with 5 gives 5.
  return {
    ...rest,
    fullAddress: `${member.city ?? ''} ${member.zip ?? ''}`,
    phone: splitPhoneNumber(cellphone),
    email: mailbox?.email,
    isEmailVerified: !!(member.isEmailVerified || mailbox?.verified),
    locale: Object.values(QVL_LOCALE).find((known) => known === member.locale) ?? QVL_LOCALE.fr_FR,
    status: normalizeUserStatus(status),
    role: getUserRoleFromStatus(status),
    memberStatus: isValidBadgeType(memberStatus) ? memberStatus : undefined,
    isPending: status === USER_STATUS.PENDING,
    isAdmin: isAdmin(roles),
    isModerator: isModerator(roles),
    isOnline: !!online,
    isDonor: !!donatorBadge,
    isMySponsor: !!referrer,
    isMySponsee: !!referee,
    nbSponsors: nbReferrers || referrersCount || 0,
    nbSponsees: nbReferees || refereesCount || 0,
    nbClassifieds: nbAdPosts,
    verified: !!member.verified,
    verifiedAt: verified_at,
    signedUp: signedup,
  } satisfies Partial<User> as User;
}

/**
 * Keeps the order and the length of the list.
 */
export const normalizeUserList = (members: readonly PlatformMember[]) => members.map((member) => normalizeUser(member));
