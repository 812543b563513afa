/*
 * Shapes a session and its member into the record that admit sends, which leaves the token beside
 * it.
 */
import type { Member } from '../members/Member';
import { describeIdentity } from './identities';
import type { Session } from './sessions';

export const describeSession = (session: Session, member: Member) => ({
  id: session.id,
  active: true,
  authenticated_at: session.authenticatedAt,
  authenticator_assurance_level: session.level,
  identity: describeIdentity(member),
});
