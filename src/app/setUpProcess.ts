import { isDebugBuild, isInternalFlavor } from '@/core/flavour';
import { routeInFront } from '@/navigation/routeInFront';
import { exposeToDebugger } from '@/platform/reporting/exposeToDebugger';
import { buildSettings } from '@/platform/settings/buildSettings';
import { configureSignInKits } from '@/platform/signIn/signInKits';
import { keyValueStore } from '@/platform/storage/keyValueStore';
import { loadFonts } from '@/theme/loadFonts';
import { initSentry } from '@/tracking/initSentry';
import { installTextDetails } from '@/ui/installTextDetails';
import store from './store';
import { WarningConsoleService } from './WarningConsoleService';

/** The services of the whole process, in their order, before anything is drawn. */
export function setUpProcess() {
  WarningConsoleService.init();
  initSentry();
  configureSignInKits({
    googleClientId: buildSettings.GOOGLE_AUTH_CLIENT_ID,
    googleIosUrlScheme: buildSettings.GOOGLE_IOS_URL_SCHEME,
    facebookAppId: buildSettings.FACEBOOK_APP_ID,
  });
  installTextDetails();
  // The first screen waits for them: they load beside everything else.
  void loadFonts();

  if (isInternalFlavor()) exposeToDebugger({ store, route: routeInFront });
  if (isInternalFlavor() && isDebugBuild()) exposeToDebugger({ storage: keyValueStore });
}
