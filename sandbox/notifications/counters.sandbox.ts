/*
 * Gives the signed-in member their numbers of unread messages and of members awaiting their
 * sponsorship, both counted afresh at each request, so that no stored total needs updating.
 */
import { sandboxModule } from '@sandbox/kit/sandboxModule';
import { signedIn } from '@sandbox/kit/signedIn';
import { conversationsOf, nbUnreadOf } from '@sandbox/messaging/conversations';
import { pendingSponseesOf } from '@sandbox/network/sponsorships';

export default sandboxModule(({ api }) => {
  api.get('/v2/members/me/notifications', (c) => {
    const member = signedIn(c, 'ApiError');
    return c.json({
      nbMessagesNotRead: conversationsOf(member.uuid).reduce((sum, one) => sum + nbUnreadOf(member.uuid, one), 0),
      nbPendingReferees: pendingSponseesOf(member).length,
    });
  });
});
