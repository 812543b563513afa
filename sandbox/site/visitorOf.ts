import type { Context } from 'hono';
import { getCookie, setCookie } from 'hono/cookie';
import { memberOfSession, openSession } from '../identity/sessions';
import { findMember } from '../members/members';

const SESSION_COOKIE = 'qvl_session';

/** The member who looks at a web page, by the application's header or the site's cookie. */
export const visitorOf = (c: Context) =>
  memberOfSession(c.req.header('x-session-token') ?? getCookie(c, SESSION_COOKIE) ?? '');

/** An installation that has no session yet sends "vanity=…,token=…,device=…". */
function sessionForAppToken(c: Context) {
  const [, vanity, token] = /^vanity=([^,]+),token=([^,]+),device=./.exec(c.req.header('qvl-authenticate') ?? '') ?? [];
  const member = findMember(vanity);
  return member && member.credentials.appToken === token ? openSession(member).token : undefined;
}

/** Only a web view's first request carries the header: the cookie stands in for it from then on. */
export function keepSession(c: Context) {
  const token = c.req.header('x-session-token') ?? sessionForAppToken(c);
  if (token) setCookie(c, SESSION_COOKIE, token, { httpOnly: true });
}
