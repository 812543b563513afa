import { memberOf } from '../members/members';
import { pictureUrl } from '@sandbox/kit/pictureUrl';
import { places } from '@sandbox/places/places';
import { seeded } from '@sandbox/kit/seeded';
import { slugOf } from '@sandbox/kit/slugOf';
import { uuidOf } from '@sandbox/kit/uuidOf';
import type { Ad } from './Ad';
import { type AdRow, adSeed } from './adSeed';

/** The date to give a new ad: lists ask only for ads older than a minute. */
export const displayDateOf = (hoursAgo = 0) =>
  new Date(Date.now() - (2 + hoursAgo * 60) * 60_000).toISOString().replace(/\.\d+Z/, '+00:00');

function seedAd({ account, place, nbPhotos, ...row }: AdRow, index: number): Ad {
  const owner = memberOf(account);
  const pro = owner.category === 'PRO';
  const slug = slugOf(row.title);
  const { city, zip, country, latitude, longitude } = places[place];
  return {
    uuid: uuidOf(`ad ${slug}`),
    id: 5001 + index,
    slug,
    owner: { uuid: owner.uuid },
    ownerType: pro ? 'pro' : 'individual',
    pro,
    type: 'offering',
    photos: Array.from({ length: nbPhotos }, (_, position) => pictureUrl(`ads/${slug}-${position + 1}`)),
    currency: 'EUR',
    advantage: null,
    attributes: {},
    city,
    zip,
    location: { address: `${zip} ${city}`, latitude, longitude, countryCode: country },
    status: 'published',
    publicationStatus: { type: 'published' },
    moderationStatus: { type: 'approved' },
    visibility: ['public', 'members', 'friends'],
    displayDate: displayDateOf(index ** 2),
    anonymous: false,
    urgent: false,
    phoneNumberHidden: false,
    secureBookingActivated: false,
    nbVisits: 7 * index,
    nbMessages: 0,
    bookmarkedBy: [],
    ...row,
  };
}

export const ads = seeded(() => adSeed.map(seedAd));

/** By uuid or by slug. */
export const findAd = (key: string | undefined) => ads.find(({ uuid, slug }) => key === uuid || key === slug);
