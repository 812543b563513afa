import { act, fireEvent, screen } from '@testing-library/react-native';
import PagerView from 'react-native-pager-view';
import { TripListStatusType } from '@/domain/bookings/model/booking/BookingStatus';
import { BookingCreationSlice } from '@/domain/bookings/store/BookingCreationSlice';
import { BookingSlice } from '@/domain/bookings/store/BookingSlice';
import { TripSlice } from '@/domain/bookings/store/TripSlice';
import { readStaysInFront } from '@/domain/bookings/tasks/readStaysInFront';
import { ClassifiedPeriodsSlice } from '@/domain/classified/store/details/ClassifiedPeriodsSlice';
import { UserClassifiedsSlice } from '@/domain/classified/store/lists/UserClassifiedsSlice';
import { StripeAccountSlice } from '@/domain/payments/store/StripeAccountSlice';
import { ClassifiedFiltersSlice } from '@/domain/search/store/ClassifiedFiltersSlice';
import { NavigationActions } from '@/navigation/actions';
import { navigateToBookingDetail, navigateToBookingList, navigateToTripList } from '@/navigation/destinations/bookings';
import { trackQvlEvent } from '@/tracking/trackQvlEvent';
import { PagedList } from '@/ui/list/PagedList';
import {
  bookingWith,
  GUEST,
  HOST,
  june,
  openTripsScreen,
  payoutAccount,
  press,
  readiness,
  route,
} from '@test/openTripsScreen';
import { linesOnScreen } from '@test/renderAdSection';

jest.mock('@/tracking/trackQvlEvent');
beforeEach(() => jest.useFakeTimers({ now: new Date(june(20)) }));

const { listBookingsRequest, listBookingsSuccess, listBookingsError } = BookingSlice.actions;
const { listTripsSuccess } = TripSlice.actions;
const ASKED = { filters: { landlordUuid: 'host' } };
const IN_PROGRESS = { ...ASKED, bookings: [bookingWith({ status: 'paidInProgress' })] };

test.each([
  ['BOOKING_LIST', 'UPCOMING', 2],
  ['TRIP_LIST', 'SENT', 2],
] as const)('%s starts its pager on the asked tab', async (name, initialStatus, page) => {
  const firstPages = new Map<PagerView, number | undefined>();
  const { render } = PagerView.prototype;
  const spy = jest.spyOn(PagerView.prototype, 'render').mockImplementation(function (this: PagerView) {
    if (!firstPages.has(this)) firstPages.set(this, this.props.initialPage);
    return render.call(this);
  });
  await openTripsScreen(name, { initialStatus }, HOST);
  spy.mockRestore();
  expect([...firstPages.values()].at(-1)).toBe(page);
});

