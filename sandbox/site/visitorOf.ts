import type { Context } from 'hono';
import { getCookie, setCookie } from 'hono/cookie';
import { memberOfSession } from '../identity/sessions';

export const SESSION_COOKIE = 'qvl_session';

/** The member who looks at a web page, by the application's header or the site's cookie. */
export const visitorOf = (c: Context) =>
  memberOfSession(c.req.header('x-session-token') ?? getCookie(c, SESSION_COOKIE) ?? '');

/** Only a web view's first request carries the header: the cookie stands in for it from then on. */
export function keepSession(c: Context) {
  const token = c.req.header('x-session-token');
  if (token) setCookie(c, SESSION_COOKIE, token, { httpOnly: true });
}
