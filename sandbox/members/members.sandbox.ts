import { problem } from '@sandbox/kit/problem';
import { sandboxModule } from '@sandbox/kit/sandboxModule';
import { signedIn } from '@sandbox/kit/signedIn';
import { findMember } from './members';
import { toPlatformMember } from './toPlatformMember';

export default sandboxModule(({ api }) => {
  api.get('/v2/members/:key', (c) => {
    const viewer = signedIn(c, 'ApiError');
    const member = findMember(c.req.param('key'));
    if (!member) throw problem(404, 'Ce membre n’existe pas.', { format: 'ApiError' });
    return c.json(toPlatformMember(member, viewer));
  });
});
