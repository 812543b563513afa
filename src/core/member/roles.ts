/** From the lowest rank to the highest. */
export const USER_ROLES = {
  VISITOR: 'VISITOR',
  PENDING_MEMBER: 'PENDING_MEMBER',
  MEMBER: 'MEMBER',
  ROLE_MODERATOR: 'ROLE_MODERATOR',
  ROLE_ADMIN: 'ROLE_ADMIN',
  ROLE_SUPERADMIN: 'ROLE_SUPERADMIN',
} as const;
export type Role = keyof typeof USER_ROLES;

const ranks = Object.values(USER_ROLES);

const compareRole = (a: Role, b: Role) => Math.sign(ranks.indexOf(a) - ranks.indexOf(b));
/** @public */
export const roleIsGreater = (a: Role, b: Role) => compareRole(a, b) === 1;
export const roleIsGreaterOrEqual = (a: Role, b: Role) => compareRole(a, b) >= 0;

// Independent of each other: an administrator isn't a moderator for it.
export const isAdmin = (roles?: readonly Role[] | null) =>
  !!roles?.some((role) => role === USER_ROLES.ROLE_ADMIN || role === USER_ROLES.ROLE_SUPERADMIN);
export const isModerator = (roles?: readonly Role[] | null) => !!roles?.includes(USER_ROLES.ROLE_MODERATOR);
