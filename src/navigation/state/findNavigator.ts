import { hasOwnRoute, hasRouteWithin, type Tree } from '../tree/Tree';
import { isTabs, openRoute, showAt, stateInside, type NavigatorState, type Route } from './navigatorState';

// Three ways to find the navigator that an action is meant for. Each applies `change` to it and yields the whole
// new state, with that navigator in view; or nothing, when there is none or `change` declines.

export type Change = (tree: Tree, state: NavigatorState) => NavigatorState | undefined;

/** Applies `change` to the navigator that `route` holds, and shows the route at `index`. */
function changeInside(tree: Tree, state: NavigatorState, index: number, route: Route, change: Change) {
  const child = tree.nested?.[route.name];
  const changed = child && change(child, stateInside(route, child));
  return changed && showAt(tree, state, index, { ...route, state: changed });
}

/** The innermost stack around the current screen that accepts the change. */
export const inShownStack =
  (change: Change): Change =>
  (tree, state) =>
    changeInside(tree, state, state.index, state.routes[state.index], inShownStack(change)) ??
    (tree.kind === 'stack' ? change(tree, state) : undefined);

/** The navigator held by the open route of this key. */
export const inNavigatorOfKey =
  (key: string, change: Change): Change =>
  (tree, state) => {
    for (const [index, route] of state.routes.entries()) {
      const isMeant = route.key === key || route.givenKey === key;
      const changed = changeInside(tree, state, index, route, isMeant ? change : inNavigatorOfKey(key, change));
      if (changed) return changed;
    }
    return undefined;
  };

/** The places of the open routes, in the order in which they may claim a destination. */
function claimOrder(tree: Tree, { routes, index }: NavigatorState) {
  const places = [...routes.keys()];
  return isTabs(tree) ? [index, ...places] : places.reverse();
}

/**
 * The navigator that has this route, wherever it sits. What is open is preferred, nearest first; otherwise the
 * flows and screens that lead to it are opened.
 */
export const inNavigatorOf =
  (routeName: string, change: Change): Change =>
  (tree, state) => {
    const deeper = inNavigatorOf(routeName, change);

    for (const index of claimOrder(tree, state)) {
      const route = state.routes[index];
      if (hasRouteWithin(tree.nested?.[route.name], routeName)) return changeInside(tree, state, index, route, deeper);
      if (route.name === routeName) break;
    }
    if (hasOwnRoute(tree, routeName)) return change(tree, state);

    const host = tree.routes.find((name) => hasRouteWithin(tree.nested?.[name], routeName));
    return host
      ? changeInside(tree, state, state.routes.length, openRoute(tree, { routeName: host }), deeper)
      : undefined;
  };
