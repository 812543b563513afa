/*
 * Derives the route ids from the keys of the tables.
 */
import type { markedRoutes } from './markedRoutes';
import type { namedRoutes } from './namedRoutes';

export type MarkedRouteId = keyof typeof markedRoutes;
export type WebRouteId = MarkedRouteId | keyof typeof namedRoutes;
