import type { Action } from '@reduxjs/toolkit';
import type { PathParams } from '../routes/matchPath';
import type { MarkedRouteId } from '../routes/WebRouteId';

export interface MatchedLink {
  link: string;
  /** By the names of the route's placeholders. */
  params: PathParams;
  query: URLSearchParams;
  /** The value of a key that the query holds exactly once. */
  queryValue(key: string): string | undefined;
}

/** What a link to one route becomes. Without an action, its page opens in a web view. */
export type RouteHandler = (matched: MatchedLink) => Action | undefined;

export type RouteHandlers = Partial<Record<MarkedRouteId, RouteHandler>>;
