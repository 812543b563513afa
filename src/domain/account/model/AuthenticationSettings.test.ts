import type { Flow } from '@/services/identity/identityAnswers';
import { normalizeAuthenticationSettings } from './AuthenticationSettings';

const node = (group: string, name?: string, value?: string) => ({ group, attributes: { name, value } });

test('only addresses with an id and whole provider nodes count, the last of each provider', () => {
  const address = { id: 'a', value: 'a@b.fr', verified: true };
  const nodes = [
    node('oidc', 'link', 'google'),
    node('oidc', 'unlink', 'google'),
    node('oidc', 'link', 'apple'),
    node('oidc', undefined, 'facebook'),
    node('password', 'method', 'password'),
  ];
  const flow = { id: 'flow', identity: { verifiable_addresses: [{ value: 'no@id.fr' }, address] }, ui: { nodes } };

  expect(normalizeAuthenticationSettings(flow as Flow)).toEqual({
    flowId: 'flow',
    emails: [address],
    oidc: { google: { linked: true }, apple: { linked: false } },
  });
  expect(normalizeAuthenticationSettings({ id: 'bare' } as Flow)).toEqual({ flowId: 'bare', emails: [], oidc: {} });
});
