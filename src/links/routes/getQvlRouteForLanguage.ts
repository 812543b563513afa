/*
 * Builds a page's path from its id, a language and values. Patterns without a prefix win over the
 * language's own. If no pattern has all its placeholders named, a single misnamed value may still
 * fill a lone placeholder, with a warning; otherwise the result is undefined.
 */
import { logger } from '@/core/logger';
import { fillPath } from '@/services/http/path';
import { allRoutes } from './allRoutes';
import { placeholdersOf } from './matchPath';
import type { WebLanguage } from './WebRoute';
import type { WebRouteId } from './WebRouteId';

export type RouteValues = Record<string, string | number | undefined>;

const isAcceptedLanguage = (language: string): language is WebLanguage => ['fr', 'en-GB', 'en-US'].includes(language);

const fill = (pattern: string, values: RouteValues) =>
  fillPath(pattern, Object.fromEntries(Object.entries(values).map(([name, value]) => [name, value ?? ''])));

/** The path of a page, by the deepest pattern that the values fill. Each value is encoded as one segment. */
export function getQvlRouteForLanguage(id: WebRouteId, language: string, values: RouteValues = {}) {
  const urls = allRoutes[id]?.urls;
  // A language such as 'en' is not accepted and gets the French patterns.
  const patterns = urls?.uni ?? urls?.[isAcceptedLanguage(language) ? language : 'fr'] ?? [];

  // For a search, `category` and `subCategory` give /fr/recherche/a/b; `subCategory` alone gives
  // /fr/recherche, since the deeper patterns also want `category`.
  const [deepest] = patterns
    .filter((pattern) => placeholdersOf(pattern).every((name) => name in values))
    .sort((a, b) => placeholdersOf(b).length - placeholdersOf(a).length);
  if (deepest) return fill(deepest, values);
  if (patterns.length !== 1) return undefined;

  const expected = placeholdersOf(patterns[0]);
  const given = Object.keys(values);
  const mismatch = `route ${id} (${language}, ${JSON.stringify(values)}) expects [${expected}] and was given [${given}]`;
  if (expected.length !== 1 || given.length !== 1) {
    logger.warn(`Error: ${mismatch}.`);
    return undefined;
  }
  logger.warn(`The ${mismatch}. Its only value was used as a fallback: please name it "${expected[0]}".`);
  return fill(patterns[0], { [expected[0]]: values[given[0]] });
}
