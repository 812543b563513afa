import { randomUUID } from 'node:crypto';
import { paged } from '@sandbox/kit/paged';
import { problem } from '@sandbox/kit/problem';
import { sandboxModule } from '@sandbox/kit/sandboxModule';
import { signedInOrVisitor } from '@sandbox/kit/signedIn';
import { ads, findAd } from './ads';
import { toCurrentAd } from './toCurrentAd';
import { toOlderAd } from './toOlderAd';

const UUID = /^[\da-f]{8}(-[\da-f]{4}){3}-[\da-f]{12}$/;

export default sandboxModule(({ api }) => {
  api.get('/v2/ads', (c) => {
    const viewer = signedInOrVisitor(c, 'ApiError');
    const found = ads
      .filter(({ status }) => status === 'published')
      .map((ad) => toOlderAd(ad, viewer))
      .sort((a, b) => b.displayDate - a.displayDate);
    c.header('tracking-search-id', randomUUID());
    return paged(c, found);
  });

  // Two endpoints share this path: a uuid asks for the current form, a slug for the older one.
  api.get('/v2/ads/:key', (c) => {
    const key = c.req.param('key');
    const isCurrent = UUID.test(key);
    const format = isCurrent ? 'AdvancedApiError' : 'ApiError';
    const viewer = signedInOrVisitor(c, format);
    const ad = findAd(key);
    if (!ad || (ad.status !== 'published' && ad.owner.uuid !== viewer?.uuid)) {
      throw problem(404, 'Cette annonce n’existe pas.', { format });
    }
    return c.json(isCurrent ? toCurrentAd(ad, viewer) : toOlderAd(ad, viewer));
  });
});
