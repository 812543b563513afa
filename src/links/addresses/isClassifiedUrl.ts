import { matchPath } from '../routes/matchPath';
import { pathOf } from '../routes/pathOf';

/** True for the page of an ad, with or without a language prefix. */
export function isClassifiedUrl(url: string | undefined) {
  const path = pathOf(url)?.replace(/^\/(fr|uk|us)(?=\/|$)/, '');
  return ['/annonce/{slug}', '/post/{slug}'].some((pattern) => matchPath(pattern, path));
}
