import { ClassifiedCalendarDaysSlice } from '@/domain/classified/store/details/ClassifiedCalendarDaysSlice';
import { ClassifiedFiltersSlice } from '@/domain/search/store/ClassifiedFiltersSlice';
import { FeatureFlagSlice } from '@/flags/FeatureFlagSlice';
import { NewFeaturesEnum } from '@/flags/NewFeaturesEnum';
import { NavigationActions } from '@/navigation/actions';
import { navigateToRLXClassifiedDetail } from '@/navigation/destinations/classifiedDetail';
import type { AccountName } from '@sandbox/accounts';
import { inDays } from '@sandbox/calendars/calendars';
import { memberUuid } from '@sandbox/members/members';
import { CHALET, HOUSE } from '@sandbox/reviews/stays';
import { keysOfAd } from '@test/keysOfAd';
import { eventually } from '../harness/eventually';
import { withApp, type App } from '../harness/withApp';
import { calendarOf } from './calendarPage';

const { open, openGallery, sandbox } = withApp();

const SHEET = 'Sélectionnez les dates';
const QUESTION = 'RLX_CONTACT_MEMBER_FUNNEL__INTRODUCTION';

const buttonOf = ({ page }: App, name: string) =>
  page.getByRole('button', { name, exact: true }).filter({ visible: true }).last();
const showsTotal = ({ page }: App, total: RegExp) =>
  eventually(async () => expect(await page.getByTestId('stay-total').last().textContent()).toMatch(total));
const posted = async (path: string) =>
  (await sandbox.requests(path)).filter(({ method }) => method === 'POST').map(({ body }) => body);
const search = (app: App, start: number, end: number) =>
  app.dispatch(
    ClassifiedFiltersSlice.actions.updateSearchActiveFilters({
      vacations_rentals_dates: { startDate: inDays(start), endDate: inDays(end) },
    }),
  );

async function openRental(slug: string, account: AccountName = 'member', options?: Parameters<typeof open>[0]) {
  const app = await open(options);
  await app.signIn(account);
  await app.standsOn('HOME_CLASSIFIEDS_LIST');
  await app.dispatch(navigateToRLXClassifiedDetail(keysOfAd(slug)));
  await app.standsOn('RLX_CLASSIFIED_DETAIL');
  return app;
}

test('a guest checks the availability above the footer, changes her mind, and books', async () => {
  const app = await openRental(HOUSE);
  const { page } = app;
  const calendar = calendarOf(app);
  const check = buttonOf(app, 'Vérifier la disponibilité');
  await app.sees('Disponibilités confirmées il y a 3 jours');
  await check.click();
  await eventually(async () => expect(JSON.stringify(await sandbox.events())).toMatch(/calendar viewed.*main_cta/));
  // Another guest arrives on the first of these days.
  await calendar.press(17);
  await app.sees('Départ uniquement');
  await page.keyboard.press('Escape');
  expect(await (await calendar.day(18)).isDisabled()).toBe(true);

  // An arrival alone is kept while the sheet is away.
  await calendar.choose(28);
  await page.keyboard.press('Escape');
  await check.click();
  await calendar.press(29);
  await app.sees('3 nuits minimum');
  await page.keyboard.press('Escape');
  await calendar.choose(32);
  await showsTotal(app, /984,48\s€840,48\s€$/);
  await buttonOf(app, 'Effacer').click();
  await page.getByTestId('stay-total').waitFor({ state: 'hidden' });

  // The thirteenth month ends above the footer.
  const today = new Date();
  const lastDay = new Date(today.getFullYear() + 1, today.getMonth() + 1, 0, today.getHours(), today.getMinutes());
  const last = await calendar.day(Math.round((+lastDay - +today) / 86_400_000));
  const [cell, footer] = [await last.boundingBox(), await buttonOf(app, 'Effacer').boundingBox()];
  expect(cell!.y + cell!.height).toBeLessThan(footer!.y);

  // The host has closed the night of the tenth day, and the four after it.
  await calendar.choose(6, 10);
  await showsTotal(app, /séjour988,80\s€$/);
  await sandbox.fault({ method: 'POST', path: 'v2/bookings', delay: 1500, times: 1 });
  await buttonOf(app, 'Réserver 4 nuits').dblclick();
  await app.standsOn('BOOKING_CREATION_FLOW');
  expect(await posted('v2/bookings')).toMatchObject([{ startedAt: inDays(6), endedAt: inDays(9) }]);

  // Meanwhile another calendar has had the ad's price.
  await app.dispatch(ClassifiedCalendarDaysSlice.actions.classifiedCalendarDaysPriceReset(keysOfAd(HOUSE)));
  await app.dispatch(NavigationActions.back());
  await app.sees(SHEET);
  await showsTotal(app, /988,80/);
});

test.each([
  [375, 667],
  [390, 844],
])('at %i × %i, the footer that an arrival unfolds does not hide it', async (width, height) => {
  const app = await openRental(HOUSE, 'member', { size: { width, height } });
  const calendar = calendarOf(app);
  await buttonOf(app, 'Vérifier la disponibilité').click();
  const arrival = await calendar.day(28);
  await app.settles();
  await arrival.evaluate((cell) => cell.scrollIntoView({ block: 'end' }));
  const [list, before] = [await calendar.months.boundingBox(), await arrival.boundingBox()];
  expect(before!.y + before!.height).toBeCloseTo(list!.y + list!.height, 0);

  await arrival.click();
  await app.page.getByTestId('stay-total').waitFor();
  await eventually(async () => {
    const [shorterList, cell] = [await calendar.months.boundingBox(), await arrival.boundingBox()];
    expect(shorterList!.height).toBeLessThan(list!.height);
    expect(cell!.y).toBeGreaterThanOrEqual(shorterList!.y - 1);
    expect(cell!.y + cell!.height).toBeLessThanOrEqual(shorterList!.y + shorterList!.height);
  });
});

