import type { NavigateAction, NavigationAction, ResetAction } from '../actions';
import { hasOwnRoute, type Tree } from '../tree/Tree';
import { inNavigatorOf, inNavigatorOfKey, inShownStack, type Change } from './findNavigator';
import { openRoute, showAt, type NavigatorState, type Route, type Target } from './navigatorState';

/**
 * The open screen of the target with the new parameters, or else a new one. What lies above it closes; but if a screen
 * that must stay is among it, the open one closes instead, and a new one lies on top. It can't just move there: on Android,
 * those that it passes would never be removed again, and once closed, they would lie unseen over all and take every touch.
 */
const showRoute =
  (target: Target & Pick<NavigateAction, 'keepsOthers'>): Change =>
  (tree, state) => {
    const { routeName, key, params, keepsOthers } = target;
    const index = state.routes.findLastIndex(({ name, givenKey }) => name === routeName && (!key || givenKey === key));
    if (index < 0) return showAt(tree, state, state.routes.length, openRoute(tree, target));
    const open = state.routes[index];
    // Flows have no key: a request for a stay, with its message and its payment, is a stack of steps.
    const isOther = ({ givenKey, state: steps }: Route) => steps?.type === 'stack' || (givenKey && givenKey !== key);
    if (!keepsOthers || !state.routes.slice(index + 1).some(isOther)) {
      return showAt(tree, state, index, params ? { ...open, params: { ...open.params, ...params } } : open);
    }
    // Also what belongs to it, such as a conversation's details: asked for again, those would close the new one.
    const others = state.routes.filter((route) => (key ? route.givenKey !== key : route !== open));
    return showAt(tree, { ...state, routes: others }, others.length, openRoute(tree, target));
  };

/** A new screen on top of the stack. Tabs and the switch have one place a route, and just show it. */
const addRoute =
  (target: Target): Change =>
  (tree, state) =>
    tree.kind === 'stack'
      ? showAt(tree, state, state.routes.length, openRoute(tree, target))
      : showRoute(target)(tree, state);

const replaceTop =
  (target: Target): Change =>
  (tree, state) => {
    // The main tabs and the main stack lie at the bottom of their stacks: without them back would lead nowhere.
    const isFoundation = state.index === 0 && !!state.routes[0].state;
    return showAt(tree, state, isFoundation ? 1 : state.index, openRoute(tree, target));
  };

const closeTop: Change = (tree, state) =>
  state.index > 0 ? showAt(tree, state, state.index - 1, state.routes[state.index - 1]) : undefined;

const ifHasRoutes =
  (targets: Target[], change: Change): Change =>
  (tree, state) =>
    targets.every(({ routeName }) => hasOwnRoute(tree, routeName)) ? change(tree, state) : undefined;

const either =
  (preferred: Change, otherwise: Change): Change =>
  (tree, state) =>
    preferred(tree, state) ?? otherwise(tree, state);

function reset({ actions, index, key }: ResetAction): Change {
  const targets = actions.slice(0, index + 1);
  if (!targets.length) return () => undefined;

  const restart = ifHasRoutes(targets, (tree, state) => {
    if (tree.kind !== 'stack') return showRoute(targets[targets.length - 1])(tree, state);
    return { ...state, index: targets.length - 1, routes: targets.map((target) => openRoute(tree, target)) };
  });
  return key
    ? inNavigatorOfKey(key, restart)
    : either(inShownStack(restart), inNavigatorOf(targets[0].routeName, restart));
}

function changeOf(action: NavigationAction): Change | undefined {
  switch (action.type) {
    case 'Navigation/NAVIGATE':
      return inNavigatorOf(action.routeName, showRoute(action));
    case 'Navigation/PUSH':
    case 'Navigation/REPLACE': {
      const onTop = action.type === 'Navigation/PUSH' ? addRoute(action) : replaceTop(action);
      return either(inShownStack(ifHasRoutes([action], onTop)), inNavigatorOf(action.routeName, addRoute(action)));
    }
    case 'Navigation/BACK':
    case 'Navigation/POP':
      return inShownStack(closeTop);
    case 'Navigation/RESET':
      return reset(action);
    default:
      return undefined;
  }
}

/** The navigation state after an action; the very same state when no navigator can carry it out. */
export const reduceNavigation = (tree: Tree, state: NavigatorState, action: NavigationAction) =>
  changeOf(action)?.(tree, state) ?? state;
