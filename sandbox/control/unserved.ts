import type { Context } from 'hono';
import { problem } from '@sandbox/kit/problem';
import { seeded } from '@sandbox/kit/seeded';

export const unserved = seeded(() => new Set<string>());

// The microservices share the root with pages and files: their clients are known by what they accept.
const isApiCall = ({ req }: Context) => /^\/(api|identity)\//.test(req.path) || req.header('accept')?.includes('json');

/** The application takes a 404 for "no such record" and goes on, which would hide a wrong path or a missing endpoint. */
export function answerUnserved(c: Context) {
  const call = `${c.req.method} ${c.req.path}`;
  const status = isApiCall(c) ? 501 : 404;
  if (status === 501) unserved.add(call);
  const detail = `The sandbox has no ${call}`;
  // The endpoint's format is unknown: `message` serves the older one.
  return problem(status, detail, { fields: { message: detail } }).getResponse();
}
