import type { AuthenticationMethod } from '@/core/member/CurrentUserSlice';

export type Provider = Exclude<AuthenticationMethod, 'password'>;

export interface Credentials {
  email: string;
  password: string;
}

/** How someone proves who they are. */
export type SignInMethod = Credentials | { provider: Provider };

export const PROVIDER_NAMES: Record<Provider, string> = { apple: 'Apple', facebook: 'Facebook', google: 'Google' };

export const methodTypeOf = (method: SignInMethod): AuthenticationMethod =>
  'provider' in method ? method.provider : 'password';

/** In events, a password counts as a provider too: our own. */
export const trackedProviderOf = (methodType?: AuthenticationMethod) =>
  methodType === 'password' ? 'qvl' : methodType;
