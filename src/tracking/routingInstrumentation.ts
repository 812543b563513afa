import { errorReporting } from '@/platform/reporting/errorReporting';

/** Turns changes of route into breadcrumbs and traces. */
export const routingInstrumentation = {
  /** For the navigator view, once its container has mounted: an empty ref registers nothing. */
  registerAppContainer: (navigationRef: object) => errorReporting.registerNavigationContainer(navigationRef),
};
