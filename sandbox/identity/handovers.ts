import { randomUUID } from 'node:crypto';
import { origin } from '@sandbox/kit/origin';
import { seeded } from '@sandbox/kit/seeded';
import type { Flow } from './flows';

/** A sign-in that is away at a provider. */
interface Handover {
  provider: string;
  returnTo: string;
  initCode?: string;
  /** Once the provider has named a member. */
  agreed?: { memberUuid: string; code: string };
}

/** By the `state` that travels to the provider and back. */
export const handovers = seeded(() => new Map<string, Handover>());

/** Gives the address of the provider's page. */
export function handOver(flow: Flow, provider: string) {
  const state = randomUUID();
  handovers.set(state, { provider, returnTo: String(flow.query.return_to), initCode: flow.exchangeCode });
  const redirect_uri = `${origin()}/identity/self-service/methods/oidc/callback/${provider}`;
  return `${origin()}/providers/${provider}?${new URLSearchParams({ state, redirect_uri, prompt: 'none' })}`;
}
