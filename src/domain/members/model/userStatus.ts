import { USER_ROLES } from '@/core/member/roles';

/** A pending member has signed up, but isn't yet sponsored into the network. */
export const USER_STATUS = { PENDING: 'pending', VERIFIED: 'verified', UNKNOWN: 'unknown' } as const;
export type USER_STATUS = (typeof USER_STATUS)[keyof typeof USER_STATUS];

export const normalizeUserStatus = (status: unknown): USER_STATUS =>
  Object.values(USER_STATUS).find((known) => known === status) ?? USER_STATUS.UNKNOWN;

const ROLES = { pending: USER_ROLES.PENDING_MEMBER, verified: USER_ROLES.MEMBER, unknown: USER_ROLES.VISITOR };

export const getUserRoleFromStatus = (status?: string) => ROLES[normalizeUserStatus(status)];
