/*
 * Sells packs of boosters to professionals and lets them spend those boosters on pushing up their
 * ads. The API side lists the packs, reports the push-ups of an ad and takes orders; the site side
 * shows a payment page and handles its submission. Both meet in `profile.options.booster`, the
 * stock that a purchase raises and an order lowers. An order also rewrites the ad's display date,
 * which is what moves it up the lists.
 */
import type { Context } from 'hono';
import { displayDateOf, findAd } from '@sandbox/ads/ads';
import { usedOptions } from '@sandbox/ads/paidServices';
import { bodyOf } from '@sandbox/kit/bodyOf';
import { daysAgo } from '@sandbox/kit/daysAgo';
import { listOf } from '@sandbox/kit/queryOf';
import { sandboxModule } from '@sandbox/kit/sandboxModule';
import { signedIn } from '@sandbox/kit/signedIn';
import { webPage } from '@sandbox/kit/webPage';
import { webRoute } from '@sandbox/kit/webRoute';
import type { Member } from '@sandbox/members/Member';
import { addInvoice } from '@sandbox/payments/invoices';
import { TAX_RATE } from '@sandbox/payments/plans';
import { checkFields, findProfile, ownProfile, PRO, refusal } from '@sandbox/pros/profiles';
import { visitorOf } from '@sandbox/site/visitorOf';
import { pushUpOrders, pushUpsOf } from './pushUps';

const BOOSTERS = 'professional-profile__booster-options';
const PAYMENT = 'next__ui__profiles__profileId__webview__product__payment';

/** Prices are in hundredths, with tax. */
const packs = [
  [5, 3000],
  [15, 7200],
  [30, 10_800],
].map(([size, amount100]) => ({ id: `${BOOSTERS}--2023-07-${size}-pack-${amount100}`, size, amount100 }));

/**
 * An unknown ad and an ad without a profile get the same 404. Ownership is left to `ownProfile`,
 * so the handlers below need no check of their own.
 */
function ownProAd(uuid: string | undefined, owner: Member) {
  const ad = findAd(uuid);
  if (!ad?.profileId) throw refusal(404, 'Cette annonce professionnelle n’existe pas.');
  return { ad, profile: ownProfile(ad.profileId, owner) };
}

/** What the payment page was opened for, when its visitor may buy it. */
function purchaseOf(c: Context, profileId: string) {
  const profile = findProfile(profileId);
  const pack = packs.find(({ id }) => id === c.req.query('productId'));
  return pack && profile && profile.memberId === visitorOf(c)?.uuid ? { profile, pack } : undefined;
}

const notOnSale = (c: Context) => webPage(c, { title: 'Cet achat n’est pas possible' });

export default sandboxModule(({ api, site }) => {
  api.get('/v2/products', (c) => {
    signedIn(c, PRO);
    // A request that does not ask for this product type gets an empty list, not an error.
    const items = (listOf(c, 'productTypes')?.includes(BOOSTERS) ? packs : []).map(({ id, amount100 }) => ({
      id,
      type: BOOSTERS,
      price: { type: 'vat', currency: 'EUR', taxRate: TAX_RATE, amount100 },
    }));
    return c.json({ items, nbItems: items.length });
  });

  api.get('/v2/push_ups', (c) => {
    const owner = signedIn(c, PRO);
    return c.json((listOf(c, 'classifiedUuids') ?? []).map((uuid) => pushUpsOf(ownProAd(uuid, owner).ad)));
  });

  api.post('/v2/classified_push_ups', async (c) => {
    const owner = signedIn(c, PRO);
    const order = await bodyOf<{ classifiedUuid: string; occurrences: number; periodicity: string }>(c);
    // A missing count becomes 0, which the check below refuses, so the defaults never let an
    // incomplete order through.
    const { classifiedUuid, occurrences = 0, periodicity = '' } = order;
    const { ad, profile } = ownProAd(classifiedUuid, owner);
    // A field passes when its value is false; otherwise the text is its error. One booster has to
    // come with "manual" and two or more with "weekly".
    checkFields('Cette demande n’est pas valide.', {
      occurrences: !(Number.isInteger(occurrences) && occurrences > 0) && 'Choisissez au moins un booster.',
      periodicity: periodicity !== (occurrences === 1 ? 'manual' : 'weekly') && 'Cette fréquence n’est pas proposée.',
    });

    // Every refusal from here on comes before the first change, so a refused order costs no
    // booster and leaves the ad where it was.
    const { remainingOccurrences, nextAllowedPushUpDate } = pushUpsOf(ad);
    if (ad.status !== 'published') throw refusal(409, 'Seule une annonce en ligne peut être boostée.');
    if (remainingOccurrences) throw refusal(409, 'Des boosters sont déjà planifiés pour cette annonce.');
    if (Date.parse(nextAllowedPushUpDate) > Date.now()) throw refusal(409, 'Attendez une heure pour la booster.');
    if (profile.options.booster < occurrences) throw refusal(422, 'Vous n’avez pas assez de boosters.');

    profile.options.booster -= occurrences;
    // The full count is stored, including the push-up that happens now: an order for 2 leaves 1
    // remaining.
    pushUpOrders.set(ad.uuid, { periodicity, occurrences, at: Date.now() });
    usedOptions.push({ adUuid: ad.uuid, type: 'booster', createdAt: daysAgo(0) });
    // A second ahead of an ad that is published at the same moment.
    ad.displayDate = displayDateOf(-1 / 3600);
    return c.body(null, 201);
  });

  site.get(
    '*',
    webRoute(PAYMENT, (c, { profileId }) => {
      const pack = purchaseOf(c, profileId)?.pack;
      // An unknown pack, an unknown profile and a visitor who does not own the profile all end on
      // this same page.
      if (!pack) return notOnSale(c);
      return webPage(c, {
        title: 'Paiement',
        text: `${pack.size} boosters : ${pack.amount100 / 100} € TTC.`,
        buttons: [
          { text: 'Payer', submit: `${c.req.path}?productId=${pack.id}` },
          { text: 'Abandonner', to: `/fr/ui/profiles/${profileId}/dashboard` },
        ],
      });
    }),
  );

  site.post(
    '*',
    webRoute(PAYMENT, (c, { profileId }) => {
      // Checked again rather than relying on the page shown before, since the form posts back a
      // product id that arrives in the query.
      const purchase = purchaseOf(c, profileId);
      if (!purchase) return notOnSale(c);
      purchase.profile.options.booster += purchase.pack.size;
      addInvoice(profileId, BOOSTERS, purchase.pack.amount100);
      // Status 303 makes the browser follow with a GET, so reloading the next page does not buy
      // the pack again.
      return c.redirect(`/fr/ui/profiles/${profileId}/my-classifieds`, 303);
    }),
  );

  site.get(
    '*',
    webRoute('next__ui__profiles__profileId__my-classifieds', (c) => webPage(c, { title: 'Mes annonces Pro' })),
  );
});
