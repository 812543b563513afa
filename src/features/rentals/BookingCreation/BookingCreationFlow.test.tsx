import type { Action } from '@reduxjs/toolkit';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { CurrentUserSlice } from '@/core/member/CurrentUserSlice';
import type { Booking } from '@/domain/bookings/model/booking/Booking';
import { BookingCreationSelectors, BookingCreationSlice } from '@/domain/bookings/store/BookingCreationSlice';
import { BookingSelectors, BookingSlice } from '@/domain/bookings/store/BookingSlice';
import { ClassifiedDetailsSlice } from '@/domain/classified/store/details/ClassifiedDetailsSlice';
import { FeatureFlagSlice } from '@/flags/FeatureFlagSlice';
import { NewFeaturesEnum } from '@/flags/NewFeaturesEnum';
import { changeLanguage } from '@/i18n/changeLanguage';
import { NavigationActions } from '@/navigation/actions';
import {
  navigateToBookingCreationFlow,
  navigateToBookingCreationFlowForSpecificBooking,
  navigateToNextStep,
} from '@/navigation/destinations/bookings';
import { navigateToRLXClassifiedDetail } from '@/navigation/destinations/classifiedDetail';
import { navigateToConversation } from '@/navigation/destinations/messaging';
import type { RouteParams } from '@/navigation/RouteParams';
import { trackQvlEvent } from '@/tracking/trackQvlEvent';
import { pressText, wait } from '@test/gestures';
import { pressBack } from '@test/pressBack';
import { unanswered } from '@test/renderAdSection';
import { renderScreen } from '@test/renderScreen';
import { route } from '@test/searchScreens';
import { shownWebView } from '@test/shownWebView';

jest.mock('@/tracking/trackQvlEvent');

const { setBookingSuccess, setBookingError, createBookingRequest, getBookingRequest, updateBookingRequest } =
  BookingCreationSlice.actions;
const details = ClassifiedDetailsSlice.actions;

const CONTINUE = 'Finaliser la réservation';
const TAKEN = { propertyPath: 'startedAt', type: 'urn:uuid:5e7e329a-0a84-4e3c-8079-0874beb558e4' };
const DRAFT = {
  uuid: 'stay',
  status: 'draft',
  startedAt: '2024-07-14',
  endedAt: new Date(2024, 6, 17).toISOString(),
  classified: { uuid: 'ad', slug: 'villa', title: 'Villa', approvalTime: 72 * 3600 },
  landlord: { uuid: 'host', firstName: 'Antoine', lastName: 'Roy', fullName: 'Antoine Roy' },
} as Booking;

const sees = (text: string | RegExp) => screen.queryAllByText(text).length > 0;
const recorded = (name: string) =>
  jest.mocked(trackQvlEvent).mock.calls.flatMap(([event, properties]) => (event.endsWith(name) ? [properties] : []));

interface World {
  params?: Partial<RouteParams['BOOKING_CREATION_FLOW']>;
  phone?: { countryCode?: string; number?: string };
  given?: Action[];
  updateBooking?: typeof unanswered;
  getUser?: typeof unanswered;
}

async function openFlow({ params, phone, given = [], updateBooking = unanswered, getUser }: World = {}) {
  const opened = await renderScreen('BOOKING_CREATION_FLOW', {
    params: { step: 0, ...params },
    rows: { screens: { SEARCH_SCREEN: () => ({ default: () => null }) } },
    clients: {
      platform: { getBooking: unanswered, createBooking: unanswered, updateBooking, ...(getUser && { getUser }) },
      membership: { get: unanswered },
    },
    given: [
      CurrentUserSlice.actions.updateProfile({ uuid: 'me', vanity: 'camille', firstName: 'Camille', phone } as never),
      setBookingSuccess({ booking: DRAFT }),
      ...given,
    ],
  });
  await wait();
  const sent = ({ type }: { type: string }) =>
    opened.actions.filter((action) => action.type === type).map(({ payload }) => payload);
  return { ...opened, sent, held: () => BookingCreationSelectors.booking(opened.store.getState()) };
}

beforeEach(async () => {
  jest.useFakeTimers({ now: new Date(2024, 5, 20, 12) });
  jest.clearAllMocks();
  await changeLanguage('fr');
});

