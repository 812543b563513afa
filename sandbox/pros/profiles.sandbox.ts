/*
 * Serves the professionals' profiles: listing, reading, creating, replacing, and the options of
 * one's own. A route resolves the caller first, then askedProfile or ownProfile settles access,
 * and readProfile checks a sent body before the shared profiles change. Profiles leave through
 * toWireProfile, which works out job labels, subscription and review figures for each answer
 * instead of storing them.
 */
import { randomUUID } from 'node:crypto';
import { ads } from '@sandbox/ads/ads';
import { bodyOf } from '@sandbox/kit/bodyOf';
import { paged } from '@sandbox/kit/paged';
import { listOf } from '@sandbox/kit/queryOf';
import { sandboxModule } from '@sandbox/kit/sandboxModule';
import { signedIn } from '@sandbox/kit/signedIn';
import { activeSubscriptionOf } from '@sandbox/payments/subscriptions';
import type { Profile } from './Profile';
import { askedProfile, isShownTo, NO_OPTIONS, ownProfile, PRO, profileOfMember, profiles, refusal } from './profiles';
import { reviewStatsOf } from './proReviews';
import { readProfile, type SentProfile } from './readProfile';
import { toJob } from './trades';

function toWireProfile(profile: Profile) {
  // Options are taken out so that the spread does not show them to other members; their owner
  // reads them through a separate route.
  const { jobIds, options: _options, ...fields } = profile;
  return {
    ...fields,
    type: profile.type ?? 'professional',
    jobs: jobIds.map(toJob),
    activeSubscriptionId: activeSubscriptionOf(profile.id)?.id,
    reviewStats: reviewStatsOf(profile.id),
  };
}

export default sandboxModule(({ api }) => {
  api.get('/v2/profiles', (c) => {
    const viewer = signedIn(c, PRO);
    const memberIds = listOf(c, 'memberIds');
    // Without a memberIds list the first test passes everyone. The second still hides offline
    // profiles from all but their owner.
    const found = profiles.filter((one) => (memberIds?.includes(one.memberId) ?? true) && isShownTo(one, viewer));
    return paged(c, found.map(toWireProfile));
  });

  api.get('/v2/profiles/:id', (c) => c.json(toWireProfile(askedProfile(c.req.param('id'), signedIn(c, PRO)))));

  api.post('/v2/profiles', async (c) => {
    const owner = signedIn(c, PRO);
    const sent = await bodyOf<SentProfile>(c);
    if (!owner.verifiedAt) throw refusal(403, 'Seuls les membres parrainés peuvent créer un profil professionnel.');
    if (profileOfMember(owner.uuid)) throw refusal(409, 'Vous avez déjà un profil professionnel.');

    // The options are copied, since profiles sharing NO_OPTIONS itself would change together.
    const profile: Profile = {
      ...readProfile(sent),
      id: randomUUID(),
      memberId: owner.uuid,
      creationSource: sent.creationSource,
      options: { ...NO_OPTIONS },
    };
    profiles.push(profile);
    // Professional ads that the member already had are tied to the new profile.
    for (const ad of ads) if (ad.pro && ad.owner.uuid === owner.uuid) ad.profileId = profile.id;
    return c.json(toWireProfile(profile), 201);
  });

  api.put('/v2/profiles/:id', async (c) => {
    const profile = ownProfile(c.req.param('id'), signedIn(c, PRO));
    // A refused body throws before Object.assign runs and leaves the profile untouched. The id,
    // owner, options and creation source are not among the fields read, so they survive.
    return c.json(toWireProfile(Object.assign(profile, readProfile(await bodyOf<SentProfile>(c), profile))));
  });

  api.get('/v2/profiles/:id/options', (c) => {
    const { options, activityCategory } = ownProfile(c.req.param('id'), signedIn(c, PRO));
    // Scouting is listed for real estate alone, and nbItems counts what remains after that filter.
    const items = Object.entries(options)
      .map(([type, total]) => ({ type, total }))
      .filter(({ type }) => type !== 'real_estate_scouting' || activityCategory === 'real_estate');
    return c.json({ items, nbItems: items.length });
  });
});
