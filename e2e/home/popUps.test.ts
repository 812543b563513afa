import type { AccountName } from '@sandbox/accounts';
import { eventually } from '../harness/eventually';
import { withApp } from '../harness/withApp';
import { homeOf } from './homePage';

const { open, sandbox } = withApp();

async function land(account: AccountName) {
  const app = await open({ pixelRatio: 1, hasHomePopUps: true });
  await app.signIn(account);
  const hasSaved = (text: string) => eventually(async () => expect((await app.stored())['QVL/AppState']).toMatch(text));
  return { app, hasSaved, ...homeOf(app) };
}

test('a host is offered a summer discount once, and the next day reminded of his requests', async () => {
  await sandbox.control('booking-reminders', { summerDiscount: true });
  const { app, button, params, hasSaved } = await land('host');

  await app.page.getByRole('radio', { name: '20', checked: true }).waitFor();
  await app.page.getByRole('radio', { name: '30' }).click();
  await button('Appliquer depuis le calendrier').click();
  await app.standsOn('EDIT_CLASSIFIED_CALENDAR_WEBVIEW');
  expect(await params()).toMatchObject({
    discountAmount: 30,
    selectionMode: 'edition',
    selectedPeriod: { start: expect.stringMatching(/-07-01$/), end: expect.stringMatching(/-08-31$/) },
  });

  await hasSaved('"discountModal2024SummerViewed":true');
  await app.start();
  await app.sees('Nouvelles demandes de réservation\u00a0!');
  await button('Répondre').click();
  await app.standsOn('BOOKING_LIST_SENT');
});

test('a guest is led to her invitations, although the discount’s service fails', async () => {
  await sandbox.control('booking-reminders', { seededInvitations: true });
  await sandbox.fault({ path: 'discount_promotion_entry_points', status: 500 });
  const { app, button } = await land('member');

  await button('Voir les invitations').click();
  await app.standsOn('TRIP_LIST_INVITE');
});
