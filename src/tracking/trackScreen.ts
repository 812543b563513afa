/*
 * Passes each route through `onceStarted`, looks it up, and sends a known one to product
 * analytics, the error reporting tag and Firebase, in that order. The sinks share one `try`, so
 * one that throws skips those after it.
 */
import { logger } from '@/core/logger';
import { errorReporting } from '@/platform/reporting/errorReporting';
import { firebaseAnalytics } from '@/platform/reporting/firebaseAnalytics';
import { onceStarted } from '@/platform/reporting/onceStarted';
import { analytics } from './analytics';
import { followRecording } from './followRecording';
import { SCREEN } from './SCREEN';

/** Called on every change of route. Only the routes of `SCREEN` leave a trace. */
export const trackScreen = (route: string) => onceStarted(() => record(route));

function record(route: string) {
  // `hasOwn` keeps a route called `constructor` from matching what objects inherit.
  const entry = Object.hasOwn(SCREEN, route) && SCREEN[route];
  if (!entry) return;
  const { name, category, page } = entry;
  logger.info(`Tracking screen: name:${name},page:${page},category:${category}`);
  try {
    // An entry lacking a name or category skips product analytics but still reaches the other
    // sinks.
    if (name && category) followRecording(analytics.recordEvent({ category, name }, page ? { page } : undefined));
    errorReporting.setTag('last_screen', route);
    firebaseAnalytics.logScreenView({ screen_class: route, screen_name: route });
    firebaseAnalytics.logEvent(`Page_${route}`);
  } catch (error) {
    logger.debug(`Failed to track screen: ${route}`, error);
  }
}
