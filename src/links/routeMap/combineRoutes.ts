import type { MarkedRouteId } from '../routes/WebRouteId';
import type { RouteHandler } from './RouteHandler';

export const combineRoutes = <Id extends MarkedRouteId>(ids: Id[], handler: RouteHandler) =>
  Object.fromEntries(ids.map((id) => [id, handler])) as Record<Id, RouteHandler>;
