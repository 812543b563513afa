import { select } from 'typed-redux-saga';
import { isDeepEqual } from '@/core/isDeepEqual';
import { logger } from '@/core/logger';
import { InAppUpdateSelectors } from '@/core/update/InAppUpdateSlice';
import { NavigationActions, StackActions, type NavigationAction } from './actions';
import { navigationRef } from './navigationRef';
import { OnNavigateService } from './OnNavigateService';

let lastAccepted: NavigationAction | undefined;

/** The one place where the store's navigation actions meet the navigator. */
export function* handleNavigationAction(action: NavigationAction) {
  const leadsToUpdate = 'routeName' in action && action.routeName === 'MANDATORY_UPDATE_SCREEN';
  const isLocked = !leadsToUpdate && (yield* select(InAppUpdateSelectors.isUpdateRequired));

  // The end of a transition is an action too, so only a tap that lands during the first one is dropped.
  if (action.type === StackActions.PUSH && isDeepEqual(action, lastAccepted)) {
    logger.warn('Preventing double tap');
    return;
  }
  if (isLocked) return;
  // Between two root views nobody takes it: the same link, opened once more, is no double tap.
  const isTaken = navigationRef.isReady();
  lastAccepted = isTaken ? action : undefined;

  if (action.type !== StackActions.COMPLETE_TRANSITION && isTaken) navigationRef.dispatch(action);
  if (action.type === StackActions.PUSH || action.type === NavigationActions.NAVIGATE) OnNavigateService.emit(action);
}
