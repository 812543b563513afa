import type { Member } from '../members/Member';
import { uuidOf } from '@sandbox/kit/uuidOf';
import type { Session } from './sessions';

export const describeSession = (session: Session, { uuid, email, isEmailVerified }: Member) => ({
  id: session.id,
  active: true,
  authenticated_at: session.authenticatedAt,
  authenticator_assurance_level: session.level,
  identity: {
    // Not the member's uuid, which the client must take from the metadata.
    id: uuidOf(`identity ${uuid}`),
    traits: { emails: [email] },
    verifiable_addresses: [{ value: email, via: 'email', verified: isEmailVerified }],
    metadata_public: { uuid },
  },
});
