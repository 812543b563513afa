/*
 * Tells the owner of a profile how it is doing: ads online, onboarding done or not, and how much
 * of the profile is filled in. Each route first passes the id and the signed-in member through
 * `ownProfile`. Only the onboarding state is stored here, the rest being worked out at each
 * request.
 */
import { ads } from '@sandbox/ads/ads';
import { bodyOf } from '@sandbox/kit/bodyOf';
import { sandboxModule } from '@sandbox/kit/sandboxModule';
import { seeded } from '@sandbox/kit/seeded';
import { signedIn } from '@sandbox/kit/signedIn';
import { activeSubscriptionOf } from '@sandbox/payments/subscriptions';
import { isProProperty } from '@sandbox/publishing/publish';
import type { Profile } from './Profile';
import { checkFields, ownProfile, PRO, profileIdOf } from './profiles';
import { profileSeed } from './profileSeed';

const onboardings = seeded(() =>
  profileSeed.map(({ owner }) => ({ profileId: profileIdOf(owner), onboarded: owner !== 'proNew' })),
);

/**
 * The last entry wins, because a change is appended and the seeded entry stays. A profile without
 * any gives undefined, which the dashboard sends as false.
 */
const onboardingOf = ({ id }: Profile) => onboardings.findLast(({ profileId }) => profileId === id);

/** A subscriber's count is set against their plan, which only property ads use up. */
function liveAdsCountOf({ id }: Profile) {
  // With five ads online, three of them for property, a subscriber's count is 3 and anyone else's
  // 5.
  const online = ads.filter((ad) => ad.profileId === id && ad.status === 'published');
  return (activeSubscriptionOf(id) ? online.filter(isProProperty) : online).length;
}

function completionOf(profile: Profile) {
  const { title, activityCategory, jobIds, location, activityDescription, phoneNumber, companyName } = profile;
  const filled = {
    title,
    activityCategory,
    jobs: jobIds.length,
    // No profile is saved without it.
    charter: true,
    location,
    activityDescription,
    phoneNumber,
    companyName,
  };
  // An empty text or a count of zero jobs is not completed. Five of the eight entries make 62.5,
  // sent as 63.
  const actions = Object.entries(filled).map(([field, value]) => ({ field, isCompleted: !!value }));
  const nbDone = actions.filter(({ isCompleted }) => isCompleted).length;
  return { completionRate: Math.round((100 * nbDone) / actions.length), actions };
}

export default sandboxModule(({ api }) => {
  api.get('/v2/profiles/:id/dashboard', (c) => {
    const profile = ownProfile(c.req.param('id'), signedIn(c, PRO));
    return c.json({ liveAdsCount: liveAdsCountOf(profile), onboarded: onboardingOf(profile)?.onboarded ?? false });
  });

  api.post('/v2/profiles/:id/dashboard/onboard', async (c) => {
    const { id } = ownProfile(c.req.param('id'), signedIn(c, PRO));
    const { onboarded } = await bodyOf<{ onboarded: boolean }>(c);
    // The test is on the type, so that false is accepted as a value.
    checkFields('Demande incomplète.', { onboarded: typeof onboarded !== 'boolean' && 'Cette valeur est requise.' });
    onboardings.push({ profileId: id, onboarded: !!onboarded });
    return c.body(null, 204);
  });

  api.get('/v2/profiles/:id/completion', (c) => c.json(completionOf(ownProfile(c.req.param('id'), signedIn(c, PRO)))));
});
