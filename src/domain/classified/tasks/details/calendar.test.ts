import { setTimeout as sleep } from 'node:timers/promises';
import { parseISO } from 'date-fns/parseISO';
import { FeatureFlagSlice } from '@/flags/FeatureFlagSlice';
import { NewFeaturesEnum } from '@/flags/NewFeaturesEnum';
import { inDays } from '@sandbox/calendars/calendars';
import { CABIN } from '@sandbox/calendars/calendars.seed';
import { CHALET, HOUSE } from '@sandbox/reviews/stays';
import { withSandbox } from '@sandbox/withSandbox';
import { keysOfAd } from '@test/keysOfAd';
import { signedInStore } from '@test/signedInStore';
import { ClassifiedDetailsSelectors, ClassifiedDetailsSlice } from '../../store/details/ClassifiedDetailsSlice';

const sandbox = withSandbox();
const { actions } = ClassifiedDetailsSlice;
const {
  ClassifiedCalendarDaysSelectors: calendar,
  ClassifiedPeriodsSelectors: periods,
  NewClassifiedDetailsSelectors: current,
} = ClassifiedDetailsSelectors;
const [house, chalet, cabin] = [HOUSE, CHALET, CABIN].map(keysOfAd);
const { uuid } = house;

// Late in the evening, when Greenwich is already in the next day.
const askDays = (ad: { uuid: string }, first: number, last: number) =>
  actions.classifiedCalendarDaysRequest({
    uuid: ad.uuid,
    interval: { start: parseISO(`${inDays(first)}T23:00`), end: parseISO(`${inDays(last)}T23:00`) },
  });
const askPrice = (arrival: number, departure: number) =>
  actions.classifiedCalendarDaysPriceRequest({ uuid, from: inDays(arrival), to: inDays(departure) });
const saveDefaults = (defaultMinimumNights: number, defaultPricePerNight: number) =>
  actions.updateCalendarDefaultsRequest({
    classifiedId: uuid,
    classifiedSlug: HOUSE,
    defaultMinimumNights,
    defaultPricePerNight,
  });

test('intervals load side by side and add up', async () => {
  const { store, until } = await signedInStore(sandbox);
  [askDays(cabin, 4, 6), askDays(cabin, 20, 20), askDays(chalet, 1, 7)].forEach((one) => store.dispatch(one));
  await until((state) => [cabin, chalet].every((ad) => !calendar.isFetching(state, ad.uuid)));

  const state = store.getState();
  expect(calendar.fetchingStatus(state, cabin.uuid)).toEqual({ [inDays(4)]: 'RESOLVED', [inDays(20)]: 'RESOLVED' });
  const day = { isArrivalAllowed: true, isDepartureAllowed: true, minNights: 2, isAvailable: true, priceNight: 110 };
  expect(calendar.calendarDays(state, cabin.uuid)).toEqual({
    [inDays(4)]: { ...day, date: inDays(4) },
    [inDays(5)]: { ...day, date: inDays(5), isArrivalAllowed: false },
    [inDays(6)]: { ...day, date: inDays(6), isAvailable: false },
    [inDays(20)]: { ...day, date: inDays(20), priceNight: 85.5 },
  });
  const arrivals = Object.values(calendar.calendarDays(state, chalet.uuid)!).filter((one) => one.isArrivalAllowed);
  expect(arrivals.map(({ date }) => parseISO(date).getDay())).toEqual([6]);
});

test.each([
  [{ status: 404, body: { title: 'Introuvable' } }, 'Introuvable'],
  [{ abort: true }, 'Problème de connexion Internet. Veuillez réessayer ultérieurement.'],
])('intervals that fail with %j are told once', async (fault, text) => {
  const { store, until, toasts } = await signedInStore(sandbox);
  await sandbox.fault({ path: '/calendar_periods', ...fault });
  [askDays(house, 0, 9), askDays(house, 10, 19)].forEach((one) => store.dispatch(one));
  await until((state) => !calendar.isFetching(state, uuid));
  expect(Object.values(calendar.fetchingStatus(store.getState(), uuid)!)).toEqual(['REJECTED', 'REJECTED']);
  expect(toasts()).toEqual([text]);
});

