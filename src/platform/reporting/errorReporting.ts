import { buildSettings } from '../settings/buildSettings';
import { sentryKit } from './sentryKit';

/** In a build that reports nothing, the kit's four hundred modules would only hold up each start. */
const silence: typeof sentryKit = {
  start() {},
  wrap: (Root) => Root,
  registerNavigationContainer() {},
  captureMessage() {},
  captureWarning() {},
  captureException() {},
  addBreadcrumb() {},
  startTrace: () => () => {},
  setTag() {},
  setUser() {},
};

/** Crashes, captured errors, breadcrumbs and traces. The phone loads the kit at once, to see the crashes of start-up. */
export const errorReporting = buildSettings.SENTRY_DSN ? sentryKit : silence;
