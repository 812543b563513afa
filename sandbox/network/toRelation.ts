/*
 * Shapes members and their ties into the records that describe a relation as one viewer sees it. A
 * relation holds the other member's short form and the same pair read in both directions, each
 * with its own status and texts. Ties whose sponsee can't be found any more get a record of the
 * same outline, with no related member and a fixed pending status.
 */
import { defaultPictureUrl } from '@sandbox/kit/pictureUrl';
import type { Member } from '@sandbox/members/Member';
import { findMember } from '@sandbox/members/members';
import { commonFriendsOf, sponseesOf } from '@sandbox/members/network';
import { findTie, relationshipOf, statusOf, ties } from './ties';

/** The short form of a member in a suggestion. */
export const toSuggestedMember = (member: Member) => ({
  id: member.uuid,
  vanity: member.vanity,
  firstName: member.firstName,
  lastName: member.lastName || null,
  gender: member.gender,
  city: member.city ?? '',
  picture: member.picture ?? null,
  gamificationStatus: member.badge,
  nbReferrers: member.sponsorUuids.length,
  nbReferees: sponseesOf(member).length,
});

/**
 * One direction only, so the order of the arguments decides whose sponsorship is told. Without a
 * tie, the motivation is null and no request counts as sent.
 */
function toDirection(sponsor: Member, sponsee: Member) {
  const tie = findTie(sponsor, sponsee);
  // The relationship is null unless the status is ACCEPTED, whereas the motivation of a request
  // stays readable whatever the answer.
  return {
    status: statusOf(sponsor, sponsee),
    relationship: relationshipOf(sponsor, sponsee) ?? null,
    motivation: tie?.motivation ?? null,
    referralRequestSent: !!tie?.isRequested,
  };
}

/**
 * `outward` has the viewer as sponsor, `inward` has the other member as sponsor.
 */
export const toRelation = (viewer: Member, other: Member) => ({
  id: `${viewer.uuid}_${other.uuid}`,
  relatedMember: {
    ...toSuggestedMember(other),
    picture: other.picture ?? defaultPictureUrl(other.gender),
    status: other.verifiedAt ? 'CONFIRMED' : 'INV',
    country: other.country,
    email: null,
    birthdate: null,
  },
  outward: toDirection(viewer, other),
  inward: toDirection(other, viewer),
  nbCommonFriends: commonFriendsOf(other, viewer).length,
});

/** The requests to this member whose authors are in no record any more. */
export const orphansOf = (viewer: Member) =>
  ties
    .filter(({ sponsorUuid, sponseeUuid }) => sponsorUuid === viewer.uuid && !findMember(sponseeUuid))
    .map(({ sponseeUuid, motivation = null }) => ({
      id: `${viewer.uuid}_${sponseeUuid}`,
      relatedMember: null,
      outward: { status: 'PENDING', relationship: null, motivation, referralRequestSent: true },
      inward: { status: 'OTHER', relationship: null, motivation: null, referralRequestSent: false },
      nbCommonFriends: 0,
    }));
