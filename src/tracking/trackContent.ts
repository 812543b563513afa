/*
 * Marks the content being viewed in the log, as an error reporting tag and as a Firebase event; a
 * sink that throws costs a debug line.
 */
import { logger } from '@/core/logger';
import { errorReporting } from '@/platform/reporting/errorReporting';
import { firebaseAnalytics } from '@/platform/reporting/firebaseAnalytics';

export function trackContent(name?: string) {
  if (!name) return logger.warn('Missing content name');
  try {
    logger.info(`tracking_content: ${name}`);
    // Set before the event, so the tag stays even when Firebase throws.
    errorReporting.setTag('tracking_content', name);
    firebaseAnalytics.logEvent('tracking_content', { name });
  } catch (error) {
    logger.debug(`Failed to track content: ${name}`, error);
  }
}