test('the booking sheet takes the searched dates, tells what is refused, and closes on a draft', async () => {
  const app = await openRental(HOUSE);
  const calendar = calendarOf(app);
  const sheet = app.page.getByRole('dialog', { name: SHEET });
  const press = (name: string) => sheet.getByRole('button', { name, exact: true }).click();
  await app.dispatch(
    FeatureFlagSlice.actions.setLocalFeatureFlag({ featureId: NewFeaturesEnum.RLX__BOOKING_DISCOUNT, value: false }),
  );
  const scrollsByItself = () =>
    eventually(async () => expect(await calendar.months.evaluate((list) => list.scrollTop)).toBeGreaterThan(0));
  await app.sees('Disponibilités confirmées il y a 3 jours');
  await buttonOf(app, 'Poser une question').click();
  // Dates searched before that screen is drawn would be booked without the sheet.
  await buttonOf(app, 'Réserver').waitFor();
  await search(app, 45, 48);
  await buttonOf(app, 'Réserver').click();

  // These days lie in a later month, and ask for five nights.
  await scrollsByItself();
  await press('Réserver');
  await app.sees('Les dates choisies ne sont pas valides.');
  expect(await posted('v2/bookings')).toEqual([]);
  await press('Effacer');
  await showsTotal(app, /séjour-$/);

  await calendar.choose(28, 32);
  await showsTotal(app, /séjour840,48\s€$/);
  const refusal = { detail: 'Ces dates ne sont plus disponibles.' };
  await sandbox.fault({ method: 'POST', path: 'v2/bookings', status: 422, body: refusal, times: 1 });
  await press('Réserver 4 nuits');
  await app.sees(refusal.detail);
  await press('Réserver 4 nuits');
  await app.standsOn('BOOKING_CREATION_FLOW');
  expect((await posted('v2/bookings')).at(-1)).toMatchObject({ startedAt: inDays(28), endedAt: inDays(31) });

  await app.dispatch(NavigationActions.back());
  await app.standsOn(QUESTION);
  await buttonOf(app, 'Réserver').click();
  await sheet.getByText('Réserver', { exact: true }).waitFor();
  await scrollsByItself();
});

test('once its days have loaded, a chalet that is let by the week leads to its host', async () => {
  await sandbox.fault({ path: 'calendar_periods', status: 503, times: 2 });
  const app = await openRental(CHALET, 'english', { locale: 'en-GB' });
  const calendar = calendarOf(app);
  await app.dismissesToast();
  await buttonOf(app, 'Ask a question').click();
  await app.standsOn(QUESTION);
  await buttonOf(app, 'Book').click();
  await app.sees('The availability could not be loaded.');
  await app.dismissesToast();
  const saturday = 13 - new Date().getDay();
  expect(await (await calendar.day(saturday)).isDisabled()).toBe(true);
  await (await app.sees('Try again')).click();
  await calendar.months.getByText('€380').first().waitFor();

  await calendar.press(saturday + 1);
  await app.sees('Departure only');
  await app.page.keyboard.press('Escape');
  await calendar.choose(saturday);
  await calendar.press(saturday + 1);
  await app.sees('Arrival only');
  await app.page.keyboard.press('Escape');
  await calendar.choose(saturday + 7);
  const sheet = app.page.getByRole('dialog', { name: 'Select the dates' });
  await sheet.getByRole('button', { name: 'Contact the host' }).click();
  await app.standsOn('CONVERSATION_SCREEN');
  await eventually(async () => expect(JSON.stringify(await posted('conversation'))).toContain(memberUuid('host')));
  expect(await posted('v2/bookings')).toEqual([]);
});

// In a conversation, the button that opens the sheet is gone after the first invitation.
test('a host invites a member, and keeps his dates when a second invitation is refused', async () => {
  const app = await openGallery('rentalCalendars', { account: 'host' });
  const calendar = calendarOf(app);
  const sheet = app.page.getByRole('dialog', { name: 'Inviter Camille Durand à réserver' });
  const [invite, send] = [buttonOf(app, 'Invitation (as the host)'), buttonOf(app, 'Envoyer l’invitation')];
  await invite.click();
  await calendar.choose(2);
  expect(await send.isDisabled()).toBe(true);
  await calendar.choose(5);
  await send.click();
  await app.sees('Invitation envoyée');
  await sheet.waitFor({ state: 'hidden' });
  expect(await posted('booking_invite')).toMatchObject([
    { start: inDays(2), end: inDays(4), tenantId: memberUuid('member') },
  ]);

  await invite.click();
  await eventually(async () => expect(await (await calendar.day(3)).isDisabled()).toBe(true));
  await calendar.choose(6, 9);
  await sandbox.fault({ path: 'booking_invite', status: 422, body: { detail: 'Invitation refusée.' } });
  await send.click();
  await app.sees('Invitation refusée.');
  expect(await sheet.getByRole('button', { pressed: true }).count()).toBe(4);

  // The sheet that only hands dates back starts from them the next time.
  await app.page.keyboard.press('Escape');
  await sheet.waitFor({ state: 'hidden' });
  await app.dismissesToast();
  await buttonOf(app, 'Change of dates').click();
  await calendar.choose(6, 9);
  await buttonOf(app, 'Valider').click();
  await calendar.months.waitFor({ state: 'hidden' });
  await buttonOf(app, 'Change of dates').click();
  await showsTotal(app, /741,60/);
});
