import { trackScreen } from '@/tracking/trackScreen';
import { setNavigationType } from '@/ui/focus/navigationType';
import { isNavigationAction, NavigationActions, StackActions, type NavigationAction } from '../actions';
import { navigationRef } from '../navigationRef';
import { activeRouteOf, type NavigatorState } from '../state/navigatorState';
import { appTree } from '../tree/appTree';
import { transitionWatch } from './transitionWatch';

/** The moves that the library makes by itself (system back, swipe, tab press), under our names. */
const OWN_TYPES: Record<string, string | undefined> = {
  GO_BACK: NavigationActions.BACK,
  // The library pops where a member swipes back or presses the header's arrow.
  POP: NavigationActions.BACK,
  POP_TO_TOP: 'Navigation/POP_TO_TOP',
  NAVIGATE: NavigationActions.NAVIGATE,
  JUMP_TO: NavigationActions.NAVIGATE,
};

/** Records the type of each move, hands back the end of its transition and tracks the active screen. Yields its stop. */
export function watchNavigator(onHandleNavigationAction: (action: NavigationAction) => void) {
  function completeTransition() {
    onHandleNavigationAction(StackActions.completeTransition());
    setNavigationType(StackActions.COMPLETE_TRANSITION);
  }

  const stopActions = navigationRef.addListener('__unsafe_action__', ({ data: { action, noop } }) => {
    const type = isNavigationAction(action) ? action.type : OWN_TYPES[action.type];
    if (!type) return;
    if (!noop) setNavigationType(type);
    transitionWatch.start(completeTransition);
  });

  let activeName: string = appTree.routes[0];
  const stopStates = navigationRef.addListener('state', () => {
    // The event's own state leaves out the navigators that are still loading.
    const state = navigationRef.getState() as NavigatorState | undefined;
    const name = state && activeRouteOf(state).name;
    if (name && name !== activeName) trackScreen((activeName = name));
  });

  return () => {
    stopActions();
    stopStates();
    // The next root view may open with the same push, which would pass for a double tap.
    transitionWatch.end();
  };
}