// Two nights at 240 € and two at 204 €, with 3 % of fees.
test.each([
  { showsDiscount: true, arrival: 22, total: 914.64, totalStrikethrough: 986.64, fees: 26.64 },
  { showsDiscount: false, arrival: 22, total: 914.64, totalStrikethrough: 0, fees: 26.64 },
  { showsDiscount: true, arrival: 2, total: 988.8, totalStrikethrough: 0, fees: 28.8 },
])('four nights are quoted: %j', async ({ showsDiscount: value, arrival, fees, ...summary }) => {
  const { store, run } = await signedInStore(sandbox);
  store.dispatch(
    FeatureFlagSlice.actions.setLocalFeatureFlag({ featureId: NewFeaturesEnum.RLX__BOOKING_DISCOUNT, value }),
  );
  const state = await run(askPrice(arrival, arrival + 4), actions.classifiedCalendarDaysPriceSuccess);
  expect([calendar.priceSummary(state, uuid), calendar.feesAmount(state, uuid)]).toEqual([summary, fees]);
});

test('once the dates are cleared neither the held price nor a late one shows', async () => {
  const { store, run } = await signedInStore(sandbox);
  await run(askPrice(2, 6), actions.classifiedCalendarDaysPriceSuccess);
  store.dispatch(askPrice(2, 8));
  store.dispatch(actions.classifiedCalendarDaysPriceReset({ uuid }));
  await run(askDays(house, 0, 1), actions.classifiedCalendarDaysSuccess);
  await sleep(100);
  expect(calendar.priceSummary(store.getState(), uuid)).toEqual({});
});

test('all the host’s rentals get their header', async () => {
  const { store, until, run } = await signedInStore(sandbox, 'host');
  const rentals = [house, chalet, cabin];
  store.dispatch(actions.multipleClassifiedPeriods(rentals));
  await until((state) => rentals.every(({ slug }) => periods.lastUpdatedDateBySlug(state, slug)));
  expect(rentals.map((ad) => periods.upToDateById(store.getState(), ad.uuid))).toEqual([true, false, true]);

  const state = await run(
    actions.classifiedCalendarDaysLastUpdatedRequest(chalet),
    actions.classifiedCalendarDaysLastUpdatedSuccess,
  );
  expect(calendar.calendarNotUpToDate(state, chalet.uuid)).toBe(true);
  expect(calendar.lastUpdated(state, chalet.uuid)).toBe(periods.lastUpdatedDateById(state, chalet.uuid));
});

test('the host saves new defaults, and a member reads them', async () => {
  const host = await signedInStore(sandbox, 'host');
  await host.run(saveDefaults(5, 199.9), actions.updateCalendarDefaultsSucceed);

  const member = await signedInStore(sandbox);
  await member.run(askDays(house, 1, 1), actions.classifiedCalendarDaysSuccess);
  const state = await member.run(actions.requestNewClassified(house), actions.newClassifiedSuccess);
  expect(current.item(state, HOUSE)).toMatchObject({ defaultMinimumNights: 5, defaultPrice: 199.9 });
  expect(calendar.calendarDays(state, uuid)?.[inDays(1)]).toMatchObject({ minNights: 5, priceNight: 199.9 });

  // Without the calendar, the ad's own values may be others.
  await sandbox.fault({ path: '/calendar', status: 503, times: 1 });
  const isCalendarMissing = async () =>
    !!current.isCalendarMissing(
      await member.run(actions.requestNewClassified(house), actions.newClassifiedSuccess),
      HOUSE,
    );
  expect([await isCalendarMissing(), await isCalendarMissing()]).toEqual([true, false]);
});

test.each([
  ['member', 3, false, /^Accès refusé\nCe calendrier/],
  ['host', 91, false, /de 1 à 90 nuits/],
  ['host', 3, true, /^Problème de connexion/],
] as const)(
  'defaults of the %s (%i nights, offline: %s) are refused in a toast',
  async (account, nights, abort, text) => {
    const { run, toasts } = await signedInStore(sandbox, account);
    if (abort) await sandbox.fault({ path: '/calendar', abort });
    const state = await run(saveDefaults(nights, 200), actions.updateCalendarDefaultsRejected);
    expect(state.ClassifiedDetails.byId?.[uuid].ClassifiedPeriods).toEqual({ statusType: 'REJECTED' });
    expect(toasts()).toEqual([expect.stringMatching(text)]);
  },
);
