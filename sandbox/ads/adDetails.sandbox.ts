import { idOf } from '@sandbox/kit/idOf';
import { problem } from '@sandbox/kit/problem';
import { sandboxModule } from '@sandbox/kit/sandboxModule';
import { signedIn, signedInOrVisitor } from '@sandbox/kit/signedIn';
import { ownAd } from '@sandbox/publishing/ownAd';
import { adsMatching } from './adConditions';
import { findAd } from './ads';
import { rentalSubscriptions, usedOptions } from './paidServices';
import { toCurrentAd } from './toCurrentAd';
import { toOlderAd } from './toOlderAd';
import { withdraw } from './withdraw';

const format = 'ApiError';
const NB_SUGGESTED = 6;

function askedAd(key: string | undefined) {
  const ad = findAd(key);
  if (!ad) throw problem(404, 'Cette annonce n’existe pas.', { format });
  return ad;
}

export default sandboxModule(({ api }) => {
  api.get('/v2/classified/suggest', (c) => {
    const viewer = signedInOrVisitor(c, format);
    const ad = askedAd(c.req.query('slug'));
    const similar = adsMatching({}, viewer).filter((other) => other !== ad && other.category === ad.category);
    return c.json(similar.slice(0, NB_SUGGESTED).map((other) => toOlderAd(other, viewer)));
  });

  api.get('/v2/ads/:uuid/used_options', (c) => {
    signedIn(c, format);
    const { uuid } = askedAd(c.req.param('uuid'));
    const items = usedOptions
      .filter(({ adUuid }) => adUuid === uuid)
      .map(({ type, createdAt }, rank) => ({
        transactionId: `${idOf(`option ${uuid} ${rank}`)}`,
        type,
        createdAt: `${Math.floor(Date.parse(createdAt) / 1000)}`,
      }));
    return c.json({ items, nbItems: items.length });
  });

  api.get('/v2/rental_subscriptions', (c) => {
    const { uuid } = ownAd(c.req.query('classifiedUuid'), signedIn(c));
    const found = rentalSubscriptions.filter(({ adUuid }) => adUuid === uuid);
    return c.json(
      found.map(({ adUuid, ...subscription }) => ({
        ...subscription,
        updatedAt: subscription.createdAt,
        isActive: Date.parse(subscription.expiredAt) > Date.now(),
      })),
    );
  });

  api.put('/v2/ads/:uuid/unpublish', (c) => {
    const owner = signedIn(c);
    const ad = ownAd(c.req.param('uuid'), owner);
    withdraw(ad, 'unpublished');
    return c.json(toCurrentAd(ad, owner));
  });

  api.delete('/v2/ads/:uuid', (c) => {
    withdraw(ownAd(c.req.param('uuid'), signedIn(c)), 'deleted');
    return c.body(null, 204);
  });
});
