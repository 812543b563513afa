import { navigateToTenantFeePayerSelectionScreen } from '@/navigation/destinations/classifiedCreation';
import { navigateToHomeClassifiedsList, navigateToMyClassifiedsAction } from '@/navigation/destinations/classifieds';
import type { AccountName } from '@sandbox/accounts';
import { memberOf } from '@sandbox/members/members';
import { rentalOf } from '@sandbox/tenancy/rentals.seed';
import { adScreen } from '../classified-detail/adScreen';
import { eventually } from '../harness/eventually';
import { webPageOf } from '../harness/webPageOf';
import { withApp } from '../harness/withApp';
import { buttonOf, scrollTo } from '../network/centre';
import { tenantFilePage } from './tenantFilePage';

const { sandbox, open } = withApp();
const REMOVE = 'Retirer votre annonce';

async function signedIn(account: AccountName) {
  const app = await open();
  await app.signIn(account);
  await app.page.waitForFunction('qvl.store.getState().session.isReady');
  const follow = (link: string) =>
    app.page.evaluate(`void dispatchEvent(new CustomEvent('url', { detail: ${JSON.stringify(link)} }))`);
  return { ...app, ...tenantFilePage(app), ad: adScreen(app, sandbox), follow };
}

const unpublishLink = (uuid: string) => `${sandbox.origin}/fr/ui/rentals/unpublish/${uuid}`;

test('an owner shares the fee; a member writes, is chosen, pays, and finds their conversation', async () => {
  const { uuid, slug, title } = rentalOf('paidByTenant');
  const owner = await signedIn('host');
  await owner.dispatch(navigateToTenantFeePayerSelectionScreen(uuid, slug, false));
  await owner.page.getByText(/^230\s€$/).waitFor();
  await owner.tap(owner.page.getByRole('radio', { name: /^Partage des frais/ }));
  await owner.press('Confirmer mon choix');
  await owner.standsOn('ADD_CREATION_SUCCESS_SCREEN');
  await owner.ad.recorded('ad - ad created ltr paiement choice validated', { payer: 'shared', type_edition: 'update' });

  const tenant = await signedIn('member');
  await tenant.ad.open(slug);
  await tenant.ad.press('Contacter');
  await tenant.ad.press('Envoyer un message');
  await tenant.page
    .getByText(/^Des frais de service de 230\s€ s’appliquent.*de garantie\.$/)
    .filter({ visible: true })
    .last()
    .waitFor();
  expect(await tenant.button('Envoyer').isDisabled()).toBe(true);
  await tenant.field('Message').fill('Puis-je visiter samedi matin ?');
  await tenant.field('Téléphone').fill('0639981234');
  await tenant.tap(tenant.page.getByRole('checkbox'));
  await sandbox.fault({ path: '/contacts', method: 'POST', abort: true, times: 1 });
  await tenant.press('Envoyer');
  await tenant.dismiss('lors de l’envoi de votre message');
  await tenant.press('Envoyer');
  await tenant.sees('Votre Dossier Locataire est à compléter');
  expect((await sandbox.requests('/contacts')).at(-1)?.body).toEqual({
    title,
    content: 'Puis-je visiter samedi matin ?',
    phoneNumber: '06 39 98 12 34',
    replyExpected: true,
  });
  await tenant.ad.back('CLASSIFIED_DETAIL');
  await tenant.page.waitForFunction(
    `qvl.store.getState().ClassifiedDetails.byId['${uuid}'].ClassifiedConversation.conversation`,
  );
  await tenant.ad.press('Contacter');
  await tenant.ad.press('Envoyer un message');
  await tenant.standsOn('CONVERSATION_SCREEN');
  await tenant.dispatch(navigateToHomeClassifiedsList());

  await owner.follow(unpublishLink(uuid));
  await owner.choose('Raison du retrait', 'J’ai loué mon bien à un membre Quorvel');
  await owner.button(/^Locataire sélectionné/).waitFor();
  await owner.press(REMOVE);
  await owner.sees('N’oubliez pas de sélectionner votre locataire');
  await owner.tap(owner.button(/^Locataire sélectionné/).locator('..'));
  await owner.press('Camille Durand');
  await owner.press(REMOVE);
  await owner.sees('Votre annonce est retirée\u00a0!');
  await owner.page.keyboard.press('Escape');
  await owner.standsOn('MY_CLASSIFIEDS');

  const mail = (await sandbox.mails()).findLast(({ to }) => to === memberOf('member').email);
  await tenant.follow(mail!.link!);
  await tenant.sees('Votre tout nouveau logement vous attend, préparez les cartons\u00a0!');
  await tenant.sees('Votre propriétaire');
  await tenant.press('Confirmer et régler les frais de service');
  await webPageOf(tenant).press('Refuser le paiement');
  await webPageOf(tenant).sees('Paiement refusé');
  await webPageOf(tenant).press('Payer');
  await tenant.ad.recorded('ltr - tenant paiement success page view', { ad_id: uuid, tenant_fee_amount: 23000 });
  await tenant.press('Accéder à la messagerie');
  await tenant.standsOn('CONVERSATION_SCREEN');
  await tenant.sees('Puis-je visiter samedi matin ?');
});

