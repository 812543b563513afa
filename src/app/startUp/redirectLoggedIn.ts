import { put, select } from 'typed-redux-saga';
import { CurrentUserSelectors, type CurrentUserSlice } from '@/core/member/CurrentUserSlice';
import { navigateToClassifieds } from '@/navigation/destinations/classifieds';
import { openPendingDestinations } from './openPendingDestinations';

/** Where a member lands once signed in. An unfinished onboarding leads on by itself. */
export function* redirectLoggedIn({ payload }: ReturnType<typeof CurrentUserSlice.actions.setLoggedIn>) {
  if (yield* openPendingDestinations('member')) return;
  if ((yield* select(CurrentUserSelectors.isOnboarded)) !== false) yield* put(payload ?? navigateToClassifieds());
}
