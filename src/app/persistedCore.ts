import { config, type EnvName } from '@/core/environment/config';
import { DevConfigSlice } from '@/core/environment/DevConfigSlice';
import { CurrentUserSlice } from '@/core/member/CurrentUserSlice';
import { parseUrl } from '@/core/parseUrl';
import { is } from '@/core/persistence/is';
import { createLens, field, secret } from '@/core/persistence/lens';

const timestamp = is.optional(is.number);
const envName = is.oneOf(...(Object.keys(config.envByName) as EnvName[]));
const httpUrl = is.passing<string>(
  (stored) => typeof stored === 'string' && /^https?:$/.test(parseUrl(stored)?.protocol ?? ''),
);

/** What the application's own slices keep across a restart. */
export const persistedCore = {
  isOnboarded: field(CurrentUserSlice, 'isOnboarded', is.boolean),
  sessionToken: secret(field(CurrentUserSlice, 'sessionToken', is.text)),
  appToken: secret(field(CurrentUserSlice, 'appToken', is.text)),
  authenticationMethod: field(
    CurrentUserSlice,
    'authenticationMethod',
    is.oneOf('facebook', 'google', 'apple', 'password'),
  ),
  contactSyncTimestamps: field(
    CurrentUserSlice,
    'contactSyncTimestamps',
    is.record({
      facebook: timestamp,
      adressBook: timestamp,
      gmail: timestamp,
      gmailTaken: timestamp,
      outlook: timestamp,
      invite: timestamp,
      mailBook: timestamp,
    }),
  ),
  warningTimestamp: field(CurrentUserSlice, 'warningTimestamp', is.anything),
  userVanity: createLens(CurrentUserSlice, {
    schema: is.text,
    getState: (state) => state.item?.vanity,
    setState(state, vanity) {
      state.item ??= { vanity };
    },
  }),

  devConfigEnvName: field(DevConfigSlice, 'envName', envName),
  devConfigPlatformUrl: field(DevConfigSlice, 'platformUrl', httpUrl),
  devConfigUser: secret(field(DevConfigSlice, 'user', is.text)),
  devConfigPassword: secret(field(DevConfigSlice, 'password', is.text)),
  isPseudoLocaleUsed: field(DevConfigSlice, 'isPseudoLocaleUsed', is.boolean),
  enabled: field(DevConfigSlice, 'enabled', is.boolean),

  discountModal2024SummerViewed: { schema: is.boolean },
};
