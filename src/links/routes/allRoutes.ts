/*
 * Expands the short table rows into full routes with patterns for each language, and marks which
 * of them the application handles itself.
 */
import { markedRoutes } from './markedRoutes';
import { namedRoutes } from './namedRoutes';
import type { WebRoute, WebRouteRow } from './WebRoute';
import type { WebRouteId } from './WebRouteId';

const withPrefix = (prefix: string, paths: string | string[]) => [paths].flat().map((path) => prefix + path);

/**
 * A row with 'too' gets four forms: '/guide' becomes /fr/guide, /uk/guide, /us/guide and /guide.
 * The form without a prefix takes the English path where the two differ.
 */
function urlsOf({ path, english = path, universal }: WebRouteRow): WebRoute['urls'] {
  const uni = universal && { uni: withPrefix('', english) };
  if (universal === 'only') return { ...uni };
  return {
    fr: withPrefix('/fr', path),
    'en-GB': withPrefix('/uk', english),
    'en-US': withPrefix('/us', english),
    ...uni,
  };
}

const routesOf = <Id extends string>(rows: Record<Id, WebRouteRow>, deeplink: boolean) =>
  Object.fromEntries(
    Object.entries<WebRouteRow>(rows).map(([key, row]) => [key, { key, urls: urlsOf(row), deeplink }]),
  ) as Record<Id, WebRoute<Id>>;

/** The marked routes, whose links the application handles itself. */
export const allowRoutes = routesOf(markedRoutes, true);

export const allRoutes: Record<WebRouteId, WebRoute> = { ...allowRoutes, ...routesOf(namedRoutes, false) };
