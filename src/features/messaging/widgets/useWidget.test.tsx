import { screen } from '@testing-library/react-native';
import { createElement, useState } from 'react';
import { CurrentUserSlice } from '@/core/member/CurrentUserSlice';
import type { Booking } from '@/domain/bookings/model/booking/Booking';
import { BookingSlice } from '@/domain/bookings/store/BookingSlice';
import { AskQuestionSlice } from '@/domain/bookings/store/rlx/AskQuestionSlice';
import { ClassifiedCalendarDaysSlice } from '@/domain/classified/store/details/ClassifiedCalendarDaysSlice';
import { MessagingSlice } from '@/domain/messaging/store/MessagingSlice';
import { TenantProfileSlice } from '@/domain/tenancy/store/TenantProfileSlice';
import { FeatureFlagSlice } from '@/flags/FeatureFlagSlice';
import { NewFeaturesEnum } from '@/flags/NewFeaturesEnum';
import { NavigationActions } from '@/navigation/actions';
import { navigateToBookingDetail } from '@/navigation/destinations/bookings';
import { navigateToRLXClassifiedDetail } from '@/navigation/destinations/classifiedDetail';
import { navigateToConversation } from '@/navigation/destinations/messaging';
import { navigationRef } from '@/navigation/navigationRef';
import { realtimeActions } from '@/services/realtime/realtimeActions';
import { trackQvlEvent } from '@/tracking/trackQvlEvent';
import { pressButton } from '@test/gestures';
import { renderScreen } from '@test/renderScreen';
import type { DisplayType } from './ConversationWidget';
import { useWidget } from './useWidget';

jest.mock('@/tracking/trackQvlEvent');
beforeEach(() => jest.useFakeTimers().clearAllMocks());

const conversationId = 'c1';
const RENTAL = { uuid: 'a1', slug: 'villa', category: 'vacations__rentals', type: 'offering' };
const [GUEST, HOST] = [
  { id: 'guest', firstName: 'Camille', fullName: 'Camille Durand' },
  { id: 'host', firstName: 'Antoine', fullName: 'Antoine Morel' },
];

function Card() {
  const Widget = useWidget();
  const [displayType, onDisplayTypeChange] = useState<DisplayType>('maximized');
  return typeof Widget === 'function' && createElement(Widget, { displayType, onDisplayTypeChange });
}

/** Without an `ad`, the full record of the conversation's ad can't be read. */
async function open(uuid: string, bookings: Partial<Booking>[], ad: object | null = {}) {
  const blank = () => ({ default: () => null });
  const { id, ...names } = uuid === 'host' ? GUEST : HOST;
  const correspondant = { uuid: id, ...names };
  const conversation = {
    id: conversationId,
    correspondant,
    flags: [],
    messages: [],
    classified: { id: RENTAL.uuid, slug: RENTAL.slug, owner: 'host' },
  } as never;
  const stay = { conversationId, startedAt: '2026-08-03', endedAt: '2026-08-10', tenant: GUEST, landlord: HOST };
  const classified = { ...RENTAL, isSecureBookingActivated: true, ...ad } as never;
  const app = await renderScreen('HOME_CLASSIFIEDS_LIST', {
    rows: {
      screens: {
        CONVERSATION_SCREEN: () => ({ default: Card }),
        BOOKING_DETAIL: blank,
        BOOKING_CREATION_FLOW: blank,
        RLX_CLASSIFIED_DETAIL: blank,
        TENANT_FILE_SCREEN: blank,
      },
    },
    given: [
      CurrentUserSlice.actions.updateProfile({ uuid, vanity: uuid, role: 'MEMBER' }),
      CurrentUserSlice.actions.setLoggedIn(undefined),
      MessagingSlice.actions.conversationSuccess({ conversation }),
      ad
        ? MessagingSlice.actions.fullClassifiedSuccess({ conversationId, classified })
        : MessagingSlice.actions.fullClassifiedReject({ conversationId }),
      BookingSlice.actions.listBookingsSuccess({
        bookings: bookings.map((one) => ({ uuid: 'b1', createdAt: '2026-02-01', ...stay, ...one }) as Booking),
      }),
    ],
  });
  // The member may have come from either.
  await app.dispatch(navigateToRLXClassifiedDetail(RENTAL), navigateToBookingDetail({ uuid: 'b1' }));
  await app.dispatch(navigateToConversation(conversationId));
  return app;
}

const eventsOf = (word: string) => jest.mocked(trackQvlEvent).mock.calls.filter(([name]) => name.includes(word));

const sent = { status: 'sent' } as const;
const invited = (year: number) => ({ status: 'draft', inviteExpiresAt: `${year}-01-01T00:00:00Z` }) as const;
const detail = { name: 'BOOKING_DETAIL', params: { initialBooking: { uuid: 'b1' } } };
const calendar = { name: 'RLX_CLASSIFIED_DETAIL', params: { uuid: 'a1', slug: 'villa', isCalendarDisplayed: true } };
const older = { uuid: 'b0', status: 'declined', createdAt: '2026-01-15' } as const;
const paidLate = { ...sent, createdAt: '2026-01-10', sentAt: '2026-01-20' };

