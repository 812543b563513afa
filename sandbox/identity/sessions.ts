import { randomUUID } from 'node:crypto';
import type { Context } from 'hono';
import type { Member } from '../members/Member';
import { findMember } from '../members/members';
import { seeded } from '@sandbox/kit/seeded';

export interface Session {
  id: string;
  token: string;
  memberUuid: string;
  /** "aal2" once a second factor was given. */
  level: 'aal1' | 'aal2';
  authenticatedAt: string;
}

/** For so long after a sign-in, a session may change the settings. */
export const PRIVILEGED_FOR = 15 * 60_000;

/** By token. */
export const sessions = seeded(() => new Map<string, Session>());

/** At the level that the member needs, unless said otherwise. */
export function openSession(member: Member, level: Session['level'] = member.credentials.code ? 'aal2' : 'aal1') {
  // The token travels as a WebSocket subprotocol too, which allows few characters.
  const token = `session-${randomUUID()}`;
  const session = {
    id: randomUUID(),
    token,
    memberUuid: member.uuid,
    level,
    authenticatedAt: new Date().toISOString(),
  };
  sessions.set(token, session);
  return session;
}

/** Nobody while the session still owes its second factor. */
export function memberOfSession(token: string) {
  const session = sessions.get(token);
  const member = findMember(session?.memberUuid);
  return member?.credentials.code && session?.level !== 'aal2' ? undefined : member;
}

/** The session that a request carries and its member, whether or not it owes a second factor. */
export function holderOf(c: Context) {
  const session = sessions.get(c.req.header('x-session-token') ?? '');
  const member = findMember(session?.memberUuid);
  return session && member && { session, member };
}

/** Whoever is signed in can only prove again who they are, never become someone else. */
export const isAnotherSignedIn = (c: Context, member: Member) => (holderOf(c)?.member ?? member) !== member;
