import { device } from '@/platform/device/device';
import { addQueryParamsToUrl } from './addQueryParamsToUrl';
import type { QueryParams } from './query';

/** Tells the site that its page is shown inside the application. */
export const addWebviewsParamsToUrl = (url: string, params: QueryParams = {}) =>
  addQueryParamsToUrl(url, { webview: true, appversion: device.appVersion, origin: device.system, ...params });
