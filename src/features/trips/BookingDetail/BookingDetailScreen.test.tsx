/*
 * Tests the booking detail screen as its host and as its guest see it: opening, reading again,
 * accepting, refusing, cancelling and contacting. A test opens the screen through the shared
 * helper, plays the server's answers as slice actions, then checks the lines on screen, the
 * actions sent or the events tracked. The clock is fake, so the time left and the closing of
 * sheets move on only when a test advances it. Counts of sent actions run from the opening, so the
 * first read of the booking is part of them.
 */
import type { Action } from '@reduxjs/toolkit';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { createConversationRequest } from '@/core/createConversationRequest';
import type { User } from '@/core/member/User';
import { BookingDetailSlice } from '@/domain/bookings/store/BookingDetailSlice';
import { readStaysInFront } from '@/domain/bookings/tasks/readStaysInFront';
import { PhoneNumberAccessSlice } from '@/domain/classified/store/PhoneNumberAccessSlice';
import { StripeAccountSlice } from '@/domain/payments/store/StripeAccountSlice';
import { StripeIbanAccountSlice } from '@/domain/payments/store/StripeIbanAccountSlice';
import { FeatureFlagSlice } from '@/flags/FeatureFlagSlice';
import { NewFeaturesEnum } from '@/flags/NewFeaturesEnum';
import { NavigationActions } from '@/navigation/actions';
import { navigateToBookingDetailAction } from '@/navigation/destinations/bookings';
import { navigateToRLXClassifiedDetail } from '@/navigation/destinations/classifiedDetail';
import { trackQvlEvent } from '@/tracking/trackQvlEvent';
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
// Calls to the mocked tracker would pile up from one test to the next, and events() must see those
// of the current test only.
beforeEach(() => {
  jest.useFakeTimers({ now: new Date(june(20)) });
  jest.mocked(trackQvlEvent).mockClear();
});

const { actions } = BookingDetailSlice;
const off = (featureId: NewFeaturesEnum) => FeatureFlagSlice.actions.setLocalFeatureFlag({ featureId, value: false });
/**
 * Leaves out what other parts of the app track. Each entry is one call, as a name followed by its
 * properties.
 */
const events = () => jest.mocked(trackQvlEvent).mock.calls.filter(([name]) => name.startsWith('vacation booking'));
const linesLike = (pattern: RegExp) => linesOnScreen().filter((line) => pattern.test(line));

/**
 * Stops while the first read is unanswered, so a test can answer with a failure or with nothing at
 * all.
 */
const fromLink = (member: User, given?: Action[]) =>
  openTripsScreen('BOOKING_DETAIL', { initialBooking: { uuid: 'b1' }, origin: 'mail' }, member, given);

/**
 * Answers the first read with the given fields, then lets 300 ms pass before the test goes on. The
 * timers run inside act so that React applies the updates they cause.
 */
async function open(member: User, fields?: object, given?: Action[]) {
  const opened = await fromLink(member, given);
  await opened.dispatch(actions.getBookingSuccess({ booking: bookingWith(fields) }));
  await act(async () => jest.advanceTimersByTime(300));
  return opened;
}

test.each([
  [HOST, 'my bookings', 1],
  [GUEST, 'my trips', 0],
])(
  'from a link, the view is recorded once and only a host’s payout account is fetched',
  async (member, list, nbFetches) => {
    const { dispatch, sent } = await open(member, { status: 'paidUpcoming' });
    // A second answer with another status must not record a second view: the single event keeps
    // the status of the first, where paidUpcoming is tracked as paid.
    await dispatch(actions.getBookingSuccess({ booking: bookingWith({ status: 'canceled' }) }));
    expect(sent(StripeAccountSlice.actions.getStripeAccountRequest)).toHaveLength(nbFetches);
    expect(sent(StripeIbanAccountSlice.actions.getStripeIbanAccountRequest)).toHaveLength(nbFetches);
    expect(events()).toEqual([
      [
        `vacation booking - ${list} - details`,
        { ad_id: 'a1', ad_slug: 'villa', booking_status: 'paid', booking_origin: 'mail', booking_id: 'b1' },
      ],
    ]);
  },
);

