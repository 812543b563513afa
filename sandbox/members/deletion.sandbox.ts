/*
 * Lets signed-in members close their own account and lists the reasons they gave. The request is
 * checked for ownership and reason before anything is written. Closing marks the member as deleted
 * but leaves the record in the list, so code that reads members has to look at isDeleted itself.
 */
import { randomUUID } from 'node:crypto';
import { ads } from '@sandbox/ads/ads';
import { sessions } from '@sandbox/identity/sessions';
import { bodyOf } from '@sandbox/kit/bodyOf';
import { problem } from '@sandbox/kit/problem';
import { sandboxModule } from '@sandbox/kit/sandboxModule';
import { seeded } from '@sandbox/kit/seeded';
import { signedIn } from '@sandbox/kit/signedIn';
import type { Member } from './Member';
import { sponseesOf } from './network';

const REASONS = ['multiple_account', 'too_many_emails', 'other'];

const deletions = seeded<{ memberUuid: string; reason: string; details?: string }[]>(() => []);

function closeAccount(member: Member) {
  const { uuid } = member;
  // Every way of signing in finds a member by their address, which is now free again.
  member.email = `${uuid}@deleted.invalid`;
  member.credentials = { password: randomUUID() };
  member.isDeleted = true;
  member.sponsorUuids = [];
  // Unlinks the other direction too, so that no sponsee still counts the one who left. The loop
  // runs over a list already filtered out, which these assignments do not alter.
  for (const sponsee of sponseesOf(member)) sponsee.sponsorUuids = sponsee.sponsorUuids.filter((one) => one !== uuid);
  // A Map may lose its current entry while it is being walked; the remaining ones are still
  // visited.
  for (const [token, { memberUuid }] of sessions) if (memberUuid === uuid) sessions.delete(token);
  for (const ad of ads) if (ad.owner.uuid === uuid) ad.status = 'deleted';
}

export default sandboxModule(({ api, control }) => {
  api.post('/v2/membership/members/:uuid/delete-reason', async (c) => {
    const member = signedIn(c);
    if (c.req.param('uuid') !== member.uuid) throw problem(403, 'Vous ne pouvez supprimer que votre propre compte.');
    const { reason = '', details } = await bodyOf<{ reason: string; details: string }>(c);
    if (!REASONS.includes(reason)) throw problem(422, 'Dites-nous pourquoi vous partez.');

    deletions.push({ memberUuid: member.uuid, reason, details });
    closeAccount(member);
    return c.body(null, 204);
  });

  control.get('/deletions', (c) => c.json(deletions));
});
