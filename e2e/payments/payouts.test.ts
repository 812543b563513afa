import { seededBookingUuid, type BookingName } from '@sandbox/bookings/bookings.seed';
import { eventually } from '../harness/eventually';
import { webPageOf } from '../harness/webPageOf';
import { withApp } from '../harness/withApp';

const { open, sandbox } = withApp();

test('an identity that is on its way for one request leaves the next one alone', async () => {
  await sandbox.control('payout-account', { account: 'host', stage: 'none' });
  const app = await open();
  await app.storeSession('host');
  // What the account lacks comes after the press that hangs on it.
  await sandbox.fault({ path: '/v2/booking_accounts', method: 'GET', delay: 3000 });
  await app.start({ link: `${sandbox.origin}/fr/ui/booking/your-bookings` });
  const { page } = app;
  const sheet = page.getByRole('dialog').last();
  const press = (name: string) => page.getByRole('button', { name, exact: true }).last().click();
  async function accept(name: BookingName) {
    await page.getByTestId(`booking_${seededBookingUuid(name)}`).click();
    await app.sees('Besoin d’aide\u00a0?');
    await press('Accepter la demande');
    await sheet.waitFor();
    await app.settles();
  }

  await accept('sent');
  await sandbox.fault({ path: '/v2/booking_accounts', method: 'POST', delay: 4000 });
  await page.getByRole('checkbox').click({ position: { x: 10, y: 20 } });
  await press('Accepter la demande');
  await page.keyboard.press('Escape');
  await sheet.waitFor({ state: 'hidden' });
  await app.dispatch({ type: 'Navigation/BACK' });
  await accept('sentEarlier');
  await eventually(async () => expect((await app.state('StripeIbanAccount')).stripeAccountStatus).toMatch(/missing/));
  expect(await sandbox.requests('/approve')).toMatchObject([
    { path: expect.stringContaining(seededBookingUuid('sent')) },
  ]);
  expect([await sheet.isVisible(), (await app.state('Toast')).messages]).toEqual([true, []]);
});

test('a host gives his identity to accept a request, adds his IBAN, and reads his annual report', async () => {
  await sandbox.control('payout-account', { account: 'host', stage: 'none', withoutNames: true });
  const app = await open();
  await app.storeSession('host');
  await app.start({ link: `${sandbox.origin}/fr/ui/booking/your-bookings` });
  const { page } = app;
  const web = webPageOf(app);
  const sheet = page.getByRole('dialog').last();
  const field = (name: string) => page.getByRole('textbox', { name, exact: true });
  const press = (name: string) => page.getByRole('button', { name, exact: true }).last().click();
  async function closeSheet() {
    await page.keyboard.press('Escape');
    await sheet.waitFor({ state: 'hidden' });
  }

  await app.sees('Renseignez votre IBAN');
  await page.getByTestId(`booking_${seededBookingUuid('sent')}`).click();
  await app.sees('Besoin d’aide\u00a0?');
  await press('Accepter la demande');
  await app.settles();
  await field('Prénom').fill('Antoine');
  await field('Prénom').press('Enter');
  await field('Nom').and(page.locator(':focus')).fill('Girard');
  await field('Code postal').fill('99999');
  await page.getByRole('checkbox').click({ position: { x: 10, y: 20 } });
  await press('Accepter la demande');
  await app.sees('Une erreur est survenue\u00a0: Ce code postal n’existe pas.');
  await closeSheet();
  await press('Accepter la demande');
  await app.settles();
  expect(await field('Nom').inputValue()).toBe('Girard');
  await page.getByRole('button', { name: /^Pays/ }).click();
  await app.sees('Portugal');
  expect(await page.getByText('Suisse').count()).toBe(0);
  await page.getByText('Belgique').click();
  await press('Accepter la demande');
  await app.sees('Votre code postal est incorrect');
  await field('Code postal').fill('1000');
  await press('Accepter la demande');
  await sheet.waitFor({ state: 'hidden' });
  await app.sees('Contacter Camille');
  expect(await sandbox.requests('/approve')).toHaveLength(1);

  await app.dispatch({ type: 'Navigation/BACK' });
  await page.getByTestId('booking-page').waitFor({ state: 'detached' });
  await press('Renseignez votre IBAN');
  await press('Ajoutez votre IBAN');
  await web.sees('Sans session');
  await press('Retour');
  await app.sees('Pourquoi nous avons choisi Stripe\u00a0?');
  await press('Ajoutez votre IBAN');
  await web.press('Envoyer mes justificatifs');
  await app.sees('En attente de vérification');
  await press('Voir vos réservations');
  await sheet.waitFor({ state: 'hidden' });

  // The provider wants one more thing.
  await sandbox.control('payout-account', { account: 'host', stage: 'missingIban' });
  await app.start({ link: `${sandbox.origin}/fr/ui/booking/your-bookings` });
  await page.getByText(/vous attendent$/).waitFor();
  await press('Renseignez votre IBAN');
  await press('Ajoutez votre IBAN');
  await web.press('Terminer');
  await page.getByText(/vous attendent$/).waitFor({ state: 'detached' });
  await page.getByTestId('web-view').waitFor({ state: 'detached' });
  await sheet.waitFor({ state: 'hidden' });

  await sandbox.fault({ path: '/v2/annual-incomes', status: 500, times: 1 });
  await press('Paramètres de versement');
  await press('Réessayer');
  await page
    .getByRole('button', { name: /^Rapport annuel/ })
    .first()
    .click();
  const report = await (await page.waitForFunction('qvlPhone.opened.at(-1)?.url')).jsonValue();
  expect((await fetch(String(report))).headers.get('content-type')).toBe('application/pdf');
  await page.getByRole('link', { name: 'Modifier' }).click();
  await app.sees('Location de vacances - Modification du compte Stripe');
  expect(await page.getByRole('textbox').last().inputValue()).toMatch(/compte Stripe[^]*\nAntoine Girard$/);
});