test('a failure never shows the booking of an earlier visit, and is still there after another screen', async () => {
  // The store still holds this other booking when the screen for b1 opens.
  const earlier = actions.getBookingSuccess({ booking: bookingWith({ uuid: 'other' }) });
  const { dispatch, sent } = await fromLink(GUEST, [earlier]);
  await dispatch(actions.getBookingError({ error: { title: 'Introuvable' } }));
  await dispatch(NavigationActions.navigate({ routeName: 'MY_CLASSIFIEDS' }));
  await dispatch(NavigationActions.back());
  // The pattern also looks for the ad button, which would be there if the earlier booking were
  // drawn. Finding the error title alone rules that out.
  expect(linesLike(/Introuvable|Voir l’annonce/)).toEqual(['Introuvable']);
  await press('Réessayer');
  // The opening and the retry make two, so coming back to the screen after a failure didn't read
  // by itself.
  expect(sent(actions.getBookingRequest)).toHaveLength(2);
});

test.each([
  ['comes back', [actions.getBookingSuccess({ booking: bookingWith({ status: 'paidUpcoming' }) })], [/^Contacter A/]],
  ['fails', [actions.getBookingError({ error: { title: 'Panne' } })], [/^Panne$/]],
])('a stay that another one has replaced meanwhile is read again, once, and %s', async (_, answers, lines) => {
  const { dispatch, sent } = await open(GUEST, { status: 'paidUpcoming' });
  await dispatch(NavigationActions.navigate({ routeName: 'MY_CLASSIFIEDS' }));
  const other = { uuid: 'other' };
  // Another stay takes the place of b1 in the store, and then its next read fails, which leaves an
  // error there that b1 must not display.
  await dispatch(
    actions.getBookingRequest({ booking: other }),
    actions.getBookingSuccess({ booking: bookingWith(other) }),
  );
  await dispatch(actions.getBookingRequest({ booking: other }), actions.getBookingError({ error: { title: 'Autre' } }));
  // One read from the opening and two dispatched by this test. The return below must add exactly
  // one, hence the 4 at the end.
  expect(sent(actions.getBookingRequest)).toHaveLength(3);

  await dispatch(NavigationActions.back());
  expect(linesLike(/Autre|échoué|Réessayer/)).toEqual([]);
  await dispatch(...answers);
  await act(async () => jest.advanceTimersByTime(300));
  for (const line of lines) expect(linesLike(line)).toHaveLength(1);
  expect(sent(actions.getBookingRequest)).toHaveLength(4);
});

/**
 * The payout date lies on the day before the clock's june(20), so the host reads that money is
 * waiting. The row further down with june(20, 1) expects no such line.
 */
const APPROVED = { status: 'approvedInProgress', approvedAt: june(2), payLandlordAt: june(19, 23) };
const DECLINED = { status: 'declined', declinedAt: june(3), declineType: 'other', declineReason: 'Travaux prévus' };
const LACKS_IBAN = readiness('account_missing_iban');
/**
 * Picks the lines that differ between sides and states, and leaves the rest of the page out of the
 * comparison. The name pattern matches both “Camille D.” and “Camille Durand”, so the rows show
 * when a surname is given in full. The optional e covers the feminine wording for the host and the
 * masculine one for the guest.
 */
const TELLING =
  /^(Envoyée?|Acceptée?|Refusée?|Annulée?) :|^(Camille|Antoine) [DG]|^Contacter|vous attendent|^Obligations|^Travaux|refusée par|avez refusé|^Répondre/;
const LEGALS = 'Obligations légales et sociales';

