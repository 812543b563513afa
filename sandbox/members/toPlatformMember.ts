/*
 * Builds the platform API's answer about one member. The shared fields come first, with names from
 * wireNames and counts taken afresh from the ads and the network on each call. The viewer then
 * decides what is spread in last: the member's own fields when they look at themselves, their ties
 * when somebody else looks, and nothing when no viewer is given.
 */
import { ads } from '../ads/ads';
import { findTie, relationshipOf, statusOf } from '@sandbox/network/ties';
import { origin } from '@sandbox/kit/origin';
import { pictureUrl } from '@sandbox/kit/pictureUrl';
import type { Member } from './Member';
import { wireNames } from './wireNames';
import { commonFriendsOf, sponseesOf } from './network';

function ownFields(member: Member) {
  // Picked by name, so a field added to Member stays out of the answer until it is listed here as
  // well.
  const { email, isEmailVerified, cellphone, birthdate, street, latitude, longitude, locale, analyticsId } = member;
  return { email, isEmailVerified, cellphone, birthdate, street, latitude, longitude, locale, analyticsId };
}

/**
 * A relationship recorded from either side counts, the viewer's first. A request that has been
 * accepted no longer shows as one.
 */
function tiesBetween(member: Member, viewer: Member) {
  return {
    referrer: viewer.sponsorUuids.includes(member.uuid),
    referee: member.sponsorUuids.includes(viewer.uuid),
    relationship: relationshipOf(viewer, member) ?? relationshipOf(member, viewer),
    hasReceivedSponsorshipRequestFromMe:
      !!findTie(member, viewer)?.isRequested && statusOf(member, viewer) !== 'ACCEPTED',
    nbCommonFriends: commonFriendsOf(member, viewer).length,
  };
}

/** The platform API's form of a member. Only they themselves get their private fields. */
export function toPlatformMember(member: Member, viewer?: Member) {
  const { uuid, id, vanity, gender, description, city, zip, country, category, roles } = member;
  // hasPicture reads member.picture instead of this value, so a client can tell the default
  // picture from a chosen one.
  const picture = member.picture ?? pictureUrl('members/default');
  return {
    uuid,
    id,
    vanity,
    ...wireNames(member),
    facebookId: member.facebookId,
    gender,
    civility: member.civility ?? (gender && (gender === 'female' ? 'ms' : 'mr')),
    greetings: member.greetings,
    description,
    twitter: member.twitter,
    webpage: member.webpage,
    viadeo: member.viadeo,
    city,
    zip,
    country,
    category,
    roles,
    hasPicture: Boolean(member.picture),
    picture,
    face: picture,
    url: `${origin()}/m/${vanity}`,
    status: member.verifiedAt ? 'verified' : 'pending',
    verified: Boolean(member.verifiedAt),
    verified_at: member.verifiedAt,
    signedup: Math.floor(Date.parse(member.signedUpAt) / 1000),
    memberStatus: member.badge,
    donatorBadge: Boolean(member.isDonor),
    isPriorityTenant: Boolean(member.isPriorityTenant),
    nbReferrers: member.sponsorUuids.length,
    nbReferees: sponseesOf(member).length,
    nbAdPosts: ads.filter((ad) => ad.owner.uuid === uuid && ad.status === 'published').length,
    ...(viewer && (viewer.uuid === uuid ? ownFields(member) : tiesBetween(member, viewer))),
  };
}
