/*
 * Strips an ad of its bookmarkers, tenant and older fields, and adds what depends on the viewer:
 * whether it is a favourite and whether the number shows.
 */
import type { Member } from '../members/Member';
import { findMember } from '../members/members';
import { wireNames } from '../members/wireNames';
import { origin } from '@sandbox/kit/origin';
import type { Ad } from './Ad';

function ownerOf({ owner, anonymous }: Pick<Ad, 'owner' | 'anonymous'>) {
  const member = findMember(owner.uuid);
  // An anonymous ad, or one whose member is gone, keeps the owner stored on it.
  if (!member || anonymous) return owner;
  const { uuid, gender, picture } = member;
  return { uuid, ...wireNames(member), gender, avatarUrl: picture };
}

/** The service's current form of an ad, as `viewer` gets it. */
export function toCurrentAd({ bookmarkedBy, older: _older, tenantUuid: _tenantUuid, ...ad }: Ad, viewer?: Member) {
  // Without a viewer the number is withheld, even if the ad doesn't hide it.
  const mayCall = viewer && (!ad.phoneNumberHidden || viewer.uuid === ad.owner.uuid);
  return {
    ...ad,
    owner: ownerOf(ad),
    phoneNumber: mayCall ? ad.phoneNumber : undefined,
    url: `${origin()}/post/${ad.slug}`,
    imageUrl: ad.photos.at(0),
    nbUploadedPhotos: ad.photos.length,
    nbPhotosToDisplay: ad.photos.length,
    favorite: viewer !== undefined && bookmarkedBy.includes(viewer.uuid),
  };
}
