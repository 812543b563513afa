import { sentryKit } from './sentryKit';

/** Crashes, captured errors, breadcrumbs and traces. The phone loads the kit at once, to see the crashes of start-up. */
export const errorReporting = sentryKit;
