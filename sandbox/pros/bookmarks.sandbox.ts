/*
 * Keeps the members' bookmarks of professional profiles in one shared list, where each route
 * touches only the caller's own. A bookmark holds ids alone, and the profile's card is joined to
 * it when it is sent, so it shows the profile as it then stands.
 */
import { randomUUID } from 'node:crypto';
import { bodyOf } from '@sandbox/kit/bodyOf';
import { sandboxModule } from '@sandbox/kit/sandboxModule';
import { seeded } from '@sandbox/kit/seeded';
import { signedIn } from '@sandbox/kit/signedIn';
import { uuidOf } from '@sandbox/kit/uuidOf';
import { memberUuid } from '@sandbox/members/members';
import { askedProfile, findProfile, isOnline, PRO, profileIdOf, refusal, toProfileCard } from './profiles';
import { toJob } from './trades';

interface Bookmark {
  id: string;
  memberId: string;
  profileId: string;
}

const bookmarks = seeded(() =>
  ['proCustomPlan', 'proUnsubscribed', 'proNew'].map((owner): Bookmark => ({
    id: uuidOf(`bookmark of profile ${owner}`),
    memberId: memberUuid('host'),
    profileId: profileIdOf(owner),
  })),
);

function toWireBookmark({ id, memberId, profileId }: Bookmark) {
  // Each bookmark must name a profile that is still held: nothing here handles a missing one.
  const profile = findProfile(profileId)!;
  return { id, memberId, profile: { id: profileId, ...toProfileCard(profile), jobs: profile.jobIds.map(toJob) } };
}

export default sandboxModule(({ api }) => {
  api.get('/v2/profile_bookmarks', (c) => {
    const { uuid } = signedIn(c, PRO);
    // The bookmark of an offline profile stays stored but is neither shown nor counted, and comes
    // back with the profile.
    const own = bookmarks.filter(({ memberId, profileId }) => memberId === uuid && isOnline(findProfile(profileId)!));
    return c.json({ items: own.map(toWireBookmark), nbItems: own.length });
  });

  api.post('/v2/profile_bookmarks', async (c) => {
    const member = signedIn(c, PRO);
    const profileId = askedProfile((await bodyOf<Bookmark>(c)).profileId, member).id;
    if (bookmarks.some((one) => one.memberId === member.uuid && one.profileId === profileId)) {
      throw refusal(409, 'Ce professionnel est déjà dans vos favoris.');
    }
    const bookmark = { id: randomUUID(), memberId: member.uuid, profileId };
    bookmarks.push(bookmark);
    return c.json(toWireBookmark(bookmark), 201);
  });

  api.delete('/v2/profile_bookmarks/:id', (c) => {
    const { uuid } = signedIn(c, PRO);
    const position = bookmarks.findIndex(({ id, memberId }) => id === c.req.param('id') && memberId === uuid);
    // Another member's bookmark gives the same 404 as an unknown id. The check must precede
    // `splice`, which would take -1 as the last item of the list.
    if (position < 0) throw refusal(404, 'Ce favori n’existe plus.');
    bookmarks.splice(position, 1);
    return c.body(null, 204);
  });
});
