/*
 * Sends an error message and its stack to Firebase; if that throws, the message goes to the log as
 * a warning instead.
 */
import { logger } from '@/core/logger';
import { firebaseAnalytics } from '@/platform/reporting/firebaseAnalytics';

export function trackErrorLog(message: string, errorStack?: string) {
  try {
    firebaseAnalytics.logEvent('error_logs', { message, errorStack });
  } catch (error) {
    logger.warn(`Failed to track Error Log error_logs : ${message}`, error);
  }
}
