import { setTimeout as sleep } from 'node:timers/promises';
import type { HttpBindings } from '@hono/node-server';
import type { MiddlewareHandler } from 'hono';
import { seeded } from '@sandbox/kit/seeded';

export interface Fault {
  /** Any part of the request's path. */
  path: string;
  method?: string;
  /** In milliseconds. Alone, it only holds back the usual answer. */
  delay?: number;
  /** Without `body`, the answer is empty. */
  status?: number;
  /** Sent as JSON, or as it is when it is a text; with status 200 unless said otherwise. */
  body?: unknown;
  /** Cuts the connection instead of answering. */
  abort?: boolean;
  /** How many requests it hits; all of them until the next reset when absent. */
  times?: number;
}

export const faults = seeded<Fault[]>(() => []);

let release = new AbortController();

/** Ends the wait of the requests that faults hold back; none of them is answered. */
export function dropHeldRequests() {
  release.abort();
  release = new AbortController();
}

const hits = ({ path, method, times = 1 }: Fault, request: { path: string; method: string }) =>
  times > 0 && request.path.includes(path) && (!method || method.toUpperCase() === request.method);

function answerOf({ status = 200, body }: Fault) {
  if (body === undefined || typeof body === 'string') return new Response(body, { status });
  return Response.json(body, { status });
}

/** Of several faults that match, the one ordered first applies until it is used up. */
export const applyFaults: MiddlewareHandler<{ Bindings: HttpBindings }> = async (c, next) => {
  const fault = faults.find((ordered) => hits(ordered, c.req));
  if (!fault) return next();

  if (fault.times) fault.times -= 1;
  const isDropped = await sleep(fault.delay, false, { signal: release.signal }).catch(() => true);

  if (fault.abort || isDropped) {
    c.env.incoming.socket.destroy();
    return c.body(null);
  }
  return fault.status === undefined && fault.body === undefined ? next() : answerOf(fault);
};
