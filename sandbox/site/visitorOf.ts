import type { Context } from 'hono';
import { getCookie } from 'hono/cookie';
import { memberOfSession } from '../identity/sessions';

export const SESSION_COOKIE = 'qvl_session';

/** The member who looks at a web page, by the application's header or the site's cookie. */
export const visitorOf = (c: Context) =>
  memberOfSession(c.req.header('x-session-token') ?? getCookie(c, SESSION_COOKIE) ?? '');
