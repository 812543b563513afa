/*
 * Builds the older form of an ad on top of the current one from `toCurrentAd`, renaming and
 * flattening fields. The order of the spreads decides who wins: the ad's `older` values replace
 * the shared ones, the fields written out after them replace both, and the figures of a stay come
 * last.
 */
import type { Member } from '../members/Member';
import { findMember } from '../members/members';
import { toPlatformMember } from '../members/toPlatformMember';
import { reviewFiguresOf } from '../reviews/reviews';
import type { Ad } from './Ad';
import { pricesOfStay, type Stay } from './stays';
import { toCurrentAd } from './toCurrentAd';
import { wordedFieldsOf } from './wordedFields';

const seconds = (date: string) => Math.floor(Date.parse(date) / 1000);

const STATUS_DETAILS: Record<Ad['status'] | 'rejected', { type: string; label?: string }> = {
  published: { type: 'published' },
  draft: { type: 'draft', label: 'Cette annonce est un brouillon' },
  submitted: { type: 'to_moderate', label: 'Annonce en cours de modération' },
  waiting_for_payment: { type: 'payment_required', label: 'Annonce en attente de paiement' },
  unpublished: { type: 'unpublished', label: 'Annonce hors ligne' },
  deleted: { type: 'deleted', label: 'Annonce supprimée' },
  rejected: { type: 'denied', label: 'Annonce refusée par la modération' },
};

/**
 * Details stored on the ad come first, which is why `withdraw` deletes them. Next comes a
 * rejection, whatever the status: a rejected ad that is `submitted` shows as `denied`.
 */
const statusDetailsOf = ({ older, moderationStatus, status }: Ad) =>
  older?.statusDetails ?? STATUS_DETAILS[moderationStatus.type === 'rejected' ? 'rejected' : status];

const SIGNS: Record<string, string> = { EUR: '€', USD: '$', GBP: '£' };

function reviewsOf({ owner, uuid }: Ad) {
  const { averageRating100, totalCount } = reviewFiguresOf(owner.uuid, uuid);
  // Ratings are held in hundredths, so 450 gives 4.5. A figure of 0 or none leaves the reviews out
  // altogether.
  return averageRating100 ? { averageRating: averageRating100 / 100, count: totalCount } : undefined;
}

/** The form of the lists, and of an ad asked for by its slug. */
export function toOlderAd(ad: Ad, viewer?: Member, stay?: Stay) {
  const { photos, location, ownerType, tenantPack, ...shared } = toCurrentAd(ad, viewer);
  const owner = findMember(ad.owner.uuid);
  const statusDetails = statusDetailsOf(ad);
  // Undefined without dates or for an ad without a calendar; spreading it at the end then changes
  // nothing.
  const ofStay = pricesOfStay(ad, stay);
  // Used for the worded price alone: the total of the stay if there is one, otherwise the ad's
  // price. At 0 or absent, no text is made.
  const price = ofStay?.price ?? ad.price;
  return {
    ...shared,
    reviews: reviewsOf(ad),
    ...ad.older,
    // Here a text to show on the card, not the state.
    status: statusDetails.label ?? null,
    statusDetails,
    owner: owner && toPlatformMember(owner),
    owner_type: ownerType.toUpperCase(),
    displayDate: seconds(ad.displayDate),
    tenantPack: tenantPack && { startDate: seconds(tenantPack.startDate), endDate: seconds(tenantPack.endDate) },
    images: photos.map((original, id) => ({ id, original, thumb: original, mini: original })),
    nbImages: photos.length,
    address: location?.address,
    latitude: location?.latitude,
    longitude: location?.longitude,
    country: location?.countryCode,
    priceCurrency: price ? `${price}\u00a0${SIGNS[ad.currency] ?? ad.currency}` : undefined,
    hasDiscount: ad.older?.initialPrice !== undefined,
    agencyOK: ad.attributes.openToAgencyCalls !== false,
    // A stay costs more or less with the season.
    isFixedPrice: ad.attributes.defaultPrice === undefined,
    rentalCharge: ad.attributes.rentalCharge,
    extraFields: wordedFieldsOf(ad, viewer),
    ...ofStay,
  };
}
