import type { Action } from '@reduxjs/toolkit';
import { CurrentUserSelectors } from '@/core/member/CurrentUserSlice';
import { roleIsGreaterOrEqual } from '@/core/member/roles';
import { storeAccess } from '@/core/storeAccess';
import type { NavigationAction } from './actions';
import { navigateToAuthentificationLandingAction, navigateToPendingMemberAction } from './destinations/authentication';

/** For full members only. It decides when the action is created; one that is turned away isn't resumed later. */
export function Member<Guarded extends Action>(action: Guarded): Guarded | NavigationAction {
  const role = CurrentUserSelectors.currentUser(storeAccess.getState())?.role ?? 'VISITOR';
  if (roleIsGreaterOrEqual(role, 'MEMBER')) return action;
  if (roleIsGreaterOrEqual(role, 'PENDING_MEMBER')) return navigateToPendingMemberAction();
  return navigateToAuthentificationLandingAction();
}

/** Marks a destination that pending members may open too. It makes no check. */
export const PendingMember = (action: NavigationAction) => action;
