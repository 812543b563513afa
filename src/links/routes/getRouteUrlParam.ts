import { allRoutes } from './allRoutes';
import { inlineRoutes } from './inlineRoutes';
import { matchPath } from './matchPath';
import { pathOf } from './pathOf';
import type { WebRouteId } from './WebRouteId';

/** The values in the address's path, when it is that route's in any language. The host isn't looked at. */
export function getRouteUrlParam(id: WebRouteId, address: string | undefined) {
  const path = pathOf(address);
  const candidates = inlineRoutes(id in allRoutes ? [allRoutes[id]] : []);
  return candidates.map(({ route }) => matchPath(route, path)).find(Boolean);
}
