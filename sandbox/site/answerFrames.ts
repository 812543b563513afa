import type { MiddlewareHandler } from 'hono';

const HEADER = 'x-framed-page';

/**
 * A browser hides cookies and redirects from scripts, and the web view's stand-in needs both. Its requests bring their
 * cookies in one header, and the same header of the answer tells what to keep and where to go.
 */
export const answerFrames: MiddlewareHandler = async (c, next) => {
  const cookies = c.req.header(HEADER);
  if (cookies === undefined) return next();

  c.req.raw.headers.set('cookie', cookies);
  await next();

  const { body, status, headers } = c.res;
  const location = headers.get('location') ?? undefined;
  const told = JSON.stringify({ location, cookies: headers.getSetCookie() });
  c.res = new Response(body, { status: location ? 200 : status, headers });
  for (const name of ['location', 'set-cookie']) c.res.headers.delete(name);
  c.res.headers.set(HEADER, encodeURIComponent(told));
  c.res.headers.set('access-control-expose-headers', HEADER);
  c.res.headers.set('cache-control', 'no-store');
};
