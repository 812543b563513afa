/*
 * Serves a professional's own ads in tabs, with the audience figures of each ad and of the whole
 * profile. The routes first pass through `ownProfile`, then `adsOf` picks the ads of that profile,
 * and the figures are counted from the shared `visits` and `contacts` lists by ad uuid.
 */
import type { Context } from 'hono';
import type { Ad } from '@sandbox/ads/Ad';
import { ads } from '@sandbox/ads/ads';
import { toCurrentAd } from '@sandbox/ads/toCurrentAd';
import { origin } from '@sandbox/kit/origin';
import { listOf } from '@sandbox/kit/queryOf';
import { sandboxModule } from '@sandbox/kit/sandboxModule';
import { signedIn } from '@sandbox/kit/signedIn';
import { findMember } from '@sandbox/members/members';
import { checkFields, ownerOf, ownProfile, PRO } from '@sandbox/pros/profiles';
import { type Contact, contacts, visits } from './audience';

/**
 * The tab in which each ad status is shown. Undefined also removes the ad from the lists, totals
 * and statistics, because `adsOf` keeps only ads that have a tab.
 */
const TABS: Record<Ad['status'], string | undefined> = {
  published: 'searchable',
  draft: 'waiting',
  submitted: 'waiting',
  waiting_for_payment: 'waiting',
  unpublished: 'removed',
  deleted: undefined,
};

const adsOf = (profileId: string) => ads.filter((ad) => ad.profileId === profileId && TABS[ad.status]);

const ownAds = (c: Context) => adsOf(ownProfile(c.req.param('id'), signedIn(c, PRO)).id);

const total = (days: { count: number }[]) => days.reduce((sum, { count }) => sum + count, 0);

function toNamedContact({ memberUuid, date, conversationId }: Contact) {
  // Relies on every lead and message coming from an existing member; an unknown uuid would throw
  // here.
  const { firstName, lastName, picture } = findMember(memberUuid)!;
  const conversationUrl = conversationId && `${origin()}/ui/messages/${conversationId}`;
  return { memberUuid, pictureUrl: picture, memberFullName: `${firstName} ${lastName}`, date, conversationUrl };
}

function statsOf({ uuid }: Ad) {
  const days = visits.filter(({ adUuid }) => adUuid === uuid);
  const contactsBy = (wanted: Contact['kind']) =>
    contacts.filter(({ adUuid, kind }) => adUuid === uuid && kind === wanted);
  return {
    classifiedUuid: uuid,
    visitCount: total(days),
    leadReceivedFrom: contactsBy('lead').map(toNamedContact),
    phoneNumberSeenAt: contactsBy('phone').map(({ date }) => ({ date })),
    messageReceivedFrom: contactsBy('message').map(toNamedContact),
    visitHistoryInLast90Days: days.map(({ count, date }) => ({ count, date })),
  };
}

export default sandboxModule(({ api }) => {
  api.get('/v2/my-classifieds', (c) => {
    const { profileId, status, pro, page = 1, itemsPerPage = 30 } = c.req.query();
    const profile = ownProfile(profileId, signedIn(c, PRO));
    // The filter returns a new array, so sorting it does not reorder the shared `ads`.
    const all = adsOf(profile.id)
      .filter((ad) => pro !== 'true' || ad.pro)
      .sort((a, b) => Date.parse(b.displayDate) - Date.parse(a.displayDate));
    const inTab = (tab: string) => all.filter((ad) => TABS[ad.status] === tab);
    // Only the items and `nbItems` follow the chosen tab. The aggregations are counted from `all`,
    // so the tab totals stay the same whichever tab is open.
    const found = status ? inTab(status) : all;
    // Query values arrive as text, hence the conversions. Page 2 with 30 per page gives an end of
    // 60 and a slice from 30 up to 60.
    const end = Number(page) * Number(itemsPerPage);

    return c.json({
      items: found.slice(end - Number(itemsPerPage), end).map((ad) => toCurrentAd(ad, ownerOf(profile))),
      nbItems: found.length,
      aggregations: {
        all: all.length,
        searchable: inTab('searchable').length,
        waiting: inTab('waiting').length,
        removed: inTab('removed').length,
      },
    });
  });

  api.get('/v2/profiles/:id/classifieds/stats/individual', (c) => {
    // Without uuids the answer is an empty list, but `ownAds` still runs and refuses a profile
    // that is not the caller's.
    const asked = listOf(c, 'classifiedUuids') ?? [];
    const items = ownAds(c)
      .filter(({ uuid }) => asked.includes(uuid))
      .map(statsOf);
    return c.json({ items, nbItems: items.length });
  });

  api.get('/v2/profiles/:id/classifieds/stats/aggregations', (c) => {
    const uuids = ownAds(c).map(({ uuid }) => uuid);
    // A missing date is parsed as an empty text, which gives NaN and is refused by the next check.
    // The bound is inclusive: a visit dated exactly `since` counts.
    const since = Date.parse(c.req.query('since') ?? '');
    checkFields('Cette période n’est pas valide.', { since: Number.isNaN(since) && 'Indiquez une date.' });
    const days = visits.filter(({ adUuid, date }) => uuids.includes(adUuid) && Date.parse(date) >= since);
    return c.json({ visitCount: total(days) });
  });
});