describe('the host’s list', () => {
  test('shows the asked tab until the bookings come, then the most relevant one, once', async () => {
    const { dispatch, sent } = await openTripsScreen(
      'BOOKING_LIST',
      { initialStatus: 'UPCOMING', origin: 'mail' },
      HOST,
    );
    expect(route()?.name).toBe('BOOKING_LIST_UPCOMING');
    expect(sent(listBookingsRequest)).toEqual([ASKED]);
    expect(sent(StripeAccountSlice.actions.getStripeAccountRequest)).toHaveLength(1);
    expect(trackQvlEvent).toHaveBeenCalledWith('vacation booking - my bookings', { booking_origin: 'mail' });
    expect(linesOnScreen()).not.toContain('Pas encore de réservation');
    expect(linesOnScreen()).toEqual(expect.arrayContaining(['En attente', 'En cours', 'Terminées']));

    await dispatch(listBookingsSuccess(IN_PROGRESS));
    expect(route()?.name).toBe('BOOKING_LIST_IN_PROGRESS');
    await dispatch(listBookingsSuccess({ ...ASKED, bookings: [bookingWith({ uuid: 'b2' })] }));
    expect(route()?.name).toBe('BOOKING_LIST_IN_PROGRESS');
    expect(linesOnScreen()).toEqual(expect.arrayContaining(['En attente (1)', 'En cours (1)', 'Terminées (0)']));

    await dispatch(navigateToBookingList({ initialStatus: 'FINISHED' }));
    expect(route()?.name).toBe('BOOKING_LIST_FINISHED');
    await dispatch(navigateToBookingList({ initialStatus: 'DRAFT' as never }));
    expect(route()?.name).toBe('BOOKING_LIST_SENT');
  });

  test('a failed load keeps the asked tab, offers a retry and never reads as empty', async () => {
    const { dispatch, sent } = await openTripsScreen('BOOKING_LIST', { initialStatus: 'FINISHED' }, HOST);
    await dispatch(listBookingsError({ ...ASKED, error: { title: 'Panne' } }));
    expect(route()?.name).toBe('BOOKING_LIST_FINISHED');
    expect(linesOnScreen()).not.toContain('Pas encore de réservation');
    await press('Réessayer');
    expect(sent(listBookingsRequest)).toHaveLength(2);
    expect(linesOnScreen()).not.toContain('Pas encore de réservation');
    await dispatch(listBookingsSuccess({ ...ASKED, bookings: [] }));
    expect(linesOnScreen()).toContain('Pas encore de réservation');

    await act(async () => readStaysInFront());
    expect(sent(listBookingsRequest)).toHaveLength(3);
    await dispatch(listBookingsError({ ...ASKED, error: { title: 'Panne' } }));
    expect(linesOnScreen()).toContain('Pas encore de réservation');
  });

  test('pending requests, or the bookings of a conversation, never pass for the whole list', async () => {
    const nonePending = BookingSlice.actions.pendingRequestSucceed({ bookings: [] });
    const { dispatch } = await openTripsScreen('BOOKING_LIST', { initialStatus: 'FINISHED' }, HOST, [nonePending]);
    await dispatch(listBookingsSuccess({ ...IN_PROGRESS, filters: { conversationId: 'c' } }));
    expect(route()?.name).toBe('BOOKING_LIST_FINISHED');
    await dispatch(listBookingsError(ASKED), nonePending);
    expect(route()?.name).toBe('BOOKING_LIST_FINISHED');
    expect(linesOnScreen()).not.toContain('Pas encore de réservation');
    await press('Réessayer');
    await dispatch(listBookingsSuccess(IN_PROGRESS));
    expect(route()?.name).toBe('BOOKING_LIST_IN_PROGRESS');
  });

  test('a late answer does not close the booking that was opened meanwhile', async () => {
    const { dispatch } = await openTripsScreen('BOOKING_LIST', { initialStatus: 'SENT' }, HOST);
    await dispatch(navigateToBookingDetail({ uuid: 'b1' }));
    await dispatch(listBookingsSuccess(IN_PROGRESS));
    expect(route()?.name).toBe('BOOKING_DETAIL');
    await dispatch(NavigationActions.back());
    expect(route()?.name).toBe('BOOKING_LIST_IN_PROGRESS');
  });

  test.each([
    [[], 'Maintenez votre calendrier à jour', undefined],
    [
      [
        [29, false],
        [10, true],
      ],
      'Maintenez votre calendrier à jour',
      'a0',
    ],
    [
      [
        [10, false],
        [31, true],
      ],
      'Mettez votre calendrier à jour',
      'a1',
    ],
    [
      [
        [31, true],
        [90, false],
      ],
      'Mettez votre calendrier à jour',
      undefined,
    ],
  ] as [[number, boolean][], string, string?][])(
    'calendars changed so many days ago, and up to date or not: %j',
    async (calendars, title, opened) => {
      const rental = { category: 'vacations__rentals', type: 'offering', publicationStatus: 'published' };
      const keys = calendars.map((_, at) => ({ uuid: `a${at}`, slug: `s${at}` }));
      const items = [
        ...keys.map((key) => ({ ...rental, ...key })),
        { ...rental, slug: 'off', publicationStatus: 'draft' },
      ];
      const { dispatch, sent } = await openTripsScreen('BOOKING_LIST', {}, HOST, [
        UserClassifiedsSlice.actions.listSuccess({ vanity: 'host', items: items as never, page: 1, nbResults: 0 }),
      ]);
      const { multipleClassifiedPeriods, classifiedPeriodsSuccess } = ClassifiedPeriodsSlice.actions;
      await dispatch(
        ...calendars.map(([age, upToDate], at) =>
          classifiedPeriodsSuccess({ ...keys[at], upToDate, lastUpdated: june(20 - age) }),
        ),
      );
      expect(sent(multipleClassifiedPeriods)).toEqual(keys.length ? [keys] : []);
      expect(linesOnScreen()).toContain(title);
      await press('Confirmez vos disponibilités');
      expect(route()).toMatchObject(
        opened ? { params: { classifiedId: opened, selectionMode: 'edition' } } : { name: 'MY_CLASSIFIEDS' },
      );
      await dispatch(NavigationActions.back());
      expect(sent(multipleClassifiedPeriods)).toHaveLength(keys.length ? 2 : 0);
    },
  );

  test.each([
    ['FR', [], [], false],
    ['FR', [payoutAccount('enabled')], [], true],
    ['FR', [readiness('account_required')], ['Recevez vos paiements'], false],
    ['FR', [readiness('account_incompatible'), payoutAccount('enabled')], [], true],
    ['FR', [readiness('account_missing_iban', 120), payoutAccount('pending')], ['120,00 € vous attendent'], false],
    ['FR', [readiness('account_ready', 120), payoutAccount('enabled')], [], true],
    ['CH', [readiness('account_required'), payoutAccount('enabled')], [], false],
    [undefined, [payoutAccount('enabled')], [], false],
  ])('the payout card and the settings, case %#', async (country, given, cards, hasSettings) => {
    await openTripsScreen('BOOKING_LIST', {}, { ...HOST, country }, given);
    expect(linesOnScreen().filter((line) => /^Recevez vos|vous attendent$/.test(line))).toEqual(cards);
    expect(!!screen.queryByRole('button', { name: 'Paramètres de versement' })).toBe(hasSettings);
  });
});

