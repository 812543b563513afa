import { logger } from '@/core/logger';

const WINDOW_MS = 60_000;
const MAX_IDENTICAL = 30;

let entries: { timestamp: number; url: string; stringifiedParams?: string }[] = [];

/** The guard against request loops. It only logs: it never delays, blocks or fails a request. */
export function watchRequest(url: string, params?: object) {
  try {
    const timestamp = Date.now();
    const stringifiedParams = JSON.stringify(params);
    entries = entries.filter((entry) => timestamp - entry.timestamp < WINDOW_MS);
    entries.push({ timestamp, url, stringifiedParams });

    const identical = entries.filter((entry) => entry.url === url && entry.stringifiedParams === stringifiedParams);
    if (identical.length > MAX_IDENTICAL) {
      logger.error(
        `The url ${url} is called more than ${MAX_IDENTICAL} \n      times per minutes, this needs some investigations`,
      );
    }
  } catch {
    // A query that has no JSON text just isn't counted.
  }
}
