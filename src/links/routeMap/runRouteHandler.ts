import { queryOf, singleValueOf } from '../addresses/query';
import { isQuorvelUrl } from '../isQuorvelUrl';
import { findMarkedRoute } from '../routes/findMarkedRoute';
import { qvlRouteMap } from './qvlRouteMap';

/** The action of the link's route. The one door to the handlers, and closed to every address that isn't our own. */
export function runRouteHandler(link: string) {
  const route = isQuorvelUrl(link) ? findMarkedRoute(link) : undefined;
  if (!route) return undefined;
  const query = queryOf(link);
  return qvlRouteMap[route.id]({ link, params: route.params, query, queryValue: (key) => singleValueOf(query, key) });
}
