import { findMember, memberUuid } from '../members/members';
import { idOf } from '@sandbox/kit/idOf';
import { pictureUrl } from '@sandbox/kit/pictureUrl';
import { places } from '@sandbox/places/places';
import { profileOfMember } from '@sandbox/pros/profiles';
import { addRows, seeded } from '@sandbox/kit/seeded';
import { slugOf } from '@sandbox/kit/slugOf';
import { uuidOf } from '@sandbox/kit/uuidOf';
import type { Ad } from './Ad';
import { type AdRow, adSeed } from './adSeed';

/** The date to give a new ad: lists ask only for ads older than a minute. */
export const displayDateOf = (hoursAgo = 0) =>
  new Date(Date.now() - (2 + hoursAgo * 60) * 60_000).toISOString().replace(/\.\d+Z/, '+00:00');

const TWO_MONTHS = 60 * 24 * 3600;

function seedAd({ account, place, nbPhotos, hoursAgo, ...row }: AdRow): Ad {
  const owner = findMember(memberUuid(account)) ?? findMember(account);
  if (!owner) throw new Error(`"${account}", the owner of "${row.title}", is no member`);
  const pro = owner.category === 'PRO';
  const slug = row.slug ?? slugOf(row.title);
  const id = idOf(`ad ${slug}`);
  const { city, zip, country, latitude, longitude } = typeof place === 'string' ? places[place] : place;
  return {
    uuid: uuidOf(`ad ${slug}`),
    id,
    slug,
    owner: { uuid: owner.uuid },
    ownerType: pro ? 'pro' : 'individual',
    pro,
    profileId: profileOfMember(owner.uuid)?.id,
    type: 'offering',
    photos: Array.from({ length: nbPhotos }, (_, position) =>
      pictureUrl(`ads/${row.category}/${slug}-${position + 1}`),
    ),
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
    displayDate: displayDateOf(hoursAgo ?? 24 + (id % TWO_MONTHS) / 3600),
    anonymous: false,
    urgent: false,
    phoneNumber: owner.cellphone,
    phoneNumberHidden: false,
    secureBookingActivated: false,
    nbVisits: id % 140,
    nbMessages: 0,
    bookmarkedBy: [],
    ...row,
  };
}

export const ads = seeded(() => adSeed.map((row, index) => seedAd({ id: 5001 + index, hoursAgo: index ** 2, ...row })));

/** For a `*.seed.ts` file: more ads. Titles must differ from all others, unless the row has a `slug` of its own. */
export const addAds = (rows: () => AdRow[]) => addRows(ads, () => rows().map(seedAd));

/** By uuid or by slug. */
export const findAd = (key: string | undefined) => ads.find(({ uuid, slug }) => key === uuid || key === slug);
