import { nanoid } from '@reduxjs/toolkit';
import type { Params } from '../RouteParams';
import type { Tree } from '../tree/Tree';

// The navigation library's own state, always written in full: so an action can reach into a navigator that isn't
// mounted yet, and a second action can follow before anything was drawn.

export interface Route {
  name: string;
  /** New at each opening: a screen that opens again while the last one slides away must not be that one. */
  key: string;
  /** The one that the caller gave. It finds a screen only together with the route: those of one subject may share it. */
  givenKey?: string;
  params?: Params;
  state?: NavigatorState;
}

export interface NavigatorState {
  stale: false;
  type: string;
  key: string;
  index: number;
  routeNames: string[];
  routes: Route[];
  history?: unknown[];
}

export interface Target {
  routeName: string;
  params?: Params;
  key?: string;
}

export const isTabs = ({ kind }: Tree) => kind === 'tabs' || kind === 'topTabs';

/** A new route of this navigator. One that holds a navigator hands its parameters on to the first screens in it. */
export function openRoute(tree: Tree, { routeName: name, params, key: givenKey }: Target): Route {
  const child = tree.nested?.[name];
  return {
    name,
    key: tree.kind === 'switch' ? name : `${name}:${nanoid()}`,
    givenKey,
    params,
    ...(child && { state: initialStateOf(child, params) }),
  };
}

export function initialStateOf(tree: Tree, params?: Params): NavigatorState {
  const openedRoutes = isTabs(tree) ? tree.routes : tree.routes.slice(0, 1);
  const state = {
    stale: false as const,
    key: nanoid(),
    index: 0,
    routeNames: [...tree.routes],
    routes: openedRoutes.map((routeName) => openRoute(tree, { routeName, params })),
    ...(isTabs(tree) ? { type: 'tab', preloadedRouteKeys: [] } : { type: tree.kind, preloadedRoutes: [] }),
  };
  return showAt(tree, state, 0, state.routes[0]);
}

/** Shows `route` at this place: a stack closes what lies above it, tabs turn to it, a switch keeps nothing else. */
export function showAt(tree: Tree, state: NavigatorState, index: number, route: Route): NavigatorState {
  if (tree.kind === 'switch') return { ...state, index: 0, routes: [route] };
  if (tree.kind === 'stack') return { ...state, index, routes: [...state.routes.slice(0, index), route] };

  const routes = state.routes.map((held, at) => (at === index ? route : held));
  // The system's back leads from any main tab to the first; top tabs leave it to their screen.
  const visitedRoutes = tree.kind === 'tabs' && index > 0 ? [routes[0], route] : [route];
  return { ...state, index, routes, history: visitedRoutes.map(({ key }) => ({ type: 'route', key })) };
}

/** The library forgets the state of a navigator that was unmounted: it then starts afresh. */
export const stateInside = (route: Route, tree: Tree) => route.state ?? initialStateOf(tree, route.params);

export function activeRouteOf({ routes, index }: NavigatorState): Route {
  const route = routes[index];
  return route.state ? activeRouteOf(route.state) : route;
}
