import { i18n } from '@/i18n/i18n';
import { getQvlRouteForLanguage, type RouteValues } from '../routes/getQvlRouteForLanguage';
import type { WebRouteId } from '../routes/WebRouteId';
import { buildQvlURL } from './buildQvlURL';
import { removeCredentialsFromUrl } from './removeCredentialsFromUrl';

/** A page of the site, as it may be handed to somebody else: without the environment's user and password. */
export const publicAddress = (route: WebRouteId, values: RouteValues) =>
  removeCredentialsFromUrl(buildQvlURL(getQvlRouteForLanguage(route, i18n.language, values)));
