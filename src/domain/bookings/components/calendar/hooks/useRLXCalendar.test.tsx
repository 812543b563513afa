/*
 * Runs the calendar hook on a signed-in store against the sandbox, then checks what it returns and
 * which actions it caused. `open` mounts the hook for a rental and hands back helpers. Changes go
 * through `does`, which waits for the answers, so the expectations don't meet a request halfway.
 * Stays are written in days from today: `stay(2, 6)` arrives in two days and leaves four nights
 * later.
 */
import { act, renderHook, waitFor } from '@testing-library/react-native';
import { addYears } from 'date-fns/addYears';
import { parseISO } from 'date-fns/parseISO';
import { startOfMonth } from 'date-fns/startOfMonth';
import { AppState, type AppStateStatus } from 'react-native';
import { Provider } from 'react-redux';
import { calendarDate } from '@/core/stayDays';
import { ToastSlice } from '@/core/toast/ToastSlice';
import { ClassifiedDetailsSlice } from '@/domain/classified/store/details/ClassifiedDetailsSlice';
import { ClassifiedFiltersSlice } from '@/domain/search/store/ClassifiedFiltersSlice';
import { changeLanguage } from '@/i18n/changeLanguage';
import { inDays } from '@sandbox/calendars/calendars';
import { CABIN } from '@sandbox/calendars/calendars.seed';
import { CHALET, HOUSE } from '@sandbox/reviews/stays';
import { withSandbox } from '@sandbox/withSandbox';
import { keysOfAd } from '@test/keysOfAd';
import { signedInStore } from '@test/signedInStore';
import { useRLXCalendar, type RLXCalendarOptions } from './useRLXCalendar';

const sandbox = withSandbox();
const details = ClassifiedDetailsSlice.actions;

beforeEach(() => changeLanguage('fr'));

/**
 * `parseISO` reads a bare date as local midnight, so these compare equal to the dates that the
 * hook makes.
 */
const stay = (start: number, end: number) => ({ start: parseISO(inDays(start)), end: parseISO(inDays(end)) });

async function open(options: Partial<RLXCalendarOptions> = {}, slug = HOUSE) {
  const { store, actions } = await signedInStore(sandbox);
  const onConfirm = jest.fn();
  // What is passed to `rerender` replaces the earlier options entirely: `rerender({})` drops both
  // `skip` and `initialPeriod`.
  const { result, rerender } = renderHook(
    (given: typeof options) => useRLXCalendar({ classifiedId: keysOfAd(slug).uuid, onConfirm, ...given }),
    { initialProps: options, wrapper: ({ children }) => <Provider store={store}>{children}</Provider> },
  );
  const count = ({ type }: { type: string }) => actions.filter((action) => action.type === type).length;

  /** Until every request of the calendar has its answer. */
  const settled = () =>
    waitFor(() => {
      // The whole section is searched as text, which covers the status of the days, the price and
      // the last update alike. Before any request it may be missing, and then counts as settled.
      const section = store.getState().ClassifiedDetails.byId?.[keysOfAd(slug).uuid]?.ClassifiedCalendarDays;
      expect(JSON.stringify(section ?? {})).not.toContain('PENDING');
    });
  async function does(change: () => unknown) {
    // `void` drops whatever the change returns, so that `act` doesn't take a promise for something
    // to wait for.
    act(() => void change());
    await settled();
  }
  // Puts the dates into the store as a search would, and gives the period that the hook then
  // holds.
  async function search(start: number, end: number) {
    const dates = { startDate: stay(start, end).start.toISOString(), endDate: stay(start, end).end.toISOString() };
    await does(() =>
      store.dispatch(ClassifiedFiltersSlice.actions.updateSearchActiveFilters({ vacations_rentals_dates: dates })),
    );
    return result.current.selectedPeriod;
  }

  await settled();
  return { store, result, rerender, actions, count, onConfirm, does, search };
}

test('nothing is asked while skipped; then a year of days, the price, and the last update once', async () => {
  const initialPeriod = stay(2, 6);
  const { result, rerender, does, count } = await open({ skip: true, initialPeriod });
  expect(await sandbox.requests('/vacation/')).toEqual([]);

  await does(() => rerender({ initialPeriod }));
  const month = startOfMonth(new Date());
  const days = Object.keys(result.current.calendarDays);
  // The days start on the first of this month and end on the same date a year later, that one
  // included.
  expect([days[0], days.at(-1)]).toEqual([month, addYears(month, 1)].map(calendarDate));
  expect(result.current.priceSummary?.total).toBe(988.8);

  // Skipping and resuming asks for the days a second time. The last update is already resolved and
  // isn't asked for again, hence 2 and 1.
  await does(() => rerender({ skip: true }));
  await does(() => rerender({}));
  const requests = [details.classifiedCalendarDaysRequest, details.classifiedCalendarDaysLastUpdatedRequest];
  expect(requests.map(count)).toEqual([2, 1]);
});

