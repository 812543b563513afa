import { randomUUID } from 'node:crypto';
import type { Context } from 'hono';
import { origin } from '@sandbox/kit/origin';
import { type Query, queryOf } from '@sandbox/kit/queryOf';
import { seeded } from '@sandbox/kit/seeded';
import { identityError } from './identityError';

const LIFETIME = 10 * 60_000;

/** A form of the identity server: opened by a GET, answered by a POST that carries its id. */
export interface Flow {
  id: string;
  kind: 'login' | 'settings' | 'verification' | 'recovery';
  /** What it was opened with. */
  query: Query;
  expiresAt: number;
  /** Where it was asked for: one of the two codes that buy a session after a provider's page. */
  exchangeCode?: string;
  /** Whose settings it changes, or whose account it recovers. */
  memberUuid?: string;
  /** Of a recovery: the code last mailed. */
  code?: string;
  /** Of settings: a recovery opened it. */
  isRecovery?: boolean;
}

export interface FlowMessage {
  id: number;
  text: string;
  type: 'error' | 'info';
}

export const flows = seeded(() => new Map<string, Flow>());

export function openFlow(c: Context, kind: Flow['kind'], fields?: Partial<Flow>) {
  const query = queryOf(c);
  const exchangeCode = query.return_session_token_exchange_code === 'true' ? randomUUID() : undefined;
  const flow = { id: randomUUID(), kind, query, expiresAt: Date.now() + LIFETIME, exchangeCode, ...fields };
  flows.set(flow.id, flow);
  return flow;
}

/** The flow that a request names in its query. */
export function flowOf(c: Context, kind: Flow['kind'], parameter = 'flow') {
  const flow = flows.get(c.req.query(parameter) ?? '');
  if (flow?.kind !== kind) throw identityError('self_service_flow_not_found');
  if (flow.expiresAt <= Date.now()) throw identityError('self_service_flow_expired');
  return flow;
}

export const describeFlow = ({ id, kind, expiresAt, exchangeCode }: Flow, ...messages: FlowMessage[]) => ({
  id,
  type: 'api',
  expires_at: new Date(expiresAt).toISOString(),
  session_token_exchange_code: exchangeCode,
  ui: { action: `${origin()}/identity/self-service/${kind}?flow=${id}`, method: 'POST', nodes: [], messages },
});
