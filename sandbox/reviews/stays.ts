import { findAd } from '@sandbox/ads/ads';
import { daysAgo } from '@sandbox/kit/daysAgo';
import { seeded } from '@sandbox/kit/seeded';
import { uuidOf } from '@sandbox/kit/uuidOf';
import { memberUuid } from '@sandbox/members/members';

/** What reviews need to know of a booking. */
export interface Stay {
  uuid: string;
  adUuid: string;
  tenantUuid: string;
  landlordUuid: string;
  /** The departure. */
  endedAt: string;
}

export const HOUSE = 'maison-de-famille-a-deux-pas-de-l-ocean';
export const CHALET = 'chalet-au-pied-des-pistes';

const SEED = {
  unreviewed: { ad: HOUSE, endedDaysAgo: 3 },
  reviewedByTenant: { ad: CHALET, endedDaysAgo: 3 },
  reviewedByBoth: { ad: HOUSE, endedDaysAgo: 3 },
  tooOld: { ad: CHALET, endedDaysAgo: 40 },
};

export type StayName = keyof typeof SEED;

export const stayUuid = (name: StayName) => uuidOf(`stay ${name}`);

/** The member's finished stays at the host's. */
export const stays = seeded(() =>
  Object.entries(SEED).map(([name, { ad, endedDaysAgo }]): Stay => ({
    uuid: stayUuid(name as StayName),
    adUuid: findAd(ad)!.uuid,
    tenantUuid: memberUuid('member'),
    landlordUuid: memberUuid('host'),
    endedAt: daysAgo(endedDaysAgo),
  })),
);

export const findStay = (uuid: string | undefined) => stays.find((stay) => stay.uuid === uuid);
