/*
 * Answers a map search with further ads from a wider area around it. The four bounds of the query
 * are pushed outward, the same search is run on both areas, and the ads of the first are taken
 * away from those of the second. What is left is cut short, priced for the dates asked and sent
 * with the widened bounds.
 */
import { problem } from '@sandbox/kit/problem';
import { queryOf, type Query } from '@sandbox/kit/queryOf';
import { sandboxModule } from '@sandbox/kit/sandboxModule';
import { signedInOrVisitor } from '@sandbox/kit/signedIn';
import type { Ad } from '../ads/Ad';
import { adsMatching } from '../ads/adConditions';
import { pricesOfStay, stayOf, type Stay } from '../ads/stays';
import { toCurrentAd } from '../ads/toCurrentAd';
import type { Member } from '../members/Member';

/**
 * One degree of latitude is about 111.2 km, so 50 km is about 0.45 degrees.
 */
const MARGIN_DEGREES = 50 / 111.2;
const MAX_SUGGESTIONS = 10;

function widened(query: Query) {
  const [south, north, west, east] = ['latitudeMin', 'latitudeMax', 'longitudeMin', 'longitudeMax'].map((name) =>
    Number(query[name]),
  );
  // A missing bound becomes NaN, and NaN spreads through the sum, so one test covers the four.
  if (Number.isNaN(south + north + west + east)) throw problem(400, 'La zone de recherche est incomplète.');
  // Degrees of longitude shrink away from the equator, so the margin is divided by the cosine of
  // the middle latitude; dividing the sum by 360 both halves it and turns it into radians. Between
  // 47 and 47.12 the margin is about 0.66 degrees instead of 0.45.
  const across = MARGIN_DEGREES / Math.cos(((south + north) * Math.PI) / 360);
  return {
    latitudeMin: south - MARGIN_DEGREES,
    latitudeMax: north + MARGIN_DEGREES,
    longitudeMin: west - across,
    longitudeMax: east + across,
  };
}

function toSuggestedAd(ad: Ad, viewer?: Member, stay?: Stay) {
  const { uuid, slug, title, category, type, attributes, owner, imageUrl, favorite } = toCurrentAd(ad, viewer);
  // Later spreads win: the prices of the stay replace those of the ad, and false stands only when
  // nothing else sets isFixedPrice.
  const { price, initialPrice, isFixedPrice } = { isFixedPrice: false, ...ad, ...ad.older, ...pricesOfStay(ad, stay) };
  return {
    ...{ uuid, slug, title, category, type, attributes, owner, imageUrl, favorite, initialPrice, isFixedPrice },
    price: { value: price, currency: ad.currency },
    hasDiscount: initialPrice !== undefined,
    hasSuperhost: ad.hasSuperHost ?? false,
    secureBookingActivated: ad.secureBookingActivated,
    reviews: ad.older?.reviews,
    imagesCount: ad.photos.length,
    address: { city: ad.city, zip: ad.zip },
  };
}

export default sandboxModule(({ api }) => {
  // What the same search finds within 50 km of the map's area, less what it found already.
  api.get('/v2/classified-suggestions', (c) => {
    const viewer = signedInOrVisitor(c);
    const query = queryOf(c);
    if (query.suggestionType !== 'boundingBox') throw problem(400, 'Ce type de suggestion n’existe pas.');

    // The place filters are left out so that the widened box decides the area instead of the place
    // first searched.
    const { osmIds: _osmIds, googlePlaceIds: _googlePlaceIds, lat: _lat, ...placeless } = query;
    const params = widened(query);
    const around = Object.fromEntries(Object.entries(params).map(([name, degrees]) => [name, String(degrees)]));
    // The Set compares ads by identity, so both searches have to return the same objects, not
    // copies.
    const found = new Set(adsMatching(query, viewer));
    const classifieds = adsMatching({ ...placeless, ...around }, viewer)
      .filter((ad) => !found.has(ad))
      .slice(0, MAX_SUGGESTIONS)
      .map((ad) => toSuggestedAd(ad, viewer, stayOf(query)));
    return c.json([{ classifieds, params }]);
  });
});
