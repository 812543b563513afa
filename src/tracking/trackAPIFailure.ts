/*
 * Records a failed HTTP call as a Firebase event and an info line, then warns with its parameters
 * unless the URL is absent or exempt. URL and parameters are masked before they reach a sink.
 */
import { logger } from '@/core/logger';
import { firebaseAnalytics } from '@/platform/reporting/firebaseAnalytics';
import { maskedJson, maskedUrl } from './maskSecrets';

const URLS_WITHOUT_WARNING = ['v2/device_tokens'];

/** For the monitors of the HTTP clients. `status` is absent when no answer arrived. Never throws. */
export function trackAPIFailure(path?: string, status?: number, message?: string, params: object = {}) {
  // Masked ahead of the `try`, so the `catch` can name the URL too.
  const url = path && maskedUrl(path);
  try {
    firebaseAnalytics.logEvent('api_failures', { url, name: message, value: status });
    logger.info(`Tracking API Failure: ${url}, ${status} - ${message}`);
    // The match is exact: `v2/device_tokens?page=1` would still warn.
    if (!url || URLS_WITHOUT_WARNING.includes(url)) return;
    const failure = JSON.stringify({ errorCode: status, messageKey: message });
    logger.warn(`Api failure for url ${url} with params ${maskedJson(params)} ${failure}`);
  } catch (error) {
    logger.warn(`Failed to track API failure : ${url}, ${status} - ${message}`, error);
  }
}
