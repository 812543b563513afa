import { weakMapMemoize } from '@reduxjs/toolkit';
import { normalizePerson } from '@/core/member/normalizePerson';
import type { User } from '@/core/member/User';

type Owner = Partial<Pick<User, 'uuid' | 'firstName' | 'lastName' | 'gender'>> & { avatarUrl?: string };

/** The owner of an ad as the recipient of its reviews: the same object for the same owner, fit for an effect. */
export const ownerProfilePerson = weakMapMemoize((owner?: Owner) =>
  normalizePerson({ user: { ...owner, picture: owner?.avatarUrl } }),
);
