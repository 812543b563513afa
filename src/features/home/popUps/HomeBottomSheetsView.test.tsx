import type { Action } from '@reduxjs/toolkit';
import { act, screen } from '@testing-library/react-native';
import { AppState } from 'react-native';
import { CurrentUserSlice } from '@/core/member/CurrentUserSlice';
import { PersistentSlice } from '@/core/persistence/PersistentSlice';
import type { Booking } from '@/domain/bookings/model/booking/Booking';
import { BookingCreationSlice } from '@/domain/bookings/store/BookingCreationSlice';
import { BookingRulesSeenSelectors, BookingRulesSeenSlice } from '@/domain/bookings/store/BookingRulesSeenSlice';
import { navigateToBookingCreationFlow, navigateToNextStep } from '@/navigation/destinations/bookings';
import { trackQvlEvent } from '@/tracking/trackQvlEvent';
import { wait } from '@test/gestures';
import { pressBack } from '@test/pressBack';
import { unanswered } from '@test/renderAdSection';
import { renderScreen } from '@test/renderScreen';
import { press, route } from '@test/searchScreens';
import { HomeBottomSheetsView } from './HomeBottomSheetsView';

jest.mock('@/tracking/trackQvlEvent');
jest.useFakeTimers();
beforeEach(() => jest.clearAllMocks());

const ok = (data: unknown) => ({ ok: true as const, status: 200, data: data as never, headers: {} });

const request = (uuid: string) => ({ uuid, status: 'sent', landlord: { uuid: 'host' }, tenantFullname: 'Zoé Roy' });
const INVITATION = { id: 'stay', hostFullName: 'Léa Blanc', city: 'Brest', start: '2031-05-03', end: '2031-05-10' };
const PERIOD = { classifiedId: 'ad', title: 'Villa', nbNightsAvailable: 1, from: '2031-07-01', to: '2031-08-31' };
const DISCOUNT_SEEN = PersistentSlice.actions.persistProperties({ discountModal2024SummerViewed: true });

interface Due {
  discount?: object;
  requests?: object[];
  invitations?: object[];
  charter?: boolean;
}
const ALL: Due = { discount: PERIOD, requests: [request('a')], invitations: [INVITATION], charter: true };

async function greet(due: Due, given: Action[] = []) {
  const rendered = await renderScreen('HELP', {
    given: [CurrentUserSlice.actions.updateProfile({ uuid: 'host', vanity: 'antoine' }), ...given],
    rows: { screens: { HELP: () => ({ default: HomeBottomSheetsView }) } },
    clients: {
      platform: {
        listBookings: () => new Promise((resolve) => setTimeout(() => resolve(ok(due.requests ?? [])), 100)),
        getBooking: unanswered,
        getUserShowBookingRules: async () => ok({ shouldSeeNewBookingRulesModal: !!due.charter }),
      },
      vacation: { get: async (url) => ok(url.includes('discount') ? { data: due.discount } : (due.invitations ?? [])) },
    },
  });
  await wait();
  return rendered;
}

const SHEETS = {
  discount: /^Augmentez/,
  requests: /demandes? de réservation/,
  invitations: /à réserver\s!$/,
  charter: /^Charte des Hôtes/,
};
const shown = () =>
  Object.entries(SHEETS).flatMap(([name, title]) => (screen.queryAllByText(title).length ? [name] : []));

async function returnToApplication() {
  const listeners = jest.mocked(AppState.addEventListener).mock.calls;
  await act(async () => listeners.forEach(([event, listener]) => event === 'change' && listener('active')));
  await wait();
}

test.each<[string[], Due, Action[]]>([
  [['discount'], ALL, []],
  [['requests'], ALL, [DISCOUNT_SEEN]],
  [['invitations'], { invitations: [INVITATION], charter: true }, []],
  [['charter'], { charter: true }, []],
  [[], { charter: true }, [BookingRulesSeenSlice.actions.registerUserVanity({ userVanity: 'antoine' })]],
])('%j comes up, and nothing after it', async (first, due, given) => {
  const { store } = await greet(due, given);
  expect(shown()).toEqual(first);
  if (!first.length) return;

  await pressBack();
  await wait();
  await returnToApplication();
  expect(shown()).toEqual([]);
  expect(!!store.getState().Persistent.discountModal2024SummerViewed).toBe(due === ALL);
});

test('a request that came while the application was away is announced by its guest’s name', async () => {
  const due: Due = {};
  await greet(due);
  due.requests = [request('a')];
  await returnToApplication();

  expect(screen.getByText('Zoé Roy')).toBeOnTheScreen();
  expect(jest.mocked(trackQvlEvent).mock.calls).toEqual([
    ['vacation booking - pending requests popup', { popup_viewed: true }],
  ]);
});

test('a single invitation is told with its dates, and opens its booking', async () => {
  await greet({ invitations: [INVITATION] });
  expect(screen.getByText(/à Brest du 3 au 10 mai 2031/)).toBeOnTheScreen();
  await press('Réserver');
  expect(route()).toMatchObject({ name: 'BOOKING_CREATION_FLOW', params: { bookingUuid: 'stay' } });
});

test('an invitation that is paid for over the home, where a link had opened it, is offered no more', async () => {
  const { dispatch } = await greet({ invitations: [INVITATION, { ...INVITATION, id: 'later', city: 'Dinard' }] });
  const booking = { uuid: 'stay', status: 'draft', startedAt: '2031-05-03', endedAt: '2031-05-09' } as Booking;
  await dispatch(BookingCreationSlice.actions.setBookingSuccess({ booking }), navigateToBookingCreationFlow());
  await dispatch(navigateToNextStep({ step: 2 }));
  await wait();
  await pressBack();
  await wait();
  expect(screen.getByText(/à Dinard du 3 au 10 mai 2031/)).toBeOnTheScreen();
});

test('an accepted charter is remembered for this member', async () => {
  const { store } = await greet({ charter: true });
  await press('Suivant');
  await press('J’ai compris');
  expect(BookingRulesSeenSelectors.userVanities(store.getState())).toEqual(['antoine']);
  expect(trackQvlEvent).toHaveBeenCalledWith('vacation rentals - avora host charter approved');
  expect(shown()).toEqual([]);
});
