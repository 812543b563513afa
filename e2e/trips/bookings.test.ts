import type { AccountName } from '@sandbox/accounts';
import { seededBookingUuid, type BookingName } from '@sandbox/bookings/bookings.seed';
import { eventually } from '../harness/eventually';
import { webPageOf } from '../harness/webPageOf';
import { withApp } from '../harness/withApp';

const { sandbox, open } = withApp();

/** Starts the application by a link to one of the site's booking pages. */
async function arrive(account: AccountName, path: string) {
  const app = await open({ pixelRatio: 1 });
  const { page } = app;
  const linkTo = (to: string) => `${sandbox.origin}/fr/ui/booking/${to}`;
  await app.storeSession(account);
  await app.start({ link: linkTo(path) });

  const button = (name: string | RegExp) => page.getByRole('button', { name, exact: true }).last();
  const card = (name: BookingName) => page.getByTestId(`booking_${seededBookingUuid(name)}`);
  return {
    app,
    page,
    button,
    card,
    follow: (to: string) =>
      page.evaluate(`void dispatchEvent(new CustomEvent('url', { detail: ${JSON.stringify(linkTo(to))} }))`),
    async inSheet(name: string) {
      await page.getByRole('dialog').getByRole('button', { name, exact: true }).click();
    },
    sheetCloses: () => page.getByRole('dialog').waitFor({ state: 'hidden' }),
    showTab: (name: string) => page.getByRole('tab', { name, exact: true }).click(),
    back: () => app.dispatch({ type: 'Navigation/BACK' }),
    isAtTop: () =>
      eventually(async () => expect(await page.getByTestId('booking-page').evaluate((one) => one.scrollTop)).toBe(0)),
    lastOpened: () => page.evaluate<string>('qvlPhone.opened?.at(-1).url'),
    dismissError: async (text: string) => {
      await app.sees(text);
      const [{ uuid }] = (await app.state('Toast')).messages.slice(-1);
      await app.dispatch({ type: 'Toast/removeMessage', payload: { uuid } });
    },
  };
}

const refuseOnce = (path: string) =>
  sandbox.fault({ path, status: 409, body: { title: 'Réessayez plus tard.' }, times: 1 });

test('a host opens his account to approve a request, declines another and mends his price', async () => {
  await sandbox.control('payout-account', { account: 'host', stage: 'none' });
  const { app, page, button, card, inSheet, sheetCloses, showTab, back, isAtTop, dismissError } = await arrive(
    'host',
    'your-bookings',
  );
  await app.standsOn('BOOKING_LIST_SENT');
  await app.sees('Mettez votre calendrier à jour');
  await card('sentByNeighbour').click();

  await (await app.sees('Besoin d’aide\u00a0?')).scrollIntoViewIfNeeded();
  await button('Accepter la demande').click();
  await app.settles();
  await page.getByRole('checkbox').click({ position: { x: 10, y: 20 } });
  await inSheet('Accepter la demande');
  await app.sees('Réservation acceptée\u00a0! 🎉');
  await app.sees('Contacter Yasmine');
  await isAtTop();
  await button('Refuser').waitFor({ state: 'hidden' });

  await back();
  await card('sentByNeighbour').waitFor({ state: 'detached' });
  await card('sent').click();
  await (await app.sees('Besoin d’aide\u00a0?')).scrollIntoViewIfNeeded();
  await refuseOnce('/approve');
  await button('Accepter la demande').click();
  await dismissError('Réessayez plus tard.');

  await button('Refuser').click();
  await inSheet('Refuser la réservation');
  await page.getByRole('radio', { name: /^Le tarif affiché/ }).click();
  await inSheet('Refuser la réservation');
  await app.standsOn('RLX_CHANGE_CALENDAR_DEFAULT_SCREEN');
  const price = page.getByRole('textbox', { name: 'Prix à la nuit par défaut' });
  await eventually(async () => expect(await price.inputValue()).toBe('240'));
  await price.fill('260');
  await button('Appliquer').click();
  await app.sees('Le tarif affiché sur votre annonce n’était pas à jour.');
  await sheetCloses();
  await isAtTop();
  await eventually(async () =>
    expect((await sandbox.requests('/calendar')).filter(({ method }) => method === 'PATCH')).toMatchObject([
      { body: { defaultPriceNight100: 26_000, defaultMinNights: 3 } },
    ]),
  );

  await back();
  await showTab('À venir');
  await card('sentByNeighbour').waitFor();
});

