import type { Flow } from '@/services/identity/identityAnswers';
import type { Provider } from './SignInMethod';

export interface IdentityEmail {
  id: string;
  value: string;
  verified: boolean;
}

/** What the identity server holds of a member. After a password recovery the flow alone is known. */
export interface AuthenticationSettings {
  /** The settings flow, which every change must name. */
  flowId: string;
  emails?: IdentityEmail[];
  /** The providers that the server offers. */
  oidc?: Partial<Record<Provider, { linked: boolean }>>;
}

export function normalizeAuthenticationSettings({ id, identity, ui }: Flow): AuthenticationSettings {
  const addresses = (identity?.verifiable_addresses ?? []).filter((address) => address.id);
  const offers = (ui?.nodes ?? []).filter(
    ({ group, attributes }) => group === 'oidc' && attributes?.name && attributes.value,
  );
  return {
    flowId: id,
    emails: addresses.map((address) => ({ id: address.id, value: address.value, verified: address.verified })),
    oidc: Object.fromEntries(offers.map(({ attributes: { name, value } }) => [value, { linked: name === 'unlink' }])),
  };
}

export const addressesOf = (settings?: AuthenticationSettings) => settings?.emails?.map(({ value }) => value) ?? [];
