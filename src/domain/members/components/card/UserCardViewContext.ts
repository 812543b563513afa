import { createContext, use } from 'react';
import type { User } from '@/core/member/User';

/** Lists, ads and relations each know only some of a member's fields. */
export type CardUser = Partial<User>;

interface UserCard {
  user?: CardUser;
  isAnonymous?: boolean;
  isCurrentUser?: boolean;
  isNameTruncated?: boolean;
}

/** What a card tells the detail lines inside it. */
export const UserCardViewContext = createContext<UserCard>({});

/** The card's member, or nobody where they must not be identified. */
export function useIdentifiedUser() {
  const { user, isAnonymous } = use(UserCardViewContext);
  return isAnonymous ? undefined : user;
}
