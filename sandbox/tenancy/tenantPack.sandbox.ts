/*
 * Serves the pages on which a visitor buys the tenant pack, and makes the tenant file that follows
 * the payment. Posting the payment marks the member as a priority tenant at once, but only notes
 * when the file is due. The file itself is made when deliverPackFile is next called for that
 * member after this time. The control route changes the delay for later payments; due times
 * already noted stay as they are.
 */
import { bodyOf } from '@sandbox/kit/bodyOf';
import { sandboxModule } from '@sandbox/kit/sandboxModule';
import { seeded } from '@sandbox/kit/seeded';
import { webPage } from '@sandbox/kit/webPage';
import { webRoute } from '@sandbox/kit/webRoute';
import { findMember } from '../members/members';
import { visitorOf } from '../site/visitorOf';
import { TENANT_PACK_PRICE } from './rentals';
import { findTenantFile, newTenantFile, tenantFiles } from './tenantFiles';

const PAYMENT = '/fr/ui/tenant-pack/payment';
const ELSEWHERE = { text: 'Plus tard', to: '/fr/annonces' };

/** How long the bank takes, in milliseconds; null for ever. */
const bank = seeded(() => ({ fileDelay: 1500 as number | null }));
/** By member: when the file of their pack is due. */
const dueFiles = seeded(() => new Map<string, number>());

/** Made when it is first asked for, so that no timer outlives a reset. */
export function deliverPackFile(memberUuid: string) {
  const member = findMember(memberUuid);
  // Without an entry the due time is Infinity, so nothing is due. With a delay of 1500, a payment
  // at 10000 is due from 11500 on.
  const isDue = (dueFiles.get(memberUuid) ?? Infinity) <= Date.now();
  // The entry stays in dueFiles after delivery: the lookup is what keeps a second call from
  // pushing a second file.
  if (member && isDue && !findTenantFile(memberUuid)) tenantFiles.push(newTenantFile(member));
}

export default sandboxModule(({ site, control }) => {
  site.get(
    '*',
    webRoute('tenant_pack', (c) =>
      webPage(c, {
        title: 'Pack Locataire Prioritaire',
        text: 'Voyez les locations 72 heures avant les autres, et faites-vous recommander par vos proches.',
        buttons: [{ text: 'Souscrire', to: PAYMENT }, ELSEWHERE],
      }),
    ),
  );

  site.get(PAYMENT, (c) =>
    webPage(c, {
      title: 'Paiement',
      text: `Pack Locataire Prioritaire : ${TENANT_PACK_PRICE} €.`,
      buttons: [{ text: 'Payer', submit: PAYMENT }, ELSEWHERE],
    }),
  );

  site.post(PAYMENT, (c) => {
    const member = visitorOf(c);
    if (!member) return webPage(c, { title: 'Connectez-vous pour payer', buttons: [ELSEWHERE] });
    member.isPriorityTenant = true;
    if (bank.fileDelay !== null) dueFiles.set(member.uuid, Date.now() + bank.fileDelay);
    // A 303 makes the browser fetch the next page with GET, so reloading it doesn't post the
    // payment again.
    return c.redirect(`${PAYMENT}/success`, 303);
  });

  site.get(`${PAYMENT}/success`, (c) => webPage(c, { title: 'Merci', text: 'Votre paiement est enregistré.' }));

  control.post('/tenant-pack', async (c) => c.json(Object.assign(bank, await bodyOf(c))));
});