test('a guest calls her host, reads her receipt, then cancels her stay and a request', async () => {
  const { app, page, button, card, inSheet, sheetCloses, showTab, back, isAtTop, lastOpened, dismissError } =
    await arrive('member', 'your-trips');
  await app.standsOn('TRIP_LIST_IN_PROGRESS');
  await showTab('À venir');
  await card('approvedUpcoming').click();

  await button('Contacter Antoine').click();
  await inSheet('Appeler');
  await eventually(async () => expect(await lastOpened()).toMatch(/^tel:\+33\d{9}$/));
  await page.keyboard.press('Escape');
  await sheetCloses();
  await (await app.sees('Afficher le reçu')).click();
  await eventually(async () => expect(await lastOpened()).toContain('/receipts/'));
  expect(await (await page.request.get(await lastOpened())).text()).toMatch(/Camille Durand[^]*Total réglé/);

  await button(/^Annuler/).click();
  await page.getByText(/les frais de service ne seront pas remboursés/).waitFor();
  await refuseOnce('/cancel');
  await inSheet('Annuler la réservation');
  await dismissError('Réessayez plus tard.');
  await inSheet('Annuler la réservation');
  await sheetCloses();
  await isAtTop();
  await back();
  await card('approvedUpcoming').waitFor({ state: 'detached' });

  await showTab('En attente');
  await card('sent').click();
  await button(/^Annuler/).click();
  await page.getByRole('dialog').waitFor();
  expect(await page.getByText(/ne seront pas remboursés/).count()).toBe(0);
  await inSheet('Annuler la réservation');
  await sheetCloses();
  await back();

  // One that has ended since it was opened can't be cancelled: its new status is shown instead.
  await card('sentEarlier').click();
  await button(/^Annuler/).waitFor();
  await sandbox.control(`bookings/${seededBookingUuid('sentEarlier')}/expire`, {});
  await button(/^Annuler/).click();
  await button(/^Annuler/).waitFor({ state: 'hidden' });
  await isAtTop();
  await back();

  await showTab('Brouillons');
  await card('draft').click();
  await app.standsOn('BOOKING_CREATION_FLOW');
});

test('links lead a guest to a payment and from there to her trips, but not to another’s booking', async () => {
  const { app, button, card, showTab, follow, back } = await arrive(
    'member',
    `${seededBookingUuid('invitation')}/payment`,
  );
  await app.standsOn('BOOKING_INVITATION_WEBVIEW_SCREEN');
  const web = webPageOf(app);
  const nbWholeLists = async () =>
    (await sandbox.requests('/v2/bookings')).filter(
      ({ path, query }) => path.endsWith('bookings') && !/Uuid/.test(JSON.stringify(query)),
    ).length;

  await web.press('Payer');
  await eventually(async () => expect(await nbWholeLists()).toBeGreaterThan(0));
  await web.press('Voir mes voyages');
  await app.standsOn('TRIP_LIST_IN_PROGRESS');
  await showTab('En attente');
  await card('invitation').waitFor();

  await follow(`${seededBookingUuid('sentByNeighbour')}/trip`);
  await app.sees('Le chargement a échoué');
  await button('Retour').click();
  await app.standsOn('TRIP_LIST_SENT');
  await back();
  await app.standsOn('HOME_CLASSIFIEDS_LIST');
});
