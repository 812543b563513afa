import type { Member } from '../members/Member';
import { origin } from '@sandbox/kit/origin';
import type { Ad } from './Ad';

/** The service's current form of an ad, as `viewer` gets it. */
export const toCurrentAd = ({ bookmarkedBy, ...ad }: Ad, viewer?: Member) => ({
  ...ad,
  url: `${origin()}/post/${ad.slug}`,
  imageUrl: ad.photos.at(0),
  nbUploadedPhotos: ad.photos.length,
  nbPhotosToDisplay: ad.photos.length,
  favorite: viewer !== undefined && bookmarkedBy.includes(viewer.uuid),
});