// Order counts, since the filtered lines are compared as a list. In these rows the full surname
// comes only with an approved booking, and the contact button also needs a phone number. The host
// reads back the reason given for a refusal, or a general sentence when it is empty, while the
// guest reads a general sentence and not the reason. An expired request is told to the guest as
// cancelled, with the expiry date.
test.each([
  [HOST, { tenantMessage: 'Bonjour' }, ['Camille D.', 'Répondre au message', LEGALS, 'Envoyée : 01/06/2024']],
  [GUEST, { tenantMessage: 'Bonjour' }, ['Antoine G.', 'Envoyé : 01/06/2024']],
  [
    HOST,
    APPROVED,
    [
      '90,00 € vous attendent',
      'Camille Durand',
      'Contacter Camille',
      LEGALS,
      'Envoyée : 01/06/2024',
      'Acceptée : 02/06/2024',
    ],
  ],
  [
    HOST,
    { ...APPROVED, payLandlordAt: june(20, 1), tenant: { ...GUEST, phone: {} } },
    ['Camille Durand', LEGALS, 'Envoyée : 01/06/2024', 'Acceptée : 02/06/2024'],
  ],
  [GUEST, APPROVED, ['Antoine Girard', 'Contacter Antoine', 'Envoyé : 01/06/2024', 'Accepté : 02/06/2024']],
  [HOST, DECLINED, ['Travaux prévus', 'Camille D.', LEGALS, 'Envoyée : 01/06/2024', 'Refusée : 03/06/2024']],
  [
    HOST,
    { ...DECLINED, declineReason: '' },
    [
      'Vous avez refusé la demande de réservation.',
      'Camille D.',
      LEGALS,
      'Envoyée : 01/06/2024',
      'Refusée : 03/06/2024',
    ],
  ],
  [
    GUEST,
    DECLINED,
    [
      'Votre demande de réservation a été refusée par le propriétaire.',
      'Antoine G.',
      'Envoyé : 01/06/2024',
      'Refusé : 03/06/2024',
    ],
  ],
  [
    GUEST,
    { ...APPROVED, status: 'canceled', canceledAt: june(5) },
    ['Antoine G.', 'Envoyé : 01/06/2024', 'Annulé : 05/06/2024'],
  ],
  [GUEST, { status: 'expired', expiredAt: june(4) }, ['Antoine G.', 'Envoyé : 01/06/2024', 'Annulé : 04/06/2024']],
])('what each side reads of a booking, case %#', async (member, fields, lines) => {
  await open(member, fields, [LACKS_IBAN]);
  expect(linesLike(TELLING)).toEqual(lines);
});

test('an overdue payout asks for the IBAN once it is known to lack, until it is given', async () => {
  const { dispatch } = await open(HOST, { ...APPROVED, classified: { uuid: 'a1', currency: 'CHF' } });
  // Until the readiness has been read, an overdue payout alone doesn't ask for anything.
  expect(linesLike(/IBAN/)).toEqual([]);
  await dispatch(LACKS_IBAN);
  // The amount takes the currency of the booking's ad.
  expect(linesLike(/vous attendent/)).toEqual(['90,00 CHF vous attendent']);
  await press('Renseignez votre IBAN');
  await dispatch(readiness('account_ready'));
  await act(async () => jest.advanceTimersByTime(2000));
  expect(linesLike(/IBAN/)).toEqual([]);
});

// With 30 hours left the wording depends on what is known of the ad, as the first two rows show.
// The third row expects no time at all but still a way to refuse, and an approved booking has
// neither. The pattern also covers the ad button, so these lists prove that the host's footer
// lacks it.
test.each([
  [{}, ['Faites vite ! Il ne vous reste que 30 heures pour accepter la demande !', 'Refuser']],
  [{ classified: { uuid: 'a1' } }, ['Refuser', 'Il reste 30 heures pour répondre']],
  [{ expiredAt: june(20, 11) }, ['Refuser']],
  [APPROVED, []],
])('the host’s footer for %j', async (fields, lines) => {
  await open(HOST, fields);
  expect(linesLike(/reste (que )?\S+ (heures|secondes)|^Refuser$|^Voir l’annonce$/)).toEqual(lines);
});

test('whoever looks at the ad comes back to the booking, also with the ad open below it', async () => {
  const { dispatch } = await open(GUEST);
  await dispatch(navigateToRLXClassifiedDetail({ uuid: 'a1', slug: 'villa' }));
  await dispatch(navigateToBookingDetailAction({ uuid: 'b1' }));
  // The whole route is kept and compared after going back, not just its name, so another booking
  // screen with other parameters would fail the test.
  const booking = route();
  await press('Voir l’annonce');
  expect(route()?.name).toBe('RLX_CLASSIFIED_DETAIL');
  await dispatch(NavigationActions.back());
  expect(route()).toEqual(booking);
});

