import { allowRoutes } from './allRoutes';
import { inlineRoutes } from './inlineRoutes';
import { matchPath, placeholdersOf } from './matchPath';
import { pathOf } from './pathOf';
import type { MarkedRouteId } from './WebRouteId';

/** Fixed words win: fewer placeholders first, and among equals the pattern whose first placeholder comes later. */
const candidates = inlineRoutes<MarkedRouteId>(Object.values(allowRoutes))
  .map((candidate) => ({ ...candidate, count: placeholdersOf(candidate.route).length }))
  .sort((a, b) => a.count - b.count || b.route.indexOf('{') - a.route.indexOf('{'));

/** The route, among those that the application handles, to which the address's path belongs. */
export function findMarkedRoute(address: string | undefined) {
  const path = pathOf(address);
  for (const { key, route } of candidates) {
    const params = matchPath(route, path);
    if (params) return { id: key, params };
  }
  return undefined;
}
