import type { NavigationAction } from './actions';
import type { Params } from './RouteParams';

export type OnNavigate = (params?: Params) => void;

const registry = new Map<string, Map<string, OnNavigate>>();

/** Tells a screen that is already open of later navigations to its route. */
export const OnNavigateService = {
  subscribe(routeName: string, id: string, callback: OnNavigate) {
    registry.set(routeName, (registry.get(routeName) ?? new Map()).set(id, callback));
  },
  emit(action: NavigationAction) {
    if ('routeName' in action) registry.get(action.routeName)?.forEach((callback) => callback(action.params));
  },
  clear(routeName: string, id: string) {
    registry.get(routeName)?.delete(id);
  },
};
