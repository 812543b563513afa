/*
 * Opens the trips and booking screens for a host or a guest, and builds the bookings and payout
 * states they show. openTripsScreen renders the route directly, with every client operation
 * pending, so the screen moves on only when the test dispatches an outcome or presses something.
 * The builders share HOST and GUEST, which keeps the booking, the member and the payout state
 * about the same people.
 */
import type { Action } from '@reduxjs/toolkit';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { CurrentUserSlice } from '@/core/member/CurrentUserSlice';
import type { User } from '@/core/member/User';
import type { Booking } from '@/domain/bookings/model/booking/Booking';
import { StripeAccountSlice } from '@/domain/payments/store/StripeAccountSlice';
import { StripeIbanAccountSlice } from '@/domain/payments/store/StripeIbanAccountSlice';
import { navigationRef } from '@/navigation/navigationRef';
import type { RouteName } from '@/navigation/RouteName';
import { createClients } from '@/services/createClients';
import { Text } from '@/theme/Text';
import { unanswered } from './renderAdSection';
import { renderScreen } from './renderScreen';

const party = (uuid: string, firstName: string, lastName: string, number: string) =>
  ({
    uuid,
    vanity: uuid,
    firstName,
    lastName,
    fullName: `${firstName} ${lastName}`,
    phone: { countryCode: '33', number },
  }) as User;

export const HOST = party('host', 'Antoine', 'Girard', '639980001');
export const GUEST = party('guest', 'Camille', 'Durand', '639980002');

/** Tests stand at noon on 20 June 2024. */
export const june = (day: number, hour = 12) => new Date(2024, 5, day, hour).toISOString();

/**
 * By default the stay runs three nights, from 14 to 17 July, and the request expires 30 hours
 * after the tests' noon. Overrides are shallow: a new `classified` replaces the whole object, and
 * a new `tenant` leaves `tenantFullname` as the guest's.
 */
export const bookingWith = (fields: object = {}) =>
  ({
    uuid: 'b1',
    status: 'sent',
    startedAt: '2024-07-14',
    endedAt: '2024-07-17',
    createdAt: june(1),
    updatedAt: june(1),
    expiredAt: june(21, 18),
    landlord: HOST,
    tenant: GUEST,
    tenantFullname: GUEST.fullName,
    classified: { uuid: 'a1', slug: 'villa', title: 'Villa', isSecureBookingActivated: true },
    paymentSummary: { amountDetails: [], total: 309.5, fees: 9, deposit: 90 },
    ...fields,
  }) as unknown as Booking;

/**
 * Sets the account's own status, kept in another slice than the one `readiness` fills.
 */
export const payoutAccount = (status: string) =>
  StripeAccountSlice.actions.getStripeAccountSuccess({ stripeAccount: { status } as never });

/**
 * Tied to HOST, so it suits a screen opened for that member.
 */
export const readiness = (status: string, payoutAmountWaiting = 0) =>
  StripeIbanAccountSlice.actions.getStripeIbanAccountSuccess({
    stripeAccountValidationStatus: { status: status as never, payoutAmountWaiting, member: { uuid: HOST.uuid } },
  });

export const route = () => navigationRef.getCurrentRoute();
/**
 * The last match is pressed when several share the name, and no match at all throws.
 */
export const press = (name: string | RegExp, role: 'button' | 'radio' | 'checkbox' | 'link' = 'button') =>
  act(async () => fireEvent.press(screen.getAllByRole(role, { name }).at(-1)!));

// prettier-ignore
const ELSEWHERE = [
  'SUPPORT_MESSAGE', 'MY_CLASSIFIEDS', 'EDIT_CLASSIFIED_CALENDAR_WEBVIEW', 'RLX_CLASSIFIED_DETAIL', 'SEARCH_CLASSIFIED_LIST_SCREEN',
];
const standIn = () => ({ default: () => <Text>Ailleurs</Text> });

/** Opens a screen for a member whose requests are never answered: the test dispatches the outcomes that it wants. */
export async function openTripsScreen(
  routeName: RouteName,
  params: object,
  member: Partial<User>,
  given: Action[] = [],
) {
  const { updateProfile } = CurrentUserSlice.actions;
  // There is no default uuid: `member` has to bring one, as HOST and GUEST do, for the screen to
  // tell which side of a booking is looking.
  const opened = await renderScreen(routeName, {
    params: params as never,
    given: [updateProfile({ role: 'MEMBER', ...member }), ...given],
    clients: silentClients(),
    rows: { screens: Object.fromEntries(ELSEWHERE.map((name) => [name, standIn])) },
  });
  const sent = ({ type }: { type: string }) =>
    opened.actions.filter((action) => action.type === type).map(({ payload }) => payload);
  return { ...opened, sent };
}

/**
 * Keeps the names of the real clients and their operations but swaps each function for one that
 * stays pending. Object.keys sees own properties only, so operations must sit on the client object
 * itself and not on a prototype.
 */
function silentClients() {
  const silenced = (client: object) => Object.fromEntries(Object.keys(client).map((name) => [name, unanswered]));
  return Object.fromEntries(Object.entries(createClients()).map(([name, client]) => [name, silenced(client)]));
}