/**
 * Turns off the workflow that approves without an IBAN. With it off, a missing IBAN leads to the
 * payout step, whereas the first row below goes on to the approval.
 */
const WITH_IBAN = off(NewFeaturesEnum.VACATION_RENTAL_NEW_APPROVAL_WORKFLOW_NO_IBAN);
test.each([
  ['approval', [readiness('account_missing_iban')]],
  ['approval', [readiness('account_incompatible'), payoutAccount('enabled')]],
  ['approval', [WITH_IBAN, readiness('account_required'), payoutAccount('enabled')]],
  ['identity', [readiness('account_incomplete'), payoutAccount('enabled')]],
  ['payout', [readiness('account_incompatible'), payoutAccount('pending')]],
  ['payout', [WITH_IBAN, readiness('account_missing_iban'), payoutAccount('none')]],
  ['payout', [WITH_IBAN, payoutAccount('uncompleted')]],
])('approving leads to the %s once it is known, case %#', async (road, answers) => {
  const { sent, dispatch } = await open(HOST);
  await press('Accepter la demande');
  // The first press comes before the account is known, and nothing may ask for an IBAN on a guess.
  expect(linesLike(/IBAN/)).toEqual([]);
  await dispatch(...answers);
  if (road === 'approval') await press('Accepter la demande');
  // The computed key overrides one zero: for payout, the expected result is approval 0, identity 0
  // and payout 1. Each row thus proves that its road is taken and the two others aren't.
  expect({
    approval: sent(actions.approveBookingRequest).length,
    identity: linesLike(/^Accepter la demande de réservation$/).length,
    payout: linesLike(/^Ajoutez votre IBAN$|^Voir vos réservations$|^Finaliser$/).length,
  }).toEqual({ approval: 0, identity: 0, payout: 0, [road]: 1 });
});

const READINESS_FAILURE = StripeIbanAccountSlice.actions.getStripeIbanAccountFailure({ error: {} });
// The payout account decides when the readiness fails to load: an enabled one lets the host
// accept, a pending or absent one makes the next press read the readiness again. The rows with an
// earlier readiness show that a remembered value doesn't settle it.
test.each([
  ['accepts', [], [READINESS_FAILURE, payoutAccount('enabled')]],
  ['accepts', [readiness('account_required')], [READINESS_FAILURE, payoutAccount('enabled')]],
  ['asks again', [], [payoutAccount('pending'), READINESS_FAILURE]],
  ['asks again', [readiness('account_incompatible')], [payoutAccount('none'), READINESS_FAILURE]],
])('while the readiness can’t be read, the account %s, case %#', async (outcome, given, answers) => {
  const { sent, dispatch } = await open(HOST, {}, given);
  await press('Accepter la demande');
  await dispatch(answers[0]);
  // One answer out of two isn't enough to approve.
  expect(sent(actions.approveBookingRequest)).toEqual([]);
  await dispatch(answers[1]);
  await press('Accepter la demande');
  // One readiness request belongs to the opening, so it is taken off to count only what the second
  // press asks.
  expect({
    accepts: sent(actions.approveBookingRequest).length,
    'asks again': sent(StripeIbanAccountSlice.actions.getStripeIbanAccountRequest).length - 1,
    sheets: linesLike(/^Accepter la demande de réservation$|IBAN/).length,
  }).toEqual({ accepts: 0, 'asks again': 0, sheets: 0, [outcome]: 1 });
});

test('what a host lacked is read again, and turning to the refusal ends the wait', async () => {
  // Both answers date from before the opening and say that something is lacking, so the press on
  // accept has to wait for a fresh reading.
  const earlier = [readiness('account_required'), payoutAccount('none')];
  const { sent, dispatch } = await open(HOST, {}, earlier);
  await press('Accepter la demande');
  await press('Refuser');
  await dispatch(readiness('account_ready'));
  // The host has turned to the refusal meanwhile, so a favourable answer must not approve behind
  // the open sheet.
  expect(sent(actions.approveBookingRequest)).toEqual([]);
  await press('J’ai changé d’avis');
  await act(async () => jest.advanceTimersByTime(2000));
  await press('Accepter la demande');
  expect(sent(actions.approveBookingRequest)).toHaveLength(1);
});

