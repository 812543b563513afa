import { pictureUrl } from '@sandbox/kit/pictureUrl';
import type { Member } from './Member';
import { sponseesOf } from './network';

/** The membership service's short form of a member, for lists and authors. */
export const toMembershipPerson = ({ uuid, firstName, lastName, gender, picture }: Member) => ({
  id: uuid,
  firstName,
  lastName: lastName || null,
  gender,
  pictureUrl: picture ?? pictureUrl('members/default'),
  isDefaultPicture: !picture,
});

const describe = (member: Member) => ({
  ...toMembershipPerson(member),
  description: member.description,
  location: member.city ? { country: member.country, city: member.city, zipcode: member.zip } : undefined,
  refereesCount: sponseesOf(member).length,
  referrersCount: member.sponsorUuids.length,
  signedupAt: member.signedUpAt,
  verifiedAt: member.verifiedAt,
  gamificationStatus: member.badge,
});

/** As any member sees them. */
export const toMembershipMember = (member: Member) => ({ ...describe(member), vanity: member.vanity });

/** As they see themselves. */
export function toMembershipUser(member: Member) {
  const { location, ...fields } = describe(member);
  const { street, latitude, longitude, birthdate, cellphone, analyticsId } = member;
  return {
    ...fields,
    location: location && {
      ...location,
      address: street,
      latitude: latitude?.toString(),
      longitude: longitude?.toString(),
    },
    birthdate,
    // Empty rather than absent: the application keeps what an answer leaves out.
    phoneNumber: cellphone?.slice(1) ?? '',
    isSponsorsListPrivate: false,
    analyticsId,
  };
}
