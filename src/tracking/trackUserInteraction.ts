/*
 * Sets the touched label as an error reporting tag and logs it to Firebase as a click. An empty
 * label only warns, and a sink that throws ends in a warning too.
 */
import { logger } from '@/core/logger';
import { errorReporting } from '@/platform/reporting/errorReporting';
import { firebaseAnalytics } from '@/platform/reporting/firebaseAnalytics';

/** Records a touch by its label, usually one of `TOUCH`. */
export function trackUserInteraction(name?: string) {
  if (!name) return logger.warn('Missing name or type when tracking User Interaction');
  try {
    errorReporting.setTag('user_interaction', name);
    firebaseAnalytics.logEvent('user_interaction', { name, type: 'click' });
  } catch (error) {
    logger.warn(`Failed to track User Interactionclick : ${name}`, error);
  }
}