test('read again after an absence, a stay keeps its pending answer and forgets none', async () => {
  const { store, sent, dispatch } = await open(HOST, {}, [readiness('account_ready')]);
  await press('Accepter la demande');
  // Calls the task directly instead of leaving the screen and coming back, while the approval is
  // still unanswered.
  await act(async () => readStaysInFront());
  expect(sent(actions.getBookingRequest)).toHaveLength(2);
  expect(store.getState().BookingDetail.approveStatus).toBe('PENDING');

  await dispatch(actions.approveBookingSuccess({ booking: bookingWith({ ...APPROVED, updatedAt: june(20) }) }));
  // This answer to the second read arrives after the approval and lacks its later updatedAt. It
  // must not put the booking back to its state before the approval.
  await dispatch(actions.getBookingSuccess({ booking: bookingWith() }));
  expect(store.getState().BookingDetail.booking?.status).toBe(APPROVED.status);
});

test('at each return a stay is read again, which alone closes a refusal that is being written', async () => {
  const { dispatch, sent } = await open(HOST, {}, [off(NewFeaturesEnum.RLX__BOOKING_DECLINE_FRICTION__MONEY)]);
  await press('Refuser');
  await press('Autre', 'radio');
  fireEvent.changeText(screen.getByLabelText('Motif personnalisé'), 'Travaux');
  await dispatch(NavigationActions.navigate({ routeName: 'MY_CLASSIFIEDS' }));
  await dispatch(NavigationActions.back());
  // The opening and the return. Going back is enough to read the stay again, even with a refusal
  // half written.
  expect(sent(actions.getBookingRequest)).toHaveLength(2);

  await dispatch(actions.getBookingError({ error: {} }));
  // A read that fails tells nothing about the stay, so the words typed so far remain. Only the
  // successful answer below, with a cancelled booking, closes the refusal.
  expect(screen.getByLabelText('Motif personnalisé')).toHaveDisplayValue('Travaux');
  await dispatch(actions.getBookingSuccess({ booking: bookingWith({ status: 'canceled' }) }));
  await act(async () => jest.advanceTimersByTime(2000));
  expect(linesLike(/^Refuser/)).toEqual([]);
});

// The request starts with 30 hours left. After 20 hours of 3,600,000 ms each, the text must say
// 10.
test('the time that is left is counted anew', async () => {
  await open(HOST);
  await act(async () => jest.advanceTimersByTime(20 * 3_600_000));
  expect(linesLike(/Faites vite/)).toEqual([expect.stringContaining(' 10 heures ')]);
});

test('a refusal sends only the words of the reason that is finally chosen, once, and keeps them if it fails', async () => {
  const { dispatch, sent } = await open(HOST);
  await press('Refuser');
  expect(linesLike(/passer à côté|Exception/)).toEqual([
    'Vous allez passer à côté de cette réservation de Camille Durand d’une valeur de 300,50 €.',
  ]);
  // The first press passes the warning about the lost amount. The button of the same name that
  // follows stays disabled until a reason is chosen.
  await press('Refuser la réservation');
  expect(screen.getByRole('button', { name: 'Refuser la réservation' })).toBeDisabled();
  await press('Autre', 'radio');
  fireEvent.changeText(screen.getByLabelText('Motif personnalisé'), 'Travaux');
  // Leaves “Travaux” written under a reason that is no longer selected. The first request must
  // therefore carry an undefined declineReason.
  await press(/pas disponible/, 'radio');
  // Unticks the box, which gives isPeriodUnavailable false in the request.
  await press(/Afficher automatiquement/, 'checkbox');
  await press('Refuser la réservation');
  // A second press while the first request is unanswered must not send another. The two requests
  // expected below come from this reason and from the attempt after the failure.
  await press('Refuser la réservation');
  await dispatch(actions.declineBookingError({ uuid: 'b1', error: {} }));
  // The text typed before the failure is still held, so choosing this reason again sends it
  // without retyping.
  await press('Autre', 'radio');
  await press('Refuser la réservation');

  expect(sent(actions.declineBookingRequest)).toMatchObject([
    { declineType: 'calendar_not_up_to_date', isPeriodUnavailable: false, declineReason: undefined },
    { declineType: 'other', declineReason: 'Travaux' },
  ]);
  // Drops the view event of the opening, then keeps the middle of each name: “vacation booking -
  // decline friction viewed” gives “decline friction viewed”. The failed attempt adds no event to
  // the three steps.
  expect(
    events()
      .slice(1)
      .map(([name]) => name.split(' - ')[1]),
  ).toEqual(['decline button clicked', 'decline friction viewed', 'decline reasons viewed']);
});