test.each([
  [[], { countryCode: '+33', number: '612345678' }, undefined, '+33612345678'],
  [['Bonjour', ''], { number: '612345678' }, '', undefined],
])('after typing %j, with the phone %j, the draft is saved once', async (typed, phone, message, number) => {
  const { sent } = await openFlow({ phone, params: { origin: 'question_to_host' } });
  expect(recorded('information viewed')).toMatchObject([{ booking_id: 'stay', origin: 'question_to_host' }]);
  for (const text of typed) await act(async () => fireEvent.changeText(screen.getByPlaceholderText(/présenter/), text));
  await pressText(CONTINUE);
  await pressText(CONTINUE);
  const booking = { uuid: 'stay', status: 'draft', tenantFirstname: 'Camille' };
  expect(sent(updateBookingRequest)).toEqual([
    { booking: { ...booking, tenantMessage: message, tenantPhoneNumber: number } },
  ]);
});

test.each([
  ['waits', { ok: true, data: { vanity: 'camille', cellphone: '+33699999999' } }, undefined, ['33699999999']],
  ['waits in vain', { ok: false, problem: 'SERVER_ERROR' }, undefined, ['33612345678']],
  ['turns to her dates', { ok: true, data: { vanity: 'camille' } }, 'Modifier', []],
])('a guest who is quicker than her own record, changed on the site, %s', async (_, answer, turnsTo, numbers) => {
  const getUser = () => new Promise<never>((resolve) => setTimeout(resolve, 3000, answer));
  const { sent } = await openFlow({ phone: { countryCode: '33', number: '612345678' }, getUser });
  await pressText(CONTINUE);
  expect(sent(updateBookingRequest)).toEqual([]);
  if (turnsTo) await pressText(turnsTo);
  await wait(3000);
  expect(sent(updateBookingRequest)).toMatchObject(
    numbers.map((number) => ({ booking: { tenantPhoneNumber: number } })),
  );
});

test('a reopened draft shows its saved message, which can be erased', async () => {
  const { dispatch, sent } = await openFlow({ params: { bookingUuid: 'stay' } });
  await dispatch(setBookingSuccess({ booking: { ...DRAFT, tenantMessage: 'Nous serons deux.' } }));
  await act(async () => fireEvent.changeText(screen.getByDisplayValue('Nous serons deux.'), ''));
  await pressText(CONTINUE);
  expect(sent(updateBookingRequest)).toMatchObject([{ booking: { tenantMessage: '' } }]);
});

test.each([
  ['stays', undefined, 1, 'stay'],
  ['leaves', NavigationActions.back(), 0, 'stay'],
  ['follows a link to another booking', navigateToBookingCreationFlowForSpecificBooking('other'), 0, undefined],
])('a slow save opens the payment only for a guest who waits for it: she %s', async (_, move, payments, uuid) => {
  const answer = { ok: true, data: { uuid: 'stay', status: 'draft', startedAt: '2024-07-14', endedAt: '2024-07-16' } };
  const updateBooking = () => new Promise<never>((resolve) => setTimeout(resolve, 500, answer));
  const { dispatch, actions, held } = await openFlow({ updateBooking });
  await pressText(CONTINUE);
  if (move) await dispatch(move);
  await wait();
  const { type } = navigateToNextStep({ step: 1 });
  expect([actions.filter((action) => action.type === type).length, held()?.uuid]).toEqual([payments, uuid]);
});

test.each([
  [true, false, ['Échangez avec le propriétaire', 'Disponibilités mises à jour il y a 3 mois par le propriétaire']],
  [false, true, ['Ajoutez un message pour l’hôte']],
])('host’s card: %s, calendar out of date: %s', async (value, calendarNotUpToDate, lines) => {
  const featureId = NewFeaturesEnum.PROFILE_CARD_ON_BOOKING_STEP_1;
  await openFlow({
    given: [
      FeatureFlagSlice.actions.setLocalFeatureFlag({ featureId, value }),
      details.classifiedCalendarDaysLastUpdatedSuccess({ uuid: 'ad', lastUpdated: '2024-03-20', calendarNotUpToDate }),
    ],
  });
  expect([lines.every(sees), sees(/^Disponibilités/)]).toEqual([true, !calendarNotUpToDate]);
  expect(screen.getAllByText('Antoine R.')).toHaveLength(1);
});

