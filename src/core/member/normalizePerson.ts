import type { User } from './User';

/** What avatars and member rows need of a member, whichever service described them. */
export interface Person {
  id: string;
  firstName: string;
  lastName: string;
  gender: 'female' | 'male';
  pictureUrl?: string;
}

interface MembershipPerson extends Omit<Person, 'gender' | 'lastName'> {
  lastName: string | null;
  gender?: string;
  isDefaultPicture?: boolean;
}

const genderOf = (gender?: string) => (gender === 'female' ? 'female' : 'male');

export function normalizePerson({ user, member }: { user?: Partial<User>; member?: MembershipPerson }): Person {
  if (member && !user) {
    const { id, firstName, lastName, gender, isDefaultPicture, pictureUrl } = member;
    return {
      id,
      firstName: firstName ?? '',
      lastName: lastName ?? '',
      gender: genderOf(gender),
      pictureUrl: isDefaultPicture ? undefined : pictureUrl,
    };
  }
  return {
    id: user?.uuid ?? '',
    firstName: user?.firstName ?? '',
    lastName: user?.lastName ?? '',
    gender: genderOf(user?.gender),
    pictureUrl: user?.hasPicture === false ? undefined : (user?.picture ?? user?.face),
  };
}

export const normalizePersons = ({ users, members = [] }: { users?: Partial<User>[]; members?: MembershipPerson[] }) =>
  users?.map((user) => normalizePerson({ user })) ?? members.map((member) => normalizePerson({ member }));