test('an owner pauses a rental from his ads, then lets another to a member and pays its fee himself', async () => {
  const room = rentalOf('shared');
  const owner = await signedIn('host');
  await owner.ad.flag('REMOVE_AD', true);
  await owner.dispatch(navigateToMyClassifiedsAction());
  await owner.page.getByText(/^Vos annonces \(\d+\)$/).waitFor();
  await scrollTo(owner, `own_${room.slug}`, 250);
  await buttonOf(owner, 'Options de l’annonce', `own_${room.slug}`).click();
  await owner.press('Mettre l’annonce hors ligne');

  await owner.choose('Raison du retrait', 'J’ai loué mon bien hors de Quorvel');
  await owner.choose('Service que vous avez utilisé', 'Agence immobilière');
  await owner.field('Nom de l’agence').fill('Agence du Beffroi');
  await sandbox.fault({ path: `${room.uuid}/status`, status: 409, times: 1 });
  await owner.press(REMOVE);
  await owner.dismiss('lors de la mise à jour de votre annonce');
  expect(await owner.field('Nom de l’agence').inputValue()).toBe('Agence du Beffroi');

  await owner.choose('Raison du retrait', 'Je mets mon annonce en pause');
  await owner.tap(owner.page.getByRole('group').getByRole('button').last());
  await owner.press('Mettre votre annonce en pause');
  await owner.page.getByText(/^Au terme des 11 jours/).waitFor();
  expect((await sandbox.requests(`${room.uuid}/status`)).map(({ body }) => body)).toEqual([
    { reason: 'rented_external', service: 'agency', comment: 'Agence du Beffroi', deletionType: 'archive' },
    { reason: 'paused', durationInDays: 11, comment: '', deletionType: 'archive' },
  ]);
  await owner.press('Retour à mes annonces');
  await owner.standsOn('MY_CLASSIFIEDS');
  await eventually(async () => {
    const { items } = (await owner.state('userProfile'))[memberOf('host').vanity].classifieds;
    expect(items).toContainEqual(expect.objectContaining({ slug: room.slug, publicationStatus: 'unpublished' }));
  });

  await owner.follow(`${unpublishLink(rentalOf('paidByLandlord').uuid)}?reason=rented_internal`);
  await owner.sees(rentalOf('paidByLandlord').title);
  await owner.standsOn('UNPUBLISH_RENTAL_CLASSIFIED');
  await owner.tap(owner.button(/^Locataire sélectionné/).locator('..'));
  await owner.press(/^Julie/);
  await owner.press(REMOVE);
  // He leaves the payment: the ad is offline already, and only the fee is left to settle.
  await webPageOf(owner).sees('Frais de service');
  await owner.press('Retour');
  await owner.sees('Il vous reste à régler les frais de service de cette location.');
  await owner.press('Régler les frais de service');
  await webPageOf(owner).press('Payer');
  await owner.sees('Échangez avec votre nouveau locataire');
  await owner.press('Retour à l’accueil');
  await owner.standsOn('HOME_CLASSIFIEDS_LIST');
});
