/*
 * Decides what becomes of an ad that its owner publishes: online, waiting for payment, or held
 * back by a quota. `publish` picks the case and the helpers write the statuses straight into the
 * ad, so callers must have checked it first. The payment pages skip that choice and call `settle`.
 */
import { isVacationRental } from '@/core/isVacationRental';
import { NewFeaturesEnum } from '@/flags/NewFeaturesEnum';
import type { Ad } from '@sandbox/ads/Ad';
import { ads, displayDateOf } from '@sandbox/ads/ads';
import { flags } from '@sandbox/config/flags.sandbox';
import { activeSubscriptionOf } from '@sandbox/payments/subscriptions';
import { profileOfMember } from '@sandbox/pros/profiles';

export const isProProperty = ({ pro, category }: Ad) => pro && /^realestate__(sale|rent|share)$/.test(category);

const areJobsPaid = () => flags.get(NewFeaturesEnum.PRO_PROFILE__JOBS_INDIVIDUALS_MANDATORY)?.isEnabled;

function putOnline(ad: Ad) {
  // Must come before the status changes: an update of a published ad keeps its date, and only an
  // ad that goes online gets a new one.
  if (ad.status !== 'published') ad.displayDate = displayDateOf();
  ad.status = 'published';
  ad.publicationStatus = { type: 'published' };
  ad.moderationStatus = { type: 'approved' };
  // A plan begun since has covered it.
  if (ad.paymentStatus?.type === 'pending') delete ad.paymentStatus;
  delete ad.older?.statusDetails;
}

/** For the pages where an ad is paid for: it goes online. */
export function settle(ad: Ad) {
  ad.paymentStatus = { type: 'paid' };
  putOnline(ad);
}

function awaitPayment(ad: Ad) {
  ad.status = 'waiting_for_payment';
  ad.publicationStatus = { type: 'pending' };
  ad.paymentStatus = { type: 'pending' };
  delete ad.older?.statusDetails;
}

function publishProProperty(ad: Ad) {
  const quota = activeSubscriptionOf(profileOfMember(ad.owner.uuid)?.id)?.adVolume;
  if (quota === undefined) return awaitPayment(ad);

  // The ad itself isn't counted, since `publish` has already dealt with published ones. With a
  // quota of 1, the first ad sees 0 online and passes; the second sees 1 and stays unpublished.
  const online = ads.filter((one) => one.owner.uuid === ad.owner.uuid && one.status === 'published');
  if (online.filter(isProProperty).length < quota) return putOnline(ad);
  ad.status = 'unpublished';
  ad.publicationStatus = { type: 'unpublished', context: { removedReason: 'subscriptionQuotaReached' } };
}

function publishProJob(ad: Ad) {
  const options = profileOfMember(ad.owner.uuid)?.options;
  // No credit left, or none ever held, means paying. With 2 credits, two ads go online and the
  // third waits.
  if (!options?.unit_job_ad) return awaitPayment(ad);
  options.unit_job_ad--;
  settle(ad);
}

/** Puts a sound ad online, unless its owner has to pay first or has reached their quota. An update costs nothing. */
export function publish(ad: Ad) {
  const isPaid = ad.status === 'published' || ad.paymentStatus?.type === 'paid';
  if (isVacationRental(ad)) return isPaid ? settle(ad) : awaitPayment(ad);
  if (isPaid) return putOnline(ad);
  if (isProProperty(ad)) return publishProProperty(ad);
  const isPending = ad.paymentStatus?.type === 'pending';
  // New ones are free.
  if (ad.category === 'vacations__guest_rooms' && isPending) return awaitPayment(ad);
  // An ad already waiting still needs a credit after the flag is turned off; otherwise it would
  // fall through and go online for nothing.
  if (ad.pro && ad.category.startsWith('job') && (isPending || areJobsPaid())) return publishProJob(ad);
  putOnline(ad);
}
