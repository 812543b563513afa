/*
 * Answers a signed-in professional's questions about plans and subscriptions, cancels a
 * subscription, and lets the control side set a profile's quotas. The handlers work on the shared
 * subscription and profile objects in place, so what one request writes, the next one reads.
 * Checks come before changes, and a refusal is thrown rather than returned.
 */
import type { Context } from 'hono';
import type { AccountName } from '@sandbox/accounts';
import { bodyOf } from '@sandbox/kit/bodyOf';
import { daysAgo } from '@sandbox/kit/daysAgo';
import { problem } from '@sandbox/kit/problem';
import { sandboxModule } from '@sandbox/kit/sandboxModule';
import { signedIn } from '@sandbox/kit/signedIn';
import { askedMember, memberUuid } from '@sandbox/members/members';
import { ownProfile, PRO, profileOfMember, refusal } from '@sandbox/pros/profiles';
import { findPlan, plans } from './plans';
import { endSubscriptionOf, subscribe, type Subscription, subscriptions } from './subscriptions';

interface Allowances {
  account: AccountName;
  /**
   * Null ends the running subscription, a missing value leaves it alone, and a number, 0 included,
   * replaces it with a custom plan of that volume.
   */
  propertyQuota: number | null;
  jobAds: number;
  scoutings: number;
}

function ownSubscription(c: Context) {
  const owner = signedIn(c, PRO);
  const subscription = subscriptions.find(({ id }) => id === c.req.param('id'));
  if (!subscription) throw refusal(404, 'Cet abonnement n’existe pas.');
  // The result is dropped: only an error thrown here keeps a caller from a subscription of someone
  // else's profile.
  ownProfile(subscription.profileId, owner);
  return subscription;
}

function nextAnniversary(startAt: string) {
  const date = new Date(startAt);
  // Whole years are added until the date is strictly later than now, so a start 800 days ago gives
  // the third anniversary. A start on 29 February moves to 1 March at the first step and stays
  // there.
  while (date.getTime() <= Date.now()) date.setUTCFullYear(date.getUTCFullYear() + 1);
  return date.toISOString();
}

const toListed = ({ id, profileId, planId, status, adVolume }: Subscription) => ({
  subscriptionId: id,
  profileId,
  planId,
  status,
  details: {
    adVolume,
    prices: findPlan(planId)?.prices.map(({ amount, ...price }) => ({ ...price, amount100: amount })),
  },
});

export default sandboxModule(({ api, control }) => {
  api.get('/v2/plans', (c) => {
    signedIn(c, PRO);
    return c.json(Object.values(plans).map(({ id, prices }) => ({ id, prices })));
  });

  api.get('/v2/subscriptions/:id', (c) => {
    const { id, planId, status, startAt, endAt, askedToCancelAt } = ownSubscription(c);
    return c.json({ id, planId, status, startAt, endAt, askedToCancelAt });
  });

  api.get('/v2/profile_subscriptions', (c) => {
    const { id } = ownProfile(c.req.query('profileId'), signedIn(c, PRO));
    const items = subscriptions.filter(({ profileId }) => profileId === id).map(toListed);
    // `filter` made a new array, so reversing it in place leaves the shared list in order. New
    // subscriptions are pushed last, hence the newest comes first here.
    return c.json({ items: items.reverse(), nbItems: items.length });
  });

  api.post('/v2/profile_subscriptions/:id/cancel', (c) => {
    const subscription = ownSubscription(c);
    if (subscription.endAt) throw refusal(409, 'Cet abonnement est déjà résilié.');
    subscription.askedToCancelAt = daysAgo(0);
    // `status` stays active, so the cancelled subscription still counts as the running one;
    // `endAt` is what makes a second call a 409.
    subscription.endAt = nextAnniversary(subscription.startAt);
    return c.body(null, 204);
  });

  // The older name of a professional's boosters.
  api.get('/v2/members/:key/credits', (c) => {
    const member = signedIn(c);
    if (askedMember(c.req.param('key')) !== member) throw problem(403, 'Ces crédits ne sont pas les vôtres.');
    return c.json({ balance: profileOfMember(member.uuid)?.options.booster ?? 0 });
  });

  control.post('/allowances', async (c) => {
    const { account = 'professional', propertyQuota, jobAds, scoutings } = await bodyOf<Allowances>(c);
    const profile = profileOfMember(memberUuid(account));
    if (!profile) throw problem(404, `"${account}" has no professional profile.`);
    if (propertyQuota === null) endSubscriptionOf(profile.id);
    else if (propertyQuota !== undefined) subscribe(profile.id, plans.custom, propertyQuota);
    // Missing or null keeps the present value, while 0 is stored.
    profile.options.unit_job_ad = jobAds ?? profile.options.unit_job_ad;
    profile.options.real_estate_scouting = scoutings ?? profile.options.real_estate_scouting;
    return c.body(null, 204);
  });
});
