import { sandboxModule } from '@sandbox/kit/sandboxModule';
import { signedIn } from '@sandbox/kit/signedIn';
import { pendingSponseesOf } from '@sandbox/network/sponsorships';

export default sandboxModule(({ api }) => {
  api.get('/v2/members/me/notifications', (c) =>
    c.json({ nbPendingReferees: pendingSponseesOf(signedIn(c, 'ApiError')).length }),
  );
});
