/*
 * Offers the user categories as a type and as constants, which the compiler keeps in step.
 */
import type { User } from '@/core/member/User';

export type UserCategory = NonNullable<User['category']>;

export const UserCategory = {
  PRO: 'PRO',
  ASSO: 'ASSO',
  INDIVIDUAL: 'INDIVIDUAL',
  REALESTATE_DEVELOPER: 'REALESTATE_DEVELOPER',
} as const satisfies Record<UserCategory, UserCategory>;