test('without the friction step, the seven reasons come at once', async () => {
  await open(HOST, {}, [off(NewFeaturesEnum.RLX__BOOKING_DECLINE_FRICTION__MONEY)]);
  await press('Refuser');
  expect(screen.getAllByRole('radio')).toHaveLength(7);
  // Flattening puts names and properties in one list, so the name can be searched for directly.
  expect(events().flat()).not.toContain('vacation booking - decline friction viewed');
});

// Confirming a cancellation first reads the booking again, because the host may have accepted
// meanwhile. A request that is still open is then cancelled at once, while an accepted one must be
// confirmed anew with its cost.
test.each([
  ['is cancelled', {}, 1],
  ['asks again, with its price, once the host has accepted', { status: 'approvedUpcoming' }, 0],
])('a request whose state can’t be read isn’t cancelled; then it %s', async (_, fields, nbCancellations) => {
  const { dispatch, sent } = await open(GUEST);
  await press(/^Annuler/);
  await press('Annuler la réservation');
  await dispatch(actions.getBookingError({ error: {} }));
  await press('Annuler la réservation');
  // The opening and one read for each of the two confirmations. The first of these failed, and
  // that alone must not cancel anything.
  expect(sent(actions.getBookingRequest)).toHaveLength(3);
  expect(sent(actions.cancelBookingRequest)).toEqual([]);

  await dispatch(actions.getBookingSuccess({ booking: bookingWith(fields) }));
  expect(sent(actions.cancelBookingRequest)).toHaveLength(nbCancellations);
  // The remaining steps concern only the row where the host has accepted.
  if (nbCancellations) return;
  await act(async () => jest.advanceTimersByTime(2000));
  await press(/^Annuler/);
  expect(linesLike(/ne seront pas remboursés/)).toHaveLength(1);
});

test('a host’s cancellation is a message to the moderators', async () => {
  const { sent } = await open(HOST, { status: 'paidUpcoming' });
  await press(/^Annuler/);
  expect(linesLike(/ne seront pas remboursés/)).toEqual([]);
  await press('Annuler la réservation');
  expect(sent(actions.cancelBookingRequest)).toEqual([]);
  // The message must name the guest's host and end with the path of the booking. In the pattern,
  // [^]* also crosses line breaks, which a dot wouldn't.
  expect(route()).toMatchObject({
    name: 'SUPPORT_MESSAGE',
    params: {
      defaultTopic: 'classified-vacations-rental',
      reportedBooking: { uuid: 'b1' },
      defaultMessage: expect.stringMatching(/Antoine Girard\n[^]*\n\/ui\/booking\/b1\/trip$/),
    },
  });
});

// Each row pairs a member with the identifier and the phone link of the other side, so a mix-up of
// the two would fail.
test.each([
  [HOST, 'guest', 'sms:+33639980002'],
  [GUEST, 'host', 'sms:+33639980001'],
])('each side reaches the other', async (member, correspondantId, link) => {
  const { sent } = await open(member, APPROVED);
  await press('Envoyer un message');
  expect(sent(createConversationRequest)).toEqual([{ classifiedId: 'a1', correspondantId }]);
  await press(/^Contacter/);
  await press(/SMS/);
  // The chosen link goes out with the ad's slug in a request for access to the number.
  expect(sent(PhoneNumberAccessSlice.actions.requestPhoneNumberAccess)).toEqual([{ slug: 'villa', link }]);
});
