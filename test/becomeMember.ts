import type { Action } from '@reduxjs/toolkit';
import { CurrentUserSlice } from '@/core/member/CurrentUserSlice';
import type { User } from '@/core/member/User';

const { setLoggedIn, setSessionToken, updateProfile } = CurrentUserSlice.actions;

/** Signs a full member in to the store of `startStore`, without a server. The first screen is opened as usual. */
export function becomeMember(store: { dispatch(action: Action): void }, member: Partial<User> = {}) {
  store.dispatch(setSessionToken({ sessionToken: 'session-token' }));
  store.dispatch(updateProfile({ vanity: 'camille', firstName: 'Camille', role: 'MEMBER', ...member }));
  store.dispatch(setLoggedIn(undefined));
}
