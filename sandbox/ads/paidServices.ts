import { randomUUID } from 'node:crypto';
import { daysAgo } from '@sandbox/kit/daysAgo';
import { seeded } from '@sandbox/kit/seeded';
import { uuidOf } from '@sandbox/kit/uuidOf';
import { CHALET, HOUSE } from '@sandbox/reviews/stays';
import { findAd } from './ads';

/** It is active until it expires. */
interface RentalSubscription {
  uuid: string;
  adUuid: string;
  planId: string;
  isFree: boolean;
  createdAt: string;
  expiredAt: string;
}

const yearly = (slug: string, boughtDaysAgo: number): RentalSubscription => ({
  uuid: uuidOf(`rental subscription ${slug} ${boughtDaysAgo}`),
  adUuid: findAd(slug)!.uuid,
  planId: 'YEARLY_RENTAL_AD_144',
  isFree: false,
  createdAt: daysAgo(boughtDaysAgo),
  expiredAt: daysAgo(boughtDaysAgo - 365),
});

/** The house's was renewed; the chalet's has lapsed. */
export const rentalSubscriptions = seeded(() => [yearly(HOUSE, 465), yearly(HOUSE, 100), yearly(CHALET, 380)]);

/** A year from now. */
export const subscribeRental = (slug: string) => rentalSubscriptions.push({ ...yearly(slug, 0), uuid: randomUUID() });

/** One row for each use of a paid option on an ad. */
export const usedOptions = seeded(() => [
  { adUuid: findAd('appartement-traversant-pres-du-parc')!.uuid, type: 'booster', createdAt: daysAgo(6) },
]);
