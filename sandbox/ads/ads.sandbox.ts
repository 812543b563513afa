import { randomUUID } from 'node:crypto';
import { paged } from '@sandbox/kit/paged';
import { problem } from '@sandbox/kit/problem';
import { queryOf } from '@sandbox/kit/queryOf';
import { sandboxModule } from '@sandbox/kit/sandboxModule';
import { signedIn, signedInOrVisitor } from '@sandbox/kit/signedIn';
import { adsMatching, PERSONAL_LISTS } from './adConditions';
import { findAd } from './ads';
import { stayOf } from './stays';
import { toCurrentAd } from './toCurrentAd';
import { toOlderAd } from './toOlderAd';

const UUID = /^[\da-f]{8}(-[\da-f]{4}){3}-[\da-f]{12}$/;

export default sandboxModule(({ api }) => {
  api.get('/v2/ads', (c) => {
    const query = queryOf(c);
    const viewer = (PERSONAL_LISTS.has(query.type) ? signedIn : signedInOrVisitor)(c, 'ApiError');
    const stay = stayOf(query);
    c.header('tracking-search-id', randomUUID());
    return paged(c, adsMatching(query, viewer), 30, (ad) => toOlderAd(ad, viewer, stay));
  });

  // Two endpoints share this path: a uuid asks for the current form, a slug for the older one.
  api.get('/v2/ads/:key', (c) => {
    const key = c.req.param('key');
    const isCurrent = UUID.test(key);
    const format = isCurrent ? 'AdvancedApiError' : 'ApiError';
    const viewer = signedInOrVisitor(c, format);
    const ad = findAd(key);
    const isParty = viewer && [ad?.owner.uuid, ad?.tenantUuid].includes(viewer.uuid);
    if (!ad || (ad.status !== 'published' && !isParty)) {
      throw problem(404, 'Cette annonce n’existe pas.', { format });
    }
    return c.json(isCurrent ? toCurrentAd(ad, viewer) : toOlderAd(ad, viewer));
  });
});