test('the payout prompt that a link asked for goes once the account is ready', async () => {
  const given = [readiness('account_missing_iban')];
  const { dispatch } = await openTripsScreen('BOOKING_LIST', { isDefaultStripeModalVisible: true }, HOST, given);
  expect(linesOnScreen()).toContain('Ajoutez votre IBAN');
  await dispatch(readiness('account_ready'));
  await act(async () => jest.advanceTimersByTime(2000));
  expect(linesOnScreen()).not.toContain('Ajoutez votre IBAN');
});

describe('the guest’s list', () => {
  test.each([
    ['SENT', 'TRIP_LIST_SENT'],
    ['constructor', 'TRIP_LIST_INVITE'],
    [undefined, 'TRIP_LIST_IN_PROGRESS'],
  ])('asked for %s, ends on %s and stays there', async (initialStatus, tab) => {
    const { dispatch } = await openTripsScreen('TRIP_LIST', { initialStatus }, GUEST);
    await dispatch(listTripsSuccess(IN_PROGRESS));
    await dispatch(navigateToTripList('CANCELED'));
    expect(route()?.name).toBe(tab);
  });

  test.each([
    ['leads on to where its trip is now', [], 'TRIP_LIST_UPCOMING'],
    ['stays if the guest has tapped it', ['FINISHED', 'SENT'], 'TRIP_LIST_SENT'],
  ])('a tab that an earlier list chose, and that the new one empties, %s', async (_, tapped, tab) => {
    const heldTrip = listTripsSuccess({ bookings: [bookingWith({ updatedAt: june(1) })] });
    const { dispatch } = await openTripsScreen('TRIP_LIST', {}, GUEST, [heldTrip]);
    expect(route()?.name).toBe('TRIP_LIST_SENT');
    for (const name of tapped) await dispatch(NavigationActions.navigate({ routeName: `TRIP_LIST_${name}` as never }));
    await dispatch(TripSlice.actions.listTripsError({}));
    expect(route()?.name).toBe('TRIP_LIST_SENT');
    await dispatch(
      TripSlice.actions.listTripsRequest({ filters: {} }),
      listTripsSuccess({ bookings: [bookingWith({ status: 'approvedUpcoming', updatedAt: june(2) })] }),
    );
    expect(route()?.name).toBe(tab);
    await dispatch(listTripsSuccess({ bookings: [bookingWith({ status: 'canceled', updatedAt: june(3) })] }));
    expect(route()?.name).toBe(tab);
  });

  // The new list may be answered between the pager's two reports.
  test.each([
    ['by Android’s pager itself leads on', ['INVITE', 'SENT', 'answer'], 'TRIP_LIST_UPCOMING'],
    ['by Android’s pager itself leads on', ['INVITE', 'answer', 'SENT'], 'TRIP_LIST_UPCOMING'],
    ['for the guest’s tap stays', ['INVITE', 'answer'], 'TRIP_LIST_INVITE'],
  ] as const)('a first tab that is reported %s (%j)', async (_, steps, tab) => {
    const heldTrip = listTripsSuccess({ bookings: [bookingWith({ updatedAt: june(1) })] });
    const { dispatch } = await openTripsScreen('TRIP_LIST', {}, GUEST, [heldTrip]);
    await dispatch(TripSlice.actions.listTripsRequest({ filters: {} }));
    for (const step of steps) {
      if (step === 'answer') {
        const accepted = bookingWith({ status: 'approvedUpcoming', updatedAt: june(2) });
        await dispatch(listTripsSuccess({ bookings: [accepted] }));
        continue;
      }
      const nativeEvent = { position: Object.keys(TripListStatusType).indexOf(step) };
      await act(async () => fireEvent(screen.UNSAFE_getAllByType(PagerView).at(-1)!, 'pageSelected', { nativeEvent }));
    }
    expect(route()?.name).toBe(tab);
  });

  test.each([
    ['2024-06-19', 'TRIP_LIST_UPCOMING', 'Expiré'],
    ['2024-06-20', 'TRIP_LIST_DRAFT', 'En attente'],
  ])('on 20 June, a draft for %s opens the list on %s and is tagged "%s"', async (startedAt, tab, tag) => {
    const { dispatch } = await openTripsScreen('TRIP_LIST', {}, GUEST);
    const draft = bookingWith({ status: 'draft', startedAt });
    await dispatch(listTripsSuccess({ bookings: [draft, bookingWith({ uuid: 'b2', status: 'paidUpcoming' })] }));
    expect(route()?.name).toBe(tab);
    await dispatch(NavigationActions.navigate({ routeName: 'TRIP_LIST_DRAFT' }));
    expect(linesOnScreen()).toContain(tag);
  });

  test('writes a total in the ad’s currency, tells of a failed pull, and loads again on a return', async () => {
    const { store, dispatch, sent } = await openTripsScreen('TRIP_LIST', { initialStatus: 'SENT' }, GUEST);
    await dispatch(listTripsSuccess({ bookings: [bookingWith({ classified: { currency: 'CHF' } })] }));
    await act(async () =>
      screen
        .UNSAFE_getAllByType(PagedList)
        .find(({ props }) => props.list.items?.length)!
        .props.load(),
    );
    await dispatch(TripSlice.actions.listTripsError({}));
    expect(linesOnScreen()).toContain('309,50 CHF');
    expect(store.getState().Toast.messages).toHaveLength(1);

    await dispatch(navigateToBookingDetail({ uuid: 'b1' }));
    await dispatch(NavigationActions.back());
    await act(async () => readStaysInFront());
    expect(sent(TripSlice.actions.listTripsRequest)).toHaveLength(4);
  });

  test('tells of a request that was not found, and leads from an empty tab to the rentals', async () => {
    const { store, dispatch, sent } = await openTripsScreen('TRIP_LIST', {}, GUEST);
    await dispatch(
      BookingCreationSlice.actions.setBookingError({ notFoundError: true }),
      listTripsSuccess({ bookings: [] }),
    );
    expect(store.getState().Toast.messages).toMatchObject([{ text: expect.stringContaining('pas retrouvé') }]);
    await press('Trouver votre futur voyage');
    expect(sent(ClassifiedFiltersSlice.actions.setSearchActiveFilters)).toEqual([
      { category: 'vacations__rentals', type: 'offering' },
    ]);
    expect(route()?.name).toBe('SEARCH_CLASSIFIED_LIST_SCREEN');
  });
});
