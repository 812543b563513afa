/*
 * Searches the professional profiles by words and by place, and lists the trades and activity
 * categories. Two more routes turn the slug of a trade or of a town into a label and filters, in
 * the form that the search route accepts. Every route asks for a signed-in member, and none
 * changes any data.
 */
import { bodyOf } from '@sandbox/kit/bodyOf';
import { pictureUrl } from '@sandbox/kit/pictureUrl';
import { sandboxModule } from '@sandbox/kit/sandboxModule';
import { signedIn } from '@sandbox/kit/signedIn';
import { slugOf } from '@sandbox/kit/slugOf';
import { gazetteer } from '@sandbox/places/gazetteer';
import { kmBetween } from '@sandbox/places/lookUp';
import type { Profile } from './Profile';
import { isOnline, ownerOf, PRO, profiles, refusal, toProfileCard } from './profiles';
import { reviewStatsOf } from './proReviews';
import { activityCategories, findTrade, toJob, trades } from './trades';

interface Search {
  /** The radius is in metres. */
  filters: { keywords?: string; location?: { lat?: number; lng?: number; radius?: number } };
  offset: number;
  limit: number;
}

/**
 * In metres, like the radius of a search: 20 km around the town.
 */
const LINK_RADIUS = 20_000;
const TOWNS = ['city', 'town', 'village'];

/** Each typed word begins a word of the text, whatever its case and accents. */
function hasWords(text: string, typed = '') {
  // The order of the words is free, and one word of the text may answer several typed ones. With
  // nothing typed, the empty start begins any word, so everything passes.
  const words = slugOf(text).split('-');
  return slugOf(typed)
    .split('-')
    .every((start) => words.some((word) => word.startsWith(start)));
}

function textOf(profile: Profile) {
  const { firstName, lastName } = ownerOf(profile);
  // A missing company name joins as an empty piece, so it adds no word to the text.
  return [firstName, lastName, profile.title, profile.companyName, ...profile.jobIds].join(' ');
}

/** The searched circle meets the professional's own area of operation. */
function isAround({ location }: Profile, { lat, lng, radius = 0 }: Search['filters']['location'] = {}) {
  // Without a full point the place is no filter, and profiles with no location pass too. With one,
  // those profiles are left out.
  if (lat === undefined || lng === undefined) return true;
  // One radius is in metres and the other in kilometres. A search of 20,000 m and a professional
  // who travels 10 km meet up to 30 km apart.
  return !!location && kmBetween(location, { latitude: lat, longitude: lng }) <= radius / 1000 + location.radius;
}

const toEntry = (profile: Profile) => ({
  profileId: profile.id,
  ...toProfileCard(profile),
  location: profile.location && { address: profile.location.address },
  reviewStats: reviewStatsOf(profile.id),
});

export default sandboxModule(({ api }) => {
  api.post('/v2/profile_search', async (c) => {
    signedIn(c, PRO);
    const { filters = {}, offset = 0, limit = 30 } = await bodyOf<Search>(c);
    const found = profiles
      .filter((profile) => profile.visibilityProSearch === 'visible' && isOnline(profile))
      .filter((profile) => isAround(profile, filters.location) && hasWords(textOf(profile), filters.keywords));
    // `nbItems` counts all that was found, not just the slice, so that the caller knows whether
    // more pages follow.
    return c.json({ items: found.slice(offset, offset + limit).map(toEntry), nbItems: found.length });
  });

  api.get('/v2/profile_search_job_params/:slug', (c) => {
    signedIn(c, PRO);
    const trade = findTrade(c.req.param('slug'));
    if (!trade) throw refusal(404, 'Ce métier ne figure pas dans l’annuaire.');
    return c.json({ label: trade.label, filters: { keywords: trade.label } });
  });

  api.get('/v2/profile_search_location_params/:slug', (c) => {
    signedIn(c, PRO);
    // The first match wins when several towns share a slug. Entries of another kind, or without a
    // `googleId`, are passed over.
    const town = gazetteer.find(
      ({ kind, name, googleId }) => googleId && TOWNS.includes(kind) && slugOf(name) === c.req.param('slug'),
    );
    if (!town) throw refusal(404, 'Cette ville ne figure pas dans l’annuaire.');
    const location = { lat: town.latitude, lng: town.longitude, radius: LINK_RADIUS };
    return c.json({ label: town.name, filters: { location } });
  });

  api.get('/v2/jobs', (c) => {
    signedIn(c, PRO);
    return c.json(trades.filter(({ label }) => hasWords(label, c.req.query('label'))).map(({ id }) => toJob(id)));
  });

  api.get('/v2/activity_categories', (c) => {
    signedIn(c, PRO);
    const categories = Object.entries(activityCategories);
    return c.json(categories.map(([id, label]) => ({ id, label, iconUrl: pictureUrl(`logos/${id}`) })));
  });
});
