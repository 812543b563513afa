/*
 * Lists a member's sponsors, sponsees and friends in common with the viewer. The three routes
 * share one handler factory that checks the session, finds the member, drops deleted relatives and
 * pages the rest; they differ only in the function that picks the relatives.
 */
import type { Context } from 'hono';
import { paged } from '@sandbox/kit/paged';
import { problem } from '@sandbox/kit/problem';
import { sandboxModule } from '@sandbox/kit/sandboxModule';
import { signedIn } from '@sandbox/kit/signedIn';
import type { Member } from './Member';
import { askedMember, findMember } from './members';
import { commonFriendsOf, sponseesOf } from './network';
import { toPlatformMember } from './toPlatformMember';

/**
 * A uuid that finds no member yields an empty list, which flatMap drops.
 */
const sponsorsOf = ({ sponsorUuids }: Member) => sponsorUuids.flatMap((uuid) => findMember(uuid) ?? []);

const listing = (relativesOf: (member: Member, viewer: Member) => Member[]) => (c: Context) => {
  const viewer = signedIn(c, 'ApiError');
  const relatives = relativesOf(askedMember(c.req.param('key'), 'ApiError'), viewer);
  return paged(
    c,
    relatives.filter(({ isDeleted }) => !isDeleted).map((member) => toPlatformMember(member, viewer)),
  );
};

export default sandboxModule(({ api }) => {
  api.get('/v2/members/:key/referrers', listing(sponsorsOf));
  api.get('/v2/members/:key/referees', listing(sponseesOf));

  api.get('/v2/common_friends/:own/:key', (c) => {
    // The factory reads only the key, so the other parameter has to be checked here.
    if (findMember(c.req.param('own')) !== signedIn(c, 'ApiError')) {
      throw problem(403, 'Vous ne pouvez voir que vos propres amis en commun.', { format: 'ApiError' });
    }
    return listing(commonFriendsOf)(c);
  });
});
