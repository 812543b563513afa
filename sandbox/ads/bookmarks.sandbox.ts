import { problem } from '@sandbox/kit/problem';
import { sandboxModule } from '@sandbox/kit/sandboxModule';
import { signedIn } from '@sandbox/kit/signedIn';
import { findAd } from './ads';

const format = 'ApiError';

export default sandboxModule(({ api }) => {
  api.post('/v2/ads/:slug/bookmark', (c) => {
    const { uuid } = signedIn(c, format);
    const ad = findAd(c.req.param('slug'));
    if (ad?.status !== 'published') throw problem(404, 'Cette annonce n’est plus en ligne.', { format });
    if (!ad.bookmarkedBy.includes(uuid)) ad.bookmarkedBy.push(uuid);
    return c.body(null, 204);
  });

  api.delete('/v2/ads/:slug/bookmark', (c) => {
    const { uuid } = signedIn(c, format);
    const ad = findAd(c.req.param('slug'));
    if (!ad) throw problem(404, 'Cette annonce n’existe pas.', { format });
    ad.bookmarkedBy = ad.bookmarkedBy.filter((other) => other !== uuid);
    return c.body(null, 204);
  });
});
