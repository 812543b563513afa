import { getQvlRouteForLanguage, type RouteValues } from '../routes/getQvlRouteForLanguage';
import type { WebRouteId } from '../routes/WebRouteId';
import { addWebviewsParamsToUrl } from './addWebviewsParamsToUrl';
import { buildQvlURL } from './buildQvlURL';
import type { QueryParams } from './query';
import { withQvlRedirect } from './withQvlRedirect';

export const buildWebViewUrl = (
  id: WebRouteId,
  language: string,
  pathParams?: RouteValues,
  queryParams?: QueryParams,
) =>
  withQvlRedirect(addWebviewsParamsToUrl(buildQvlURL(getQvlRouteForLanguage(id, language, pathParams)), queryParams));
