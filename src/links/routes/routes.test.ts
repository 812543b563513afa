/*
 * Checks that building a path and recognising it are inverse, and pins the edge cases of both. The
 * round trips take their patterns from the route tables, so new rows are covered by themselves;
 * precedence, malformed addresses and fallbacks have rows of their own.
 */
import { logger } from '@/core/logger';
import { allowRoutes, allRoutes } from './allRoutes';
import { findMarkedRoute } from './findMarkedRoute';
import { getQvlRouteForLanguage, type RouteValues } from './getQvlRouteForLanguage';
import { getRouteUrlParam } from './getRouteUrlParam';
import { inlineRoutes } from './inlineRoutes';
import { isKnownRoute } from './isKnownRoute';
import { isRoute } from './isRoute';
import { placeholdersOf } from './matchPath';
import type { MarkedRouteId, WebRouteId } from './WebRouteId';

/**
 * Mixes characters that have a meaning in an address with a "%2F" that already looks encoded.
 * Decoding twice, or splitting after decoding, would change it.
 */
const AWKWARD = 'é /?#%2F&';
/**
 * The name in front makes the values differ, so swapped placeholders show up.
 */
const valuesFor = (pattern: string) =>
  Object.fromEntries(placeholdersOf(pattern).map((name) => [name, name + AWKWARD]));
const patterns = inlineRoutes<MarkedRouteId>(Object.values(allowRoutes));

test('every pattern of the marked routes matches back to its own route and values', () => {
  // Both totals change with the marked table: a row with one path adds one route and three
  // patterns, or four with 'too'.
  expect([Object.keys(allowRoutes).length, patterns.length]).toEqual([70, 286]);
  for (const { key, route } of patterns) {
    const params = valuesFor(route);
    const path = route.replace(/{(\w+)}/g, (_, name) => encodeURIComponent(params[name]));
    // The pattern stands on both sides only so that a failure names it.
    expect([route, findMarkedRoute(`https://any.host${path}?a=b#c`)]).toEqual([route, { id: key, params }]);
  }
});

test.each(['fr', 'en-GB', 'en-US'])('what is built in %s, at any depth, matches back', (language) => {
  for (const { key, route } of inlineRoutes(Object.values(allRoutes))) {
    const [id, values] = [key as WebRouteId, valuesFor(route)];
    // Asks for one route by its id, because `findMarkedRoute` doesn't know the named routes.
    expect([route, getRouteUrlParam(id, getQvlRouteForLanguage(id, language, values))]).toEqual([route, values]);
  }
});

// Where the placeholders are equal in number, the later one wins: the last row fits both
// unpublish/{classifiedId} and {classifiedId}/booking.
test.each([
  ['/fr/m/me', 'qox_app_member_mypage'],
  ['/fr/annonce/nouveau', 'qox_app_ad_add'],
  ['/uk/m/become-verified-member', 'qox_app_become_verified_member'],
  ['/ui/profiles/create', 'next__ui__profiles__create'],
  ['/ui/booking/your-trips/trip', 'next__ui__booking__your-trips__status'],
  ['/us/ui/rentals/unpublish/booking', 'next__ui__rentals__unpublish__classifiedId'],
])('fixed words win: %s', (path, id) => expect(findMarkedRoute(path)?.id).toBe(id));

// Among these are a broken percent sequence, an English word behind the French prefix, and a page
// that is named but not marked.
test.each([
  '',
  '/fr/annonce/',
  '/fr/annonce/a/b',
  '/fr/post/a',
  '/fr/annonce/%E0%A4%A',
  '/ui/legal-notices',
  'http://[',
])('%j is no known link', (address) => expect(isKnownRoute(address)).toBe(false));

// The value '..' is encoded twice, because URL parsing treats %2E%2E as a step up as well.
test.each<[WebRouteId, string, RouteValues, string]>([
  ['qox_app_ad_show', 'en-GB', { slug: 'velo' }, '/uk/post/velo'],
  ['qox_app_ad_show', 'en-US', { slug: 7 }, '/us/post/7'],
  ['qox_app_ad_show', 'en', { slug: 'velo' }, '/fr/annonce/velo'],
  ['qox_app_ad_delete', 'fr', { slug: '../m/x?' }, '/fr/annonce/..%2Fm%2Fx%3F/delete'],
  ['qox_app_ad_delete', 'fr', { slug: '..' }, '/fr/annonce/%252E%252E/delete'],
  ['next__ui__messages__conversationId', 'en-GB', { conversationId: 'c' }, '/ui/messages/c'],
  ['qox_react_search', 'fr', { category: 'a', subCategory: 'b' }, '/fr/recherche/a/b'],
  ['qox_react_search', 'fr', { subCategory: 'b' }, '/fr/recherche'],
])('%s in %s with %j is %s', (id, language, values, path) => {
  expect(getQvlRouteForLanguage(id, language, values)).toBe(path);
});

// One misnamed value is used; none or two leave nothing to choose by.
test.each<[RouteValues, string | undefined]>([
  [{ id: 'p' }, '/ui/profiles/p'],
  [{}, undefined],
  [{ id: 'p', uuid: 'q' }, undefined],
])('the misnamed values %j give %s and a warning', (values, path) => {
  const warn = jest.spyOn(logger, 'warn').mockImplementation(() => {});
  expect(getQvlRouteForLanguage('next__ui__profiles__profileId', 'fr', values)).toBe(path);
  expect(warn).toHaveBeenCalledTimes(1);
  warn.mockRestore();
});

test('a route is recognised by its whole path, whatever the host and the query', () => {
  expect(isRoute('webview_redirect', 'https://any.host/webview-redirect?redirect=/')).toBe(true);
  expect(isRoute('webview_redirect', 'https://any.host/x?next=/webview-redirect')).toBe(false);
  expect(isRoute('qox_app_default_index', '')).toBe(false);
});
