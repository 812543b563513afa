import { randomUUID } from 'node:crypto';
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
