import type { Member } from './Member';

/** A member's names as the servers give them: whoever has no last name has null. */
export const wireNames = ({ firstName, lastName }: Pick<Member, 'firstName' | 'lastName'>) => ({
  firstName,
  lastName: lastName || null,
  fullName: [firstName, lastName].filter(Boolean).join(' '),
});
