import { i18n } from '@/i18n/i18n';
import { isQuorvelUrl } from '../isQuorvelUrl';
import { getQvlRouteForLanguage } from '../routes/getQvlRouteForLanguage';
import { pathWithQueryOf } from './pathWithQueryOf';
import { splitAtQuery, writeQuery } from './query';

/** Sends an own page through the route that turns the application's session into the site's. Others stay as they are. */
export function withQvlRedirect(url: string) {
  if (!isQuorvelUrl(url)) return url;
  const { base, fragment } = splitAtQuery(url);
  const site = base.split('/', 3).join('/');
  // To the site, a path that begins with two slashes would name another host.
  const redirect = pathWithQueryOf(url).replace(/^\/+/, '/');
  return `${site}${getQvlRouteForLanguage('webview_redirect', i18n.language)}?${writeQuery({ redirect })}${fragment}`;
}
