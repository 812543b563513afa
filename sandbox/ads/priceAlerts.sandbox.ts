/*
 * Keeps the prices that members propose below the one asked in an ad, and serves them to the two
 * sides concerned. Creating and changing an alert both go through `save`, which checks the ad and
 * the price, then writes to the one map that the listing reads.
 */
import { inDays } from '@sandbox/calendars/calendars';
import { bodyOf } from '@sandbox/kit/bodyOf';
import { problem } from '@sandbox/kit/problem';
import { sandboxModule } from '@sandbox/kit/sandboxModule';
import { seeded } from '@sandbox/kit/seeded';
import { signedIn } from '@sandbox/kit/signedIn';
import { uuidOf } from '@sandbox/kit/uuidOf';
import { findMember, memberUuid } from '../members/members';
import { findAd } from './ads';

interface PriceAlert {
  uuid: string;
  adUuid: string;
  authorUuid: string;
  /**
   * Below the ad's own price when saved through the routes; a later change of that price isn't
   * checked again here.
   */
  price: number;
  sentAt: string;
}

/** The uuid follows from the ad and the member, who has one alert on it at most. */
const alertOf = (adUuid: string, authorUuid: string, price: number, sentAt = inDays(0)): PriceAlert => ({
  uuid: uuidOf(`price alert ${adUuid} ${authorUuid}`),
  adUuid,
  authorUuid,
  price,
  sentAt,
});

const priceAlerts = seeded(() => {
  const [table, piano] = ['table-de-ferme-en-chene-massif', 'piano-droit-d-etude'].map((slug) => findAd(slug)!.uuid);
  const alerts = [
    alertOf(table, findMember('marc-dubois')!.uuid, 380, inDays(-4)),
    alertOf(table, memberUuid('english'), 400, inDays(-1)),
    alertOf(piano, memberUuid('member'), 1400, inDays(-2)),
  ];
  // Keyed by uuid, so that saving again for the same ad and member replaces the entry.
  return new Map(alerts.map((alert) => [alert.uuid, alert]));
});

const toWire = ({ adUuid, authorUuid, ...alert }: PriceAlert) => ({
  ...alert,
  classified: `/api/v2/ads/${adUuid}`,
  member: `/api/v2/members/${authorUuid}`,
});

/** The application shows the title alone. */
const refusal = (status: 403 | 404 | 422, title: string) => problem(status, title, { fields: { title } });

function save(adKey: string | undefined, authorUuid: string, price = 0) {
  const ad = findAd(adKey);
  // An unknown ad gives `undefined` here and gets the same 404 as one that is offline.
  if (ad?.status !== 'published') throw refusal(404, 'Cette annonce n’est plus en ligne.');
  if (ad.owner.uuid === authorUuid) throw refusal(403, 'Cette annonce est la vôtre.');
  // A missing price defaults to 0 and stops here, as does a number sent as text, such as "400".
  if (!Number.isFinite(price) || price <= 0) throw refusal(422, 'Votre prix doit être supérieur à 0.');
  // Strictly below: on an ad at 900, 899 passes and 900 doesn't. An ad without a price counts as
  // 0, so no proposal gets through.
  if (price >= (ad.price ?? 0)) throw refusal(422, 'Votre prix doit être inférieur à celui de l’annonce.');
  const alert = alertOf(ad.uuid, authorUuid, price);
  priceAlerts.set(alert.uuid, alert);
  return toWire(alert);
}

export default sandboxModule(({ api }) => {
  api.get('/v2/price_alerts', (c) => {
    const { uuid } = signedIn(c);
    const ad = findAd(c.req.query('classified'));
    if (!ad) throw refusal(404, 'Cette annonce n’existe pas.');
    const alerts = [...priceAlerts.values()].filter(({ adUuid }) => adUuid === ad.uuid);
    // The ad's owner sees every alert on it, any other member just their own.
    return c.json(alerts.filter(({ authorUuid }) => [ad.owner.uuid, authorUuid].includes(uuid)).map(toWire));
  });

  api.post('/v2/price_alerts', async (c) => {
    const { uuid } = signedIn(c);
    const { classified, price } = await bodyOf<{ classified: string; price: number }>(c);
    return c.json(save(classified, uuid, price), 201);
  });

  api.put('/v2/price_alerts/:uuid', async (c) => {
    const { uuid } = signedIn(c);
    const { price } = await bodyOf<{ price: number }>(c);
    const alert = priceAlerts.get(c.req.param('uuid'));
    // An unknown alert and somebody else's get the same answer.
    if (alert?.authorUuid !== uuid) throw refusal(404, 'Cette alerte n’existe pas.');
    return c.json(save(alert.adUuid, uuid, price));
  });
});