test('opened on another booking, it shows nothing of the last one or its refusal, and retries a failure', async () => {
  const given = [setBookingError({ error: { violations: [TAKEN] } })];
  const { dispatch, sent } = await openFlow({ params: { bookingUuid: 'other' }, given });
  expect([sees('Villa'), sees('Rechercher'), recorded('information viewed')]).toEqual([false, false, []]);

  await dispatch(setBookingError({}));
  await pressText('Réessayer');
  expect(sent(getBookingRequest)).toEqual([{ bookingUuid: 'other' }, { bookingUuid: 'other' }]);
});

test('what was written to one host outlasts a change of dates, and doesn’t go to the next', async () => {
  const { dispatch } = await openFlow();
  await act(async () => fireEvent.changeText(screen.getByPlaceholderText(/présenter/), 'Bonjour Antoine'));
  await dispatch(setBookingSuccess({ booking: { ...DRAFT, uuid: 'later', startedAt: '2024-07-15' } }));
  expect(screen.queryByDisplayValue('Bonjour Antoine')).not.toBeNull();
  await dispatch(
    setBookingSuccess({ booking: { ...DRAFT, uuid: 'other', classified: { uuid: 'barn' } as Booking['classified'] } }),
  );
  expect(screen.queryByDisplayValue('Bonjour Antoine')).toBeNull();
});

test('a missing booking is told here, and not again by the trips', async () => {
  const { dispatch, store } = await openFlow({ params: { bookingUuid: 'other' } });
  await dispatch(setBookingError({ notFoundError: true }));
  expect(sees('Cette réservation est introuvable')).toBe(true);
  await pressBack();
  await wait();
  expect(BookingCreationSelectors.notFoundError(store.getState())).toBeUndefined();
});

test('a stay that was requested since opens its detail, with no way back into the flow', async () => {
  const { dispatch, held } = await openFlow({
    params: { bookingUuid: 'stay' },
    // Left by an earlier flow, whose answer came too late.
    given: [setBookingSuccess({ booking: { ...DRAFT, uuid: 'earlier', status: 'sent' } })],
  });
  expect(route()?.name).toBe('BOOKING_CREATION_FLOW');
  await dispatch(setBookingSuccess({ booking: { ...DRAFT, status: 'paidUpcoming' } }));
  await wait();
  expect(route()).toMatchObject({ name: 'BOOKING_DETAIL', params: { initialBooking: { uuid: 'stay' } } });
  await dispatch(NavigationActions.back());
  expect([route()?.name, held()]).toEqual(['HOME_CLASSIFIEDS_LIST', undefined]);
});

test('a link from which the guest came back brings its requested stay into no other’s draft', async () => {
  const { dispatch, sent } = await openFlow({ params: { bookingUuid: 'stay' } });
  await dispatch(setBookingSuccess({ booking: DRAFT }));
  await dispatch(navigateToNextStep({ step: 1 }));
  await dispatch(navigateToBookingCreationFlowForSpecificBooking('other'));
  await dispatch(NavigationActions.back());
  await dispatch(setBookingSuccess({ booking: { ...DRAFT, uuid: 'other', status: 'sent' } }));
  expect([route()?.name, sees('Modifier')]).toEqual(['BOOKING_CREATION_FLOW', false]);
  expect(sent(getBookingRequest)).toEqual(['stay', 'other', 'stay'].map((bookingUuid) => ({ bookingUuid })));
});

test('an invitation whose time runs out gives way to the ad', async () => {
  const inviteExpiresAt = new Date(2024, 5, 20, 12, 1).toISOString();
  const { actions, held } = await openFlow({
    given: [setBookingSuccess({ booking: { ...DRAFT, inviteExpiresAt } })],
  });
  expect([sees(CONTINUE), sees('Cette invitation a expiré')]).toEqual([true, false]);
  await act(async () => jest.advanceTimersByTime(60_000));
  expect([sees(CONTINUE), sees('Cette invitation a expiré')]).toEqual([false, true]);
  await pressText('Voir l’annonce');
  await wait();
  expect(actions).toContainEqual(navigateToRLXClassifiedDetail({ uuid: 'ad', slug: 'villa' }));
  expect(held()).toBeUndefined();
});

test('only taken dates raise the sheet, whose search leaves the flow', async () => {
  const { dispatch, sent } = await openFlow();
  for (const violation of [{ propertyPath: 'tenantEmail', type: 'invalid' }, TAKEN]) {
    expect(sees('Rechercher')).toBe(false);
    await pressText(CONTINUE);
    await dispatch(setBookingError({ error: { violations: [violation] } }));
    await wait();
  }
  expect(sent(details.classifiedPeriodsClear)).toEqual([{ slug: 'villa', uuid: 'ad' }]);
  await pressText('Rechercher');
  expect(route()?.name).toBe('SEARCH_SCREEN');
});

