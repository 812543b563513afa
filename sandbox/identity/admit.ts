import type { Context } from 'hono';
import type { Member } from '../members/Member';
import { describeSession } from './describeSession';
import { inLanguageOf } from './inLanguageOf';
import { openSession, type Session } from './sessions';

const LOCKED = { fr: 'Ce compte est bloqué.', en: 'This account is locked.' };

/** Answers someone who has proved who they are: with a new session, unless their account is locked. */
export function admit(c: Context, member: Member, level: Session['level']) {
  if (member.credentials.isLocked) {
    return c.json({ error: { id: 'identity_disabled', code: 401, message: inLanguageOf(c, LOCKED) } }, 401);
  }
  const session = openSession(member, level);
  return c.json({ session_token: session.token, session: describeSession(session, member) });
}
