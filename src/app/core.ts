import { latest } from '@/core/bindings';
import { DevConfigSlice } from '@/core/environment/DevConfigSlice';
import { feature } from '@/core/feature';
import { CurrentUserSlice } from '@/core/member/CurrentUserSlice';
import { createLens, field, secret } from '@/core/persistence/lens';
import { PersistentSlice } from '@/core/persistence/PersistentSlice';
import { SessionStateSlice } from '@/core/session/SessionStateSlice';
import { InAppUpdateSlice } from '@/core/update/InAppUpdateSlice';
import { handleLanguageNoParam } from '@/i18n/handleLanguage';
import { SplashScreen } from './SplashScreen';

/** The rows of the application's own slices. */
export const core = feature({
  slices: [CurrentUserSlice, DevConfigSlice, PersistentSlice, SessionStateSlice, InAppUpdateSlice],
  bindings: [latest(DevConfigSlice.actions.setPseudoLocaleUsage, handleLanguageNoParam)],
  screens: { SPLASHSCREEN: () => ({ default: SplashScreen }) },
  persisted: {
    isOnboarded: field(CurrentUserSlice, 'isOnboarded'),
    sessionToken: secret(field(CurrentUserSlice, 'sessionToken')),
    appToken: secret(field(CurrentUserSlice, 'appToken')),
    authenticationMethod: field(CurrentUserSlice, 'authenticationMethod'),
    contactSyncTimestamps: field(CurrentUserSlice, 'contactSyncTimestamps'),
    warningTimestamp: field(CurrentUserSlice, 'warningTimestamp'),
    userVanity: createLens(CurrentUserSlice, {
      getState: (state) => state.item?.vanity,
      setState(state, vanity) {
        state.item ??= { vanity };
      },
    }),
    devConfigEnvName: field(DevConfigSlice, 'envName'),
    devConfigPlatformUrl: field(DevConfigSlice, 'platformUrl'),
    devConfigUser: secret(field(DevConfigSlice, 'user')),
    devConfigPassword: secret(field(DevConfigSlice, 'password')),
    isPseudoLocaleUsed: field(DevConfigSlice, 'isPseudoLocaleUsed'),
    enabled: field(DevConfigSlice, 'enabled'),
  },
});
