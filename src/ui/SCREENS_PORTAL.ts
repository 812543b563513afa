/** The `hostName` of a `Portal` whose content is drawn above every screen, and below sheets and toasts. */
export const SCREENS_PORTAL = 'screens';
