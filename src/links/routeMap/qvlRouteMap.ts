import type { MarkedRouteId } from '../routes/WebRouteId';
import { classifiedHandlers } from './classifiedHandlers';
import { memberHandlers } from './memberHandlers';
import { proProfileHandlers } from './proProfileHandlers';
import { proSearchHandlers } from './proSearchHandlers';
import { rentalHandlers } from './rentalHandlers';
import type { RouteHandler } from './RouteHandler';

/** A marked route without a handler doesn't compile. */
export const qvlRouteMap: Record<MarkedRouteId, RouteHandler> = {
  ...classifiedHandlers,
  ...memberHandlers,
  ...proProfileHandlers,
  ...proSearchHandlers,
  ...rentalHandlers,
};
