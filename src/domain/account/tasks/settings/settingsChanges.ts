import type { PayloadAction } from '@reduxjs/toolkit';
import type { IdentityClient } from '@/services/identity/identityApi';
import { trackQvlEvent } from '@/tracking/trackQvlEvent';
import { addressesOf } from '../../model/AuthenticationSettings';
import { PROVIDER_NAMES, type Provider } from '../../model/SignInMethod';
import { getTokenFromProvider } from '../providers/getTokenFromProvider';
import { renewStoredPassword } from '../signIn/renewStoredPassword';
import { changeSettings } from './changeSettings';

type EmailAction = PayloadAction<{ email: string }>;
type ProviderAction = PayloadAction<{ provider: Provider }>;

/** The server only takes the whole list. It mails a link to each address that is new to it. */
const updateEmails = (emails: string[]) => ({ method: 'profile', traits: { emails } });

export function* addEmail(identity: IdentityClient, { payload: { email } }: EmailAction) {
  yield* changeSettings(identity, {
    kind: 'email.add',
    values: { email },
    needsEmails: true,
    bodyOf: (settings) => updateEmails([...addressesOf(settings), email]),
  });
}

export function* deleteEmail(identity: IdentityClient, { payload: { email } }: EmailAction) {
  yield* changeSettings(identity, {
    kind: 'email.delete',
    values: { email },
    needsEmails: true,
    bodyOf: (settings) => updateEmails(addressesOf(settings).filter((address) => address !== email)),
    trackSuccess: () => trackQvlEvent('settings - emails deletion success'),
  });
}

export function* changePassword(identity: IdentityClient, { payload }: PayloadAction<{ password: string }>) {
  const isSaved = yield* changeSettings(identity, {
    kind: 'passwordChange',
    bodyOf: () => ({ method: 'password', password: payload.password }),
    trackSuccess: () => trackQvlEvent('login - Password succeeded', { page: 'Password change' }),
  });
  if (isSaved) yield* renewStoredPassword(identity, payload.password);
}

export function* linkOIDC(identity: IdentityClient, { payload: { provider } }: ProviderAction) {
  yield* changeSettings(identity, {
    kind: 'oidc.link',
    values: { provider: PROVIDER_NAMES[provider] },
    bodyOf: async () => ({ method: 'oidc', link: provider, id_token: await getTokenFromProvider(provider) }),
  });
}

export function* unlinkOIDC(identity: IdentityClient, { payload: { provider } }: ProviderAction) {
  yield* changeSettings(identity, {
    kind: 'oidc.unlink',
    values: { provider: PROVIDER_NAMES[provider] },
    bodyOf: () => ({ method: 'oidc', unlink: provider }),
  });
}