test('after an absence the days and the price are asked for again', async () => {
  const { does, count } = await open({ initialPeriod: stay(2, 6) });
  // The listener that was registered last, called by hand as the system would on leaving and
  // returning.
  const tell = jest.mocked(AppState.addEventListener).mock.lastCall![1] as (state: AppStateStatus) => void;
  await does(() => {
    tell('background');
    // `Date.now()` in the argument is read before the value is queued, so it doesn't use it up.
    // The next reading is then an hour later.
    jest.spyOn(Date, 'now').mockReturnValueOnce(Date.now() + 3600_000);
    tell('active');
  });
  const requests = [details.classifiedCalendarDaysRequest, details.classifiedCalendarDaysPriceRequest];
  expect(requests.map(count)).toEqual([2, 2]);
});

// A recent confirmation, none to show, and a calendar that is out of date: the last shows the flag
// instead of a time.
test.each([
  [HOUSE, 'il y a 3 jours', false],
  [CABIN, undefined, false],
  [CHALET, undefined, true],
])('%s was confirmed: %s', async (slug, lastUpdated, calendarNotUpToDate) => {
  expect((await open({}, slug)).result.current).toMatchObject({ lastUpdated, calendarNotUpToDate });
});

// The numbers are the confirmations and the error toasts. Three nights pass and two don't, while a
// start alone does neither. The period must survive a refusal, so that the member can correct it.
test.each([
  ['a stay that may be booked', stay(2, 5), 1, 0],
  ['too few nights', stay(2, 4), 0, 1],
  ['closed days', stay(8, 15), 0, 1],
  ['a start alone', { start: stay(2, 5).start }, 0, 0],
])('submitting %s', async (_, period, confirmations, toasts) => {
  const { result, does, onConfirm, count } = await open({ initialPeriod: period });
  await does(() => result.current.submit());
  expect([onConfirm.mock.calls.length, count(ToastSlice.actions.pushError)]).toEqual([confirmations, toasts]);
  expect(result.current.selectedPeriod).toEqual(period);
});

test('a submitted stay is chosen no more once its nights are taken, one that was only looked at stays', async () => {
  const { store, result, does } = await open();
  const uuid = keysOfAd(HOUSE).uuid;
  const days = result.current.calendarDays;
  // The third day lies inside the stay from 2 to 6, so that stay can no longer be had.
  const isTaken = { ...days[inDays(3)], isAvailable: false };
  // Writes days into the store as if an answer had just come.
  const tell = (calendarDays: typeof days) =>
    does(() => store.dispatch(details.classifiedCalendarDaysSuccess({ uuid, from: inDays(0), calendarDays })));

  await does(() => result.current.onChange(stay(2, 6)));
  await tell({ [isTaken.date]: isTaken });
  // Not submitted yet, so the choice is kept although one of its nights is gone.
  expect(result.current.selectedPeriod).toEqual(stay(2, 6));

  await tell(days);
  await does(() => result.current.submit());
  // The same days again must not clear a submitted stay: only the taken night does, in the next
  // step.
  await tell(days);
  expect(result.current.selectedPeriod).toEqual(stay(2, 6));
  await tell({ [isTaken.date]: isTaken });
  expect(result.current.selectedPeriod).toBeUndefined();
  expect(result.current.priceSummary?.total).toBeUndefined();
  // Once dropped, the stay doesn't come back when its nights are free again.
  await tell(days);
  expect(result.current.selectedPeriod).toBeUndefined();
});

test('the dates of the search are taken when the rental is free, and never again after past ones', async () => {
  const { search } = await open();
  expect(await search(2, 6)).toEqual(stay(2, 6));
  // Closed days only turn down this one search, and the next is taken again. An arrival in the
  // past, below, ends it for good: even 2 to 6, which worked before, gives nothing.
  expect(await search(8, 12)).toBeUndefined();
  expect(await search(3, 7)).toEqual(stay(3, 7));
  expect(await search(-1, 4)).toBeUndefined();
  expect(await search(2, 6)).toBeUndefined();
});

test('a given period wins over the search, and a choice outlives a search for the same days', async () => {
  const { result, does, search } = await open({ initialPeriod: stay(24, 28) });
  expect(await search(2, 6)).toEqual(stay(24, 28));
  await does(() => result.current.onChange(stay(3, 7)));
  // The search asks for 2 to 6 once more. Its days haven't changed, so it doesn't replace the
  // choice of 3 to 7.
  expect(await search(2, 6)).toEqual(stay(3, 7));
});

test('when a price fails, that of other dates is not shown in its place', async () => {
  const { result, does, search } = await open();
  await search(2, 6);
  await sandbox.fault({ path: 'compute_payment_summary', status: 503 });
  // The same dates as the search, so the price already held still belongs to them. The dates from
  // 2 to 8 have none of their own, and must not show 988.8.
  await does(() => result.current.onChange(stay(2, 6)));
  expect(result.current.priceSummary?.total).toBe(988.8);
  await search(2, 8);
  expect(result.current.priceSummary?.total).toBeUndefined();
});
