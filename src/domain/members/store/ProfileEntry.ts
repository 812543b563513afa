import type { User } from '@/core/member/User';

/** How the last request ended. Absent while one runs, and before the first. */
export const STATUS_TYPE = { SUCCESS: 'success', ERROR: 'error' } as const;
export type STATUS_TYPE = (typeof STATUS_TYPE)[keyof typeof STATUS_TYPE];

interface Loading {
  isFetching?: boolean;
  /** The last failure, else empty. */
  statusText?: string;
  statusType?: STATUS_TYPE;
}

interface ViewedUser extends Loading {
  item?: User;
}

export interface Pagination {
  page?: number;
  perPage?: number;
  nextPage?: number;
  lastPage?: number;
  nbResults?: number;
}

export interface MemberList extends Loading, Pagination {
  isFetchingNext?: boolean;
  items?: User[];
}

export interface BookingRules {
  shouldSeeNewBookingRulesModal?: boolean;
  /** "YYYY-MM-DD" */
  closestSubscriptionExpiringDate?: string;
}

/** All that is held of one member. Their ads lie here too, written by a guest slice of the ads' folder. */
export interface ProfileEntry {
  /** Above 0, the screens that show the member; from there down, the profiles closed since the last of them. */
  refCount?: number;
  user?: ViewedUser;
  sponsors?: MemberList;
  sponsees?: MemberList;
  commonFriends?: MemberList;
  showBookingRules?: BookingRules & { statusType?: STATUS_TYPE; error?: string };
}

/** By vanity, or by uuid where that is all that the caller knew. */
export type ProfileEntries = Record<string, ProfileEntry>;
