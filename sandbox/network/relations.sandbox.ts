/*
 * Serves a member's relations, the suggestions of whom to sponsor and the motivated requests, with
 * the quotas that limit them. Relations are computed for the viewer from the ties, and
 * `checkOwner` keeps each member to their own. Sending a request runs through its checks before
 * the tie and the quota change. A control endpoint sets the quotas of an account directly.
 */
import type { Context } from 'hono';
import { randomUUID } from 'node:crypto';
import type { AccountName } from '@sandbox/accounts';
import { bodyOf } from '@sandbox/kit/bodyOf';
import { paged } from '@sandbox/kit/paged';
import { problem } from '@sandbox/kit/problem';
import { sandboxModule } from '@sandbox/kit/sandboxModule';
import { signedIn } from '@sandbox/kit/signedIn';
import type { Member } from '@sandbox/members/Member';
import { askedMember, memberOf } from '@sandbox/members/members';
import { membersNamed } from '@sandbox/members/membersNamed';
import { commonFriendsOf } from '@sandbox/members/network';
import { acquaintancesOf } from './acquaintances';
import { MAX_MOTIVATED_REQUESTS, NEWCOMERS_A_MONTH, type Quota, quotaOf } from './quotas';
import { pendingSponseesOf, pendingSponsorsOf, refuseSponsorship, requestSponsorship } from './sponsorships';
import { findTie, statusOf } from './ties';
import { orphansOf, toRelation, toSuggestedMember } from './toRelation';

/**
 * A missing `memberId` stands for the viewer and passes.
 */
function checkOwner(viewer: Member, memberId = viewer.uuid) {
  if (memberId !== viewer.uuid) throw problem(403, 'Vous ne pouvez consulter que vos propres relations.');
}

/**
 * `OUT` is the direction of the sponsorship: the viewer would sponsor, so these are requests
 * received.
 */
const isReceived = (c: Context) => c.req.query('status') === 'PENDING' && c.req.query('direction') === 'OUT';

function relatedMembers(c: Context, viewer: Member) {
  const { terms = '', status, direction, motivatedOnly } = c.req.query();
  // Any status but `PENDING`, or none, makes this a search by name. The viewer is taken out,
  // having no relation with themselves.
  if (status !== 'PENDING') return membersNamed(terms).filter((member) => member !== viewer);
  if (direction === 'OUT') return pendingSponseesOf(viewer);
  // `motivatedOnly` counts only as the text "true", and then drops requests sent without a
  // motivation.
  return pendingSponsorsOf(viewer).filter((asked) => motivatedOnly !== 'true' || findTie(asked, viewer)?.motivation);
}

export default sandboxModule(({ api, services, control }) => {
  const membership = api.basePath('/v2/membership');

  membership.get('/relations', (c) => {
    // The shape of a sign-in error depends on the query: a call without `status` gets the
    // `ApiError` one.
    const viewer = signedIn(c, c.req.query('status') ? undefined : 'ApiError');
    checkOwner(viewer, c.req.query('memberId'));
    const relations = relatedMembers(c, viewer).map((other) => toRelation(viewer, other));
    // The orphans are joined before paging, so they come after the members and are counted in the
    // pages.
    return paged(c, isReceived(c) ? [...relations, ...orphansOf(viewer)] : relations);
  });

  membership.get('/relations/:id', (c) => {
    const viewer = signedIn(c);
    // The id is two uuids joined by an underscore, the viewer's first; uuids contain hyphens only,
    // so the split is clear.
    const [memberId, relatedMemberId] = c.req.param('id').split('_');
    checkOwner(viewer, memberId);
    const other = askedMember(relatedMemberId);
    if (other === viewer) throw problem(404, 'Cette relation n’existe pas.');
    return c.json(toRelation(viewer, other));
  });

  membership.post('/relations', async (c) => {
    const viewer = signedIn(c);
    const { relationId, action } = await bodyOf<{ relationId: string; action: string }>(c);
    if (action !== 'IGNORE') throw problem(400, 'Cette action est inconnue.');
    // Here `relationId` names the other member alone, not a pair as in the address above.
    const other = askedMember(relationId);
    // A sponsorship already granted can't be ignored, so this comes before the refusal.
    if (statusOf(viewer, other) === 'ACCEPTED') throw problem(422, `Vous parrainez déjà ${other.firstName}.`);
    refuseSponsorship(viewer, other);
    return c.json(toRelation(viewer, other), 201);
  });

  membership.get('/referee-suggestions', (c) => {
    const viewer = signedIn(c);
    // An unverified viewer gets an empty list and no error. Members already sponsored or refused
    // are left out.
    const suggestions = acquaintancesOf(viewer)
      .filter(({ member }) => viewer.verifiedAt && ['OTHER', 'PENDING'].includes(statusOf(viewer, member)))
      .map(({ member }) => ({
        member: toSuggestedMember(member),
        nbCommonFriends: commonFriendsOf(member, viewer).length,
      }));
    return paged(c, suggestions);
  });

  membership.post('/referral_requests', async (c) => {
    const asker = signedIn(c);
    const { motivation = '', requestedTo } = await bodyOf<{ motivation: string; requestedTo: string }>(c);
    const quota = quotaOf(asker);
    if (!asker.isEmailVerified) throw problem(403, 'Confirmez d’abord votre adresse e-mail.');
    // Both ends are included: 30 and 150 pass, 29 and 151 don't. A missing motivation has length 0
    // and is refused here.
    if (motivation.length < 30 || motivation.length > 150) {
      throw problem(422, 'Votre message doit contenir de 30 à 150 caractères.');
    }
    if (quota.requestsLeft <= 0) throw problem(422, 'Vous avez utilisé toutes vos demandes de parrainage.');
    requestSponsorship(asker, askedMember(requestedTo), motivation);
    // This comes last, so a request that throws above costs nothing.
    quota.requestsLeft -= 1;
    return c.json({ id: randomUUID(), requestedTo, requestedBy: asker.uuid, motivation }, 201);
  });

  membership.get('/referral_request_stats', (c) =>
    c.json({
      maxMotivatedRequests: MAX_MOTIVATED_REQUESTS,
      nbRemainingMotivatedRequests: quotaOf(signedIn(c)).requestsLeft,
    }),
  );

  services.get('/membership/public/unverified_sponsored_users', (c) =>
    c.json({ sponsorshipLimit: NEWCOMERS_A_MONTH, sponsorshipCount: quotaOf(signedIn(c)).newcomersThisMonth }),
  );

  control.post('/sponsorship-quotas', async (c) => {
    // `account` is split off so that it isn't written into the quota.
    const { account = 'member', ...quota } = await bodyOf<Quota & { account: AccountName }>(c);
    // Fields absent from the body keep their value: `requestsLeft: 0` alone leaves the month's
    // count as it was.
    Object.assign(quotaOf(memberOf(account)), quota);
    return c.body(null, 204);
  });
});
