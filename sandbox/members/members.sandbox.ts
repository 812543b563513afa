/*
 * Answers the platform's member routes: lookup by uuids, search by name, one profile, edits of
 * one's own, and the notice about booking rules. Each handler settles who is asking first, since
 * toPlatformMember takes the viewer along with the member. Refusals on these routes use the
 * ApiError format.
 */
import { bodyOf } from '@sandbox/kit/bodyOf';
import { daysAgo } from '@sandbox/kit/daysAgo';
import { paged } from '@sandbox/kit/paged';
import { problem } from '@sandbox/kit/problem';
import { queryOf } from '@sandbox/kit/queryOf';
import { sandboxModule } from '@sandbox/kit/sandboxModule';
import { seeded } from '@sandbox/kit/seeded';
import { signedIn } from '@sandbox/kit/signedIn';
import { changeMember } from './changeMember';
import { askedMember, members, memberUuid } from './members';
import { membersNamed } from './membersNamed';
import { toPlatformMember } from './toPlatformMember';

/** The hosts who come under the new booking rules, by uuid, with the day on which their subscription runs out. */
const bookingRenewals = seeded(() => new Map([[memberUuid('renewingHost'), daysAgo(-30).slice(0, 10)]]));

export default sandboxModule(({ api }) => {
  api.get('/v2/members', (c) => {
    const viewer = signedIn(c, 'ApiError');
    const { uuids } = queryOf(c);
    if (uuids) {
      // One uuid or several are both taken. The answer follows the order of the members list, not
      // that of the query, and leaves out unknown or deleted ones without an error.
      const asked = members.filter(({ uuid, isDeleted }) => !isDeleted && [uuids].flat().includes(uuid));
      return c.json(asked.map((member) => toPlatformMember(member, viewer)));
    }
    // Missing terms count as no word, which finds nobody. Viewers do not find themselves.
    const found = membersNamed(c.req.query('terms') ?? '').filter((member) => member !== viewer);
    return paged(
      c,
      found.map((member) => toPlatformMember(member, viewer)),
    );
  });

  api.get('/v2/members/:key', (c) => {
    const viewer = signedIn(c, 'ApiError');
    return c.json(toPlatformMember(askedMember(c.req.param('key'), 'ApiError'), viewer));
  });

  api.put('/v2/members/:key', async (c) => {
    const viewer = signedIn(c, 'ApiError');
    // Compares the records themselves, so uuid and vanity both work as the key. An unknown key is
    // answered 404 before this 403 can arise.
    if (askedMember(c.req.param('key'), 'ApiError') !== viewer) {
      throw problem(403, 'Vous ne pouvez modifier que votre propre profil.', { format: 'ApiError' });
    }
    changeMember(viewer, await bodyOf(c));
    return c.json(toPlatformMember(viewer, viewer));
  });

  api.get('/v2/should-see-new-booking-rules-modal', (c) => {
    // Undefined for a host who is not in the map: the flag is then false and JSON leaves the date
    // out.
    const closestSubscriptionExpiringDate = bookingRenewals.get(signedIn(c, 'ApiError').uuid);
    return c.json({
      shouldSeeNewBookingRulesModal: !!closestSubscriptionExpiringDate,
      closestSubscriptionExpiringDate,
    });
  });
});
