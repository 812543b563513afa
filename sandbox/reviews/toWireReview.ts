/*
 * Turns a stored review into the shape that the API sends, looking up its author and ad on the
 * way. A booking takes precedence over an ad in `category`, and the rating passes through
 * `publicRatingOf`, so a host's stars for a guest are left out.
 */
import { findAd } from '@sandbox/ads/ads';
import { defaultPictureUrl } from '@sandbox/kit/pictureUrl';
import { findMember } from '@sandbox/members/members';
import { publicRatingOf, type Review } from './reviews';

function toAuthor(uuid: string) {
  // The author must be a known member: there is no fallback for a uuid that isn't found.
  const { firstName, lastName, gender, picture } = findMember(uuid)!;
  const pictureUrl = picture ?? defaultPictureUrl(gender);
  return { id: uuid, firstName, lastName, fullName: `${firstName} ${lastName}`, gender, pictureUrl };
}

export function toWireReview(review: Review) {
  const { id, status, text, createdAt, reply, answers, adUuid, booking } = review;
  const ad = adUuid ? findAd(adUuid) : undefined;
  return {
    id,
    type: booking ? 'duo' : 'classic',
    category: booking ? 'booking' : adUuid ? 'ad' : 'member',
    status,
    rating: publicRatingOf(review),
    text,
    createdAt,
    reply,
    externalId: adUuid,
    externalMetadata: ad && { title: ad.title, pictureUrl: ad.photos[0] },
    unicityId: booking?.uuid,
    memberFrom: toAuthor(review.authorUuid),
    answers,
  };
}