// prettier-ignore
test.each<[string, RegExp, Partial<Booking>[], string, object]>([
  ['host', /^Camille Durand souhaite réserver .* du 3 au 10 août 2026$/, [sent], 'Accepter ou Refuser', detail],
  ['guest', /demande de réservation à Antoine Morel/, [sent, older], 'Voir la demande', detail],
  ['guest', /demande de réservation à Antoine Morel/, [paidLate, older], 'Voir la demande', detail],
  ['guest', /^Antoine Morel n’a pas accepté/, [{ status: 'expired' }], 'Réserver', calendar],
  ['guest', /^Antoine Morel a décliné/, [older], 'Réserver', calendar],
  ['guest', /^Antoine Morel vous a invité/, [invited(2001)], 'Réserver', calendar],
  ['guest', /^Antoine Morel vous invite/, [invited(2999)], 'Réserver', { name: 'BOOKING_CREATION_FLOW', params: { bookingUuid: 'b1' } }],
  ['guest', /^Ne laissez pas cette location/, [], 'Réserver', calendar],
])('the %s reads %s, and its button leads on', async (member, text, bookings, button, route) => {
  const { dispatch } = await open(member, bookings);
  expect(screen.getByText(text)).toBeOnTheScreen();
  await pressButton(button);
  expect(navigationRef.getCurrentRoute()).toMatchObject(route);
  // What they were writing waits there.
  await dispatch(NavigationActions.back());
  expect(navigationRef.getCurrentRoute()?.name).toBe('CONVERSATION_SCREEN');
});

test('without the ad’s full record a guest books again, and a host answers and invites, in the ad’s currency', async () => {
  await open('guest', [older], null);
  await pressButton('Réserver');
  expect(navigationRef.getCurrentRoute()).toMatchObject(calendar);
  screen.unmount();

  const { actions, dispatch } = await open(
    'host',
    [{ ...invited(2001), classified: { currency: 'CHF' } as never }],
    null,
  );
  const date = `${new Date().getFullYear() + 1}-01-01`;
  const day = { date, isAvailable: true, isArrivalAllowed: true, isDepartureAllowed: true, priceNight: 120 };
  await dispatch(
    ClassifiedCalendarDaysSlice.actions.classifiedCalendarDaysSuccess({
      uuid: RENTAL.uuid,
      calendarDays: { [date]: day },
      from: date,
    }),
  );
  await pressButton('Inviter à réserver');
  expect(screen.getByText(/^120\sCHF$/)).toBeOnTheScreen();

  await dispatch(realtimeActions.updateFlags({ conversationId, flags: ['vacation_question'] }));
  const question = { classifiedId: RENTAL.uuid, memberId: GUEST.id, topic: 'calendar' } as const;
  expect(actions).toContainEqual(AskQuestionSlice.actions.getQuestionsRequest(question));
});

test('a card folds and unfolds, and is counted as viewed once', async () => {
  await open('host', [invited(2999)]);
  await pressButton('Masquer');
  expect(screen.getByTestId('widget-minimized')).toHaveTextContent(/^Vous avez invité Camille Durand.*Afficher$/);
  await pressButton('Afficher');
  expect(screen.getByRole('button', { name: 'Masquer' })).toBeOnTheScreen();
  expect(eventsOf('widget')).toEqual([['messaging - conversation with invite - widget viewed', { is_owner: true }]]);
});

const { RECO_REZO_TENANT_PACK: PACK, RECO_REZO_TENANT_PACK_V1: V1 } = NewFeaturesEnum;

test.each<[string, NewFeaturesEnum[], string, number, string | undefined]>([
  ['host', [], 'completed', 2, undefined],
  ['host', [PACK], 'completed', 0, undefined],
  ['host', [PACK], 'draft', 1, 'Découvrir le profil'],
  ['host', [V1], 'draft', 1, undefined],
  ['host', [V1], 'completed', 0, 'Consulter son dossier'],
  ['guest', [PACK, V1], 'completed', 2, undefined],
])('the %s, with %j, before a %s file of %d recommendations', async (member, flags, status, count, button) => {
  const { dispatch } = await open(member, [], { category: 'realestate__rent' });
  const memberToId = member === 'host' ? 'guest' : 'host';
  const tenantProfile = { status, recommendations: Array(count).fill({}), mainTenant: { memberId: memberToId } };
  await dispatch(
    ...flags.map((id) => FeatureFlagSlice.actions.setLocalFeatureFlag({ featureId: id, value: true })),
    TenantProfileSlice.actions.requestTenantProfileSuccess({ memberToId, tenantProfile } as never),
    TenantProfileSlice.actions.requestTenantProfileTokenSuccess({ memberToId, token: 'key' }),
  );

  expect(eventsOf('shared recommendations')).toHaveLength(button ? 1 : 0);
  if (!button) return expect(screen.queryByTestId('widget-maximized')).toBeNull();
  await pressButton(button);
  expect(navigationRef.getCurrentRoute()).toMatchObject({
    name: 'TENANT_FILE_SCREEN',
    params: { memberId: 'guest', shareableToken: 'key' },
  });
});
