/*
 * Plays the page where the service fee of a rental is paid. `feePage` finds the fee and the ad,
 * makes sure that the visitor is the one who owes it, then shows the form or, once paid, redirects
 * to the success page. Its buttons post back to the same page with the choice in the query.
 */
import type { Context } from 'hono';
import { sandboxModule } from '@sandbox/kit/sandboxModule';
import { webPage } from '@sandbox/kit/webPage';
import { webRoute } from '@sandbox/kit/webRoute';
import { findAd } from '../ads/ads';
import { visitorOf } from '../site/visitorOf';
import { contacts, type Fee, findFee, toTenantFee } from './rentals';

const pageOf = ({ adUuid }: Fee) => `/fr/ui/rentals/${adUuid}/booking`;

/**
 * The conversation is looked up by ad and tenant; without one, the address simply has no query.
 */
function toSuccess(c: Context, fee: Fee) {
  const contact = contacts.find(({ adUuid, memberUuid }) => adUuid === fee.adUuid && memberUuid === fee.memberUuid);
  return c.redirect(`${pageOf(fee)}/success${contact ? `?conversationId=${contact.conversationId}` : ''}`, 303);
}

/** The tenant pays, unless the landlord has taken the fee on. A paid fee is never asked for again. */
function feePage(c: Context, { classifiedId }: Record<string, string>) {
  const fee = findFee(c.req.query('tenantFeeId'));
  const ad = findAd(classifiedId);
  // An unknown ad ends here as well, since no fee has an undefined `adUuid`; below, both are known
  // to exist.
  if (!fee || fee.adUuid !== ad?.uuid) return webPage(c, { title: 'Cette réservation n’existe pas' });
  const payerUuid = ad.tenantFeePayableBy === 'landlord' ? ad.owner.uuid : fee.memberUuid;
  if (visitorOf(c)?.uuid !== payerUuid) return webPage(c, { title: 'Ces frais ne sont pas à votre charge' });

  // A GET with `answer=pay` in its address pays nothing and only shows the form.
  const answer = c.req.method === 'POST' ? c.req.query('answer') : undefined;
  if (answer === 'pay') fee.isPaid = true;
  // Comes after the payment, so paying, reloading and even declining a paid fee all end on the
  // success page.
  if (fee.isPaid) return toSuccess(c, fee);

  const submitTo = (choice: string) => `${pageOf(fee)}?tenantFeeId=${fee.id}&answer=${choice}`;
  // `total100` is in hundredths: 1250 reads "12.5 €".
  return webPage(c, {
    title: answer === 'decline' ? 'Paiement refusé' : 'Frais de service',
    text: `${ad.title} : ${toTenantFee(ad, fee.memberUuid).total100 / 100} €.`,
    buttons: [
      { text: 'Payer', submit: submitTo('pay') },
      { text: 'Refuser le paiement', submit: submitTo('decline') },
    ],
  });
}

export default sandboxModule(({ site }) => {
  site.on(['GET', 'POST'], '*', webRoute('next__ui__tenant_fee_payment', feePage));
  site.get(
    '*',
    webRoute('next__ui__tenant_fee_payment_success', (c) =>
      webPage(c, { title: 'Merci', text: 'Votre paiement est enregistré.' }),
    ),
  );
});
