import { problem } from '@sandbox/kit/problem';
import { sandboxModule } from '@sandbox/kit/sandboxModule';
import { signedIn } from '@sandbox/kit/signedIn';
import { recordContact } from '@sandbox/pro-ads/audience';
import { findAd } from './ads';
import { toCurrentAd } from './toCurrentAd';

const format = 'ApiError';

export default sandboxModule(({ api }) => {
  // Also for an ad that is offline or hides its number: the two sides of a booking still call each other through it.
  api.get('/v2/ads/:slug/phone_number', (c) => {
    const caller = signedIn(c, format);
    if (!caller.verifiedAt) throw problem(403, 'Seuls les membres parrainés peuvent appeler un annonceur.', { format });
    const ad = findAd(c.req.param('slug'));
    if (!ad || ad.status === 'deleted') throw problem(404, 'Cette annonce n’existe pas.', { format });
    if (ad.profileId && ad.owner.uuid !== caller.uuid)
      recordContact({ adUuid: ad.uuid, kind: 'phone', memberUuid: caller.uuid });
    return c.json({ phoneNumber: toCurrentAd(ad, caller).phoneNumber ?? null });
  });
});