test('another stay that is asked for over a payment changes neither that page nor its confirmation', async () => {
  const { dispatch, held } = await openFlow();
  await dispatch(navigateToNextStep({ step: 1 }));
  const classified = { uuid: 'other', slug: 'chalet', title: 'Chalet' };
  const asked = { classifiedUuid: 'other', startedAt: '2024-08-01', endedAt: '2024-08-03', askerId: 'calendar' };
  const other = { ...DRAFT, uuid: 'other', classified } as Booking;
  await dispatch(createBookingRequest(asked), setBookingSuccess({ booking: other, askerId: 'calendar' }));
  expect(shownWebView().source.uri).toContain('booking%2Fstay%2Fpayment');

  const url = 'http://127.0.0.3:1/fr/ui/booking/stay/confirmation';
  await act(async () => shownWebView().onShouldStartLoadWithRequest({ url, isTopFrame: true }));
  await wait();
  expect([sees('Villa'), sees('Chalet'), held()?.uuid]).toEqual([true, false, 'stay']);
});

test('the next request, opened from the confirmation, leads back to no step of the last', async () => {
  const { dispatch } = await openFlow();
  await dispatch(navigateToNextStep({ step: 1 }));
  const url = 'http://127.0.0.3:1/fr/ui/booking/stay/confirmation';
  await act(async () => shownWebView().onShouldStartLoadWithRequest({ url, isTopFrame: true }));
  await wait();
  expect(sees('Confirmation')).toBe(true);
  await dispatch(navigateToBookingCreationFlow());
  expect(route()).toMatchObject({ name: 'BOOKING_CREATION_FLOW', params: { step: 0 } });
  await dispatch(NavigationActions.back());
  expect(route()?.name).toBe('HOME_CLASSIFIEDS_LIST');
});

test('a payment that ends at the very moment when a message covers it leaves the main tabs', async () => {
  const { dispatch, store } = await openFlow();
  await dispatch(navigateToNextStep({ step: 1 }));
  const url = 'http://127.0.0.3:1/fr/ui/booking/stay/confirmation';
  await act(async () => {
    store.dispatch(navigateToConversation('talk'));
    shownWebView().onShouldStartLoadWithRequest({ url, isTopFrame: true });
  });
  await wait();
  expect(sees('Confirmation')).toBe(true);
  await pressBack();
  expect(route()?.name).toBe('HOME_CLASSIFIEDS_LIST');
});

test('the confirmation gives the host’s deadline, and back leaves the flow rather than return to the payment', async () => {
  const refused = { ...DRAFT, uuid: 'refused', status: 'declined', conversationId: 'talk' } as Booking;
  const abandoned = { ...DRAFT, uuid: 'abandoned' } as Booking;
  const given = [abandoned, refused].map((booking) => BookingSlice.actions.setBooking({ booking }));
  const { dispatch, sent, held, store } = await openFlow({ given });
  await dispatch(navigateToNextStep({ step: 1 }));
  await dispatch(navigateToNextStep({ step: 2 }));
  await wait();
  expect([sees('Confirmation'), sees('jusqu’au 23 juin 2024')]).toEqual([true, true]);
  expect(recorded('payment viewed')).toHaveLength(1);
  expect(recorded('sent viewed')).toMatchObject([{ ad_id: 'ad', message_to_the_host: false }]);
  expect(sent(details.classifiedPeriodsClear)).toHaveLength(1);
  expect(sent(BookingSlice.actions.listBookingsRequest)).toEqual([{ filters: { classifiedUuid: 'ad' } }]);
  // Their conversation knows of it before that answer comes.
  expect(BookingSelectors.bookingsByConversationId(store.getState(), 'talk')).toMatchObject([
    { status: 'declined' },
    { uuid: 'stay', status: 'sent' },
  ]);

  // Whatever comes to be known of the stay, the first step lies below and leaves the guest here.
  await dispatch(setBookingSuccess({ booking: { ...DRAFT, status: 'sent' } }));
  expect(sees('Confirmation')).toBe(true);

  await pressBack();
  await wait();
  expect(route()?.name).not.toBe('BOOKING_CREATION_FLOW');
  expect(held()).toBeUndefined();
});
