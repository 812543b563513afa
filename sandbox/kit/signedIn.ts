import type { Context } from 'hono';
import { memberOfSession } from '@sandbox/identity/sessions';
import { findMember } from '@sandbox/members/members';
import { type ProblemFormat, problem } from './problem';

function memberOfRequest(c: Context) {
  const sessionToken = c.req.header('x-session-token');
  if (sessionToken) return memberOfSession(sessionToken);
  const appToken = c.req.header('appToken');
  const member = findMember(c.req.header('appVanity'));
  return appToken && member?.credentials.appToken === appToken ? member : undefined;
}

/** The member who sent the request. Anyone else is answered 401, in the endpoint's `format`. */
export function signedIn(c: Context, format?: ProblemFormat) {
  const member = memberOfRequest(c);
  if (member) return member;
  // This key makes the client sign its member out.
  const fields = format === 'ApiError' ? { message_key: 'member.error.wrong-password' } : {};
  throw problem(401, 'Veuillez vous connecter.', { format, fields });
}

/** For endpoints that visitors may call: nobody without credentials, but still 401 for stale ones. */
export const signedInOrVisitor = (c: Context, format?: ProblemFormat) =>
  c.req.header('x-session-token') || c.req.header('appToken') ? signedIn(c, format) : undefined;
