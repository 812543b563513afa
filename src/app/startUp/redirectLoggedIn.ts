import { createAction } from '@reduxjs/toolkit';
import { put, select } from 'typed-redux-saga';
import { CurrentUserSelectors, type CurrentUserSlice } from '@/core/member/CurrentUserSlice';
import { navigateToClassifieds } from '@/navigation/destinations/classifieds';
import { openPendingDestinations } from './openPendingDestinations';

export const memberLanded = createAction('Bootstrap/memberLanded');

/** Where a member lands once signed in. An unfinished onboarding leads on by itself. */
export function* redirectLoggedIn({ payload }: ReturnType<typeof CurrentUserSlice.actions.setLoggedIn>) {
  const hasNavigated = yield* openPendingDestinations('member');
  const isOnboarding = (yield* select(CurrentUserSelectors.isOnboarded)) === false;
  if (!hasNavigated && !isOnboarding) yield* put(payload ?? navigateToClassifieds());
  yield* put(memberLanded());
}
