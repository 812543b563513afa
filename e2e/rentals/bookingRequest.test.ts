import { navigateToRLXClassifiedDetail } from '@/navigation/destinations/classifiedDetail';
import { seededBookingUuid } from '@sandbox/bookings/bookings.seed';
import { inDays } from '@sandbox/calendars/calendars';
import { memberUuid } from '@sandbox/members/members';
import { HOUSE } from '@sandbox/reviews/stays';
import { keysOfAd } from '@test/keysOfAd';
import { adScreen } from '../classified-detail/adScreen';
import { eventually } from '../harness/eventually';
import type { AppOptions } from '../harness/openApp';
import { webPageOf } from '../harness/webPageOf';
import { withApp } from '../harness/withApp';
import { calendarOf } from './calendarPage';

const { open, sandbox } = withApp();

const HOME = 'HOME_CLASSIFIEDS_LIST';
const CONTINUE = 'Finaliser la réservation';

async function signIn(options?: AppOptions) {
  const app = await open(options);
  await app.signIn('member');
  await app.standsOn(HOME);
  const ad = adScreen(app, sandbox);
  const step = app.page.getByTestId('booking-information');
  const held = async () => (await app.state('BookingCreation')).booking;

  async function askForHouse() {
    await app.dispatch(navigateToRLXClassifiedDetail(keysOfAd(HOUSE)));
    await ad.press('Vérifier la disponibilité');
    await calendarOf(app).choose(2, 6);
    await ad.press('Réserver 4 nuits');
    await app.sees('Votre réservation');
  }
  return { app, page: app.page, ad, step, held, askForHouse };
}

async function asHost(path: string, body?: object) {
  const headers = { 'x-session-token': await sandbox.signIn('host'), 'content-type': 'application/json' };
  const request = { headers, ...(body && { method: 'POST', body: JSON.stringify(body) }) };
  return (await fetch(`${sandbox.origin}/api/v2/${path}`, request)).json();
}

test('a guest on the far side of the world asks for the house, changes her dates, pays, and finds her trip', async () => {
  // Her days are tapped, sent and read back as days: no clock may move them.
  const { app, page, ad, step, held, askForHouse } = await signIn({ timeZone: 'Pacific/Auckland' });
  const web = webPageOf(app);
  const message = step.getByRole('textbox');
  await askForHouse();

  await message.fill('Bonjour. '.repeat(120));
  await ad.press(CONTINUE);
  await step.getByText('Votre message ne doit pas dépasser 1000 caractères.').waitFor();
  await message.fill('Nous serons deux.');

  for (const explained of ['Frais de service', 'Précisions']) {
    await step.getByText(explained, { exact: true }).or(step.getByLabel(explained)).click();
    await page.getByRole('dialog').waitFor();
    await page.keyboard.press('Escape');
    await page.getByRole('dialog').waitFor({ state: 'hidden' });
  }

  await step.getByRole('link', { name: 'Modifier' }).click();
  await calendarOf(app).choose(1, 5);
  // Refused, her days are there again, under the reason, though the sheet has gone meanwhile.
  await sandbox.fault({ path: '/bookings', method: 'POST', status: 500, delay: 1000, times: 1 });
  await page.getByRole('dialog').getByRole('button', { name: 'Valider' }).click();
  await app.dismissesToast();
  await page.getByRole('dialog').getByRole('button', { name: 'Valider' }).click();
  await eventually(async () => expect((await held()).startedAt).toBe(inDays(1)));

  await ad.press(CONTINUE);
  await web.press('Payer avec une carte refusée');
  await web.sees('Votre carte a été refusée.');
  await ad.press('Retour');
  await page.getByTestId('web-view').waitFor({ state: 'detached' });
  expect(await message.inputValue()).toBe('Nous serons deux.');

  await ad.press(CONTINUE);
  await web.press('Payer');
  await app.sees('Votre demande de réservation est envoyée\u00a0!');
  const { uuid } = await held();
  await ad.recorded('vacation booking - booking sent viewed', { booking_id: uuid, message_to_the_host: true });
  await ad.press('Vos voyages');
  await app.standsOn('TRIP_LIST_SENT');
  expect(await asHost(`bookings/${uuid}`)).toMatchObject({
    status: 'sent',
    startedAt: inDays(1),
    endedAt: inDays(4),
    tenantMessage: 'Nous serons deux.',
  });
});

test('a guest follows two links, then loses her dates to another guest', async () => {
  const { app, page, ad, step, held, askForHouse } = await signIn();
  const follow = (uuid: string) =>
    page.evaluate(
      `void dispatchEvent(new CustomEvent('url', { detail: '${sandbox.origin}/fr/ui/booking/${uuid}/informations' }))`,
    );

  await follow('unknown');
  await app.sees('Cette réservation est introuvable');
  await follow(seededBookingUuid('invitation'));
  await step.getByText('Villa de bois entre bassin et océan').waitFor();
  expect(await step.getByRole('link', { name: 'Modifier' }).count()).toBe(0);
  await ad.back(HOME);

  await askForHouse();
  await asHost('booking_invite', {
    classifiedId: keysOfAd(HOUSE).uuid,
    start: inDays(4),
    end: inDays(7),
    tenantId: memberUuid('english'),
  });
  await ad.press(CONTINUE);
  await ad.sheet('La demande de réservation a échoué').getByRole('button', { name: 'Retour à l’annonce' }).click();
  await app.standsOn('RLX_CLASSIFIED_DETAIL');
  expect(await held()).toBeUndefined();
  await eventually(async () => expect(await (await calendarOf(app).day(5)).isDisabled()).toBe(true));
});
