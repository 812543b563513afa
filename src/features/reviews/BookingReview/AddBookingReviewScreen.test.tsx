import { screen } from '@testing-library/react-native';
import type { Booking } from '@/domain/bookings/model/booking/Booking';
import { BookingDetailSlice } from '@/domain/bookings/store/BookingDetailSlice';
import type { Review } from '@/domain/reviews/model/Review';
import { ReviewsSlice } from '@/domain/reviews/store/ReviewsSlice';
import { NavigationActions } from '@/navigation/actions';
import { navigateToAddBookingReviewScreen } from '@/navigation/destinations/bookings';
import { typeInto, wait } from '@test/gestures';
import { ok, openReviewScreen, press, refused, route } from '@test/openReviewScreen';
import { pressBack } from '@test/pressBack';

beforeEach(() => jest.useFakeTimers({ now: new Date(2024, 6, 31, 23, 30) }));

const { sendReviewSuccess, requestAdReviews, requestMemberReviews } = ReviewsSlice.actions;
const { getBookingSuccess } = BookingDetailSlice.actions;

const member = (firstName: string, vanity = firstName.toLowerCase()) => ({ uuid: `${vanity}-id`, vanity, firstName });
const [CAMILLE, ANTOINE] = [member('Camille'), member('Antoine')];
const AS_HOST = { tenant: ANTOINE, landlord: CAMILLE };
const FIELD = 'Rédigez un avis public';
const QUESTION = { id: 'unknown', category: 'booking_house', defined_answers: [{ id: 'view', text: 'Belle vue' }] };

const booking = (fields?: object) =>
  ({
    uuid: 'b1',
    endedAt: new Date(2024, 6, 1).toISOString(),
    tenant: CAMILLE,
    landlord: ANTOINE,
    classified: { uuid: 'ad', slug: 'maison', category: 'vacations__rentals', type: 'offering' },
    ...fields,
  }) as unknown as Booking;
const written = (status: string) => ({ id: 'r1', unicityId: 'b1', status });

async function openStay({
  held = booking(),
  own = [] as object[],
  questions = [] as object[],
  ask = async () => ok(questions),
} = {}) {
  const post = jest.fn(async (..._: unknown[]) => ok(written('waiting_for_back_review')));
  const get = async (path: string) => (path === '/questions' ? ask() : ok(own));
  const app = await openReviewScreen(
    'ADD_BOOKING_REVIEW_SCREEN',
    { bookingId: 'b1', trackingParams: { source: 'mail' } },
    {
      clients: { membership: { get, post }, platform: { getBooking: async () => refused({}) } },
      given: [getBookingSuccess({ booking: held })],
    },
  );
  return { ...app, post };
}

const TOO_OLD = { endedAt: new Date(2024, 5, 30, 23).toISOString() };
const FOREIGN = { tenant: member('Marc') };

test.each([
  [TOO_OLD, [/délai est dépassé/]],
  [FOREIGN, [/sur ce séjour/]],
  [{ ...TOO_OLD, ...FOREIGN }, [/délai est dépassé/, /sur ce séjour/]],
  [{ uuid: 'another' }, [/Impossible de charger/]],
])('with %j it goes back once and says why', async (fields, reasons) => {
  const { toasts } = await openStay({ held: booking(fields) });
  expect(route()?.name).toBe('HELP');
  expect(toasts()).toEqual(reasons.map((reason) => expect.stringMatching(reason)));
});

test('the form waits for its questions, does without those that fail, and stays while they are asked for again', async () => {
  const answers: ((answer: ReturnType<typeof ok>) => void)[] = [];
  const ask = () => new Promise<ReturnType<typeof ok>>((resolve) => answers.push(resolve));
  const { dispatch } = await openStay({ ask });
  expect(screen.queryByLabelText(FIELD)).toBeNull();
  answers[0](refused({}));
  await wait();
  await typeInto(FIELD, 'Un séjour');

  await dispatch(NavigationActions.navigate({ routeName: 'CONTACT_MEMBER' }));
  await pressBack();
  expect([answers.length, screen.getByLabelText(FIELD).props.value]).toEqual([2, 'Un séjour']);
});

test('on the thirtieth day, a review is checked, sent with its answers in order, and thanked', async () => {
  const { post, events } = await openStay({ questions: [QUESTION] });
  const errors = () => screen.queryAllByRole('alert').map(({ props }) => props.children);
  await typeInto(FIELD, 'a'.repeat(49));
  await press('Suivant');
  expect(errors()).toEqual([expect.stringMatching(/au moins une réponse/), expect.stringMatching(/50 caractères/)]);

  await typeInto(FIELD, 'a'.repeat(50));
  await press('Autre', 'checkbox');
  await press('Belle vue', 'checkbox');
  expect(errors()).toEqual([]);
  await typeInto('Autre', 'Ok');
  await press('Suivant');
  expect(errors()).toEqual(['Veuillez saisir au moins 3 caractères']);

  await typeInto('Autre', 'Top');
  await press('Suivant');
  const questionAnswers = [
    { text: 'Top', isDefined: false },
    { text: 'view', isDefined: true },
  ];
  const answers = [{ questionId: 'unknown', questionAnswers }];
  expect(post.mock.calls).toEqual([
    ['/reviews', { data: { unicityId: 'b1', category: 'booking', rating: 5, text: 'a'.repeat(50), answers } }],
  ]);
  expect(events('reviews - confirmation review page viewed')).toEqual([
    { member_type: 'tenant', review_category: 'booking', source: 'mail' },
  ]);
  await wait();
  await pressBack();
  expect(route()?.name).toBe('HELP');
});

test('the form outlives a screen above it and another stay’s answers; an unchosen "Autre" no longer counts', async () => {
  const { post, dispatch } = await openStay({ questions: [QUESTION] });
  await typeInto(FIELD, 'a'.repeat(50));
  for (const name of ['Belle vue', 'Autre', 'Autre']) await press(name, 'checkbox');
  await dispatch(NavigationActions.navigate({ routeName: 'CONTACT_MEMBER' }));
  await dispatch(getBookingSuccess({ booking: booking({ uuid: 'b2' }) }), NavigationActions.back());
  await dispatch(sendReviewSuccess({ unicityId: 'b2' } as Review & { unicityId: string }));
  expect(screen.queryByText(/^Merci/)).toBeNull();

  await press('Suivant');
  const answers = [{ questionAnswers: [{ text: 'view' }] }];
  expect(post.mock.calls).toMatchObject([['/reviews', { data: { text: 'a'.repeat(50), answers } }]]);
});

test('a half-written review waits under that of another stay, which a link has opened', async () => {
  const { dispatch } = await openStay();
  await typeInto(FIELD, 'Un séjour');
  const other = booking({ uuid: 'b2' });
  await dispatch(getBookingSuccess({ booking: other }), navigateToAddBookingReviewScreen({ bookingId: 'b2' }));
  expect(screen.getByLabelText(FIELD)).toHaveDisplayValue('');
  await dispatch(NavigationActions.back());
  await wait();
  expect(screen.getByLabelText(FIELD)).toHaveDisplayValue('Un séjour');
});

const toAd = (adOwnerId: string) => [{ name: 'RLX_CLASSIFIED_DETAIL' }, requestAdReviews({ adOwnerId, adId: 'ad' })];
const toProfile = ({ uuid, vanity }: typeof CAMILLE) => [
  { name: 'USER_PROFILE', params: { vanity, shouldScrollToReviews: true } },
  requestMemberReviews({ memberToId: uuid }),
];

test.each<[object, string, string, object[]]>([
  [{}, 'waiting_for_back_review', 'Voir votre avis', toAd(ANTOINE.uuid)],
  [{}, 'accepted', 'Lire l’avis de Antoine', toProfile(CAMILLE)],
  [AS_HOST, 'waiting_for_back_review', 'Voir votre avis', toProfile(ANTOINE)],
  [AS_HOST, 'accepted', 'Lire l’avis de Antoine', toAd(CAMILLE.uuid)],
  [{}, 'accepted', 'Envoyer un message privé', [{ name: 'CONTACT_MEMBER', params: { vanity: 'antoine' } }]],
])('a stay %j already reviewed (%s) shows the sheet, where "%s" leads on', async (parties, status, name, next) => {
  const { actions } = await openStay({ held: booking(parties), own: [written(status)] });
  await press(name);
  await wait();
  const [screenInFront, ...requests] = next;
  expect(route()).toMatchObject(screenInFront);
  expect(actions).toEqual(expect.arrayContaining(requests));
});

test('the sheet of a review that was written waits for no question', async () => {
  await openStay({ own: [written('accepted')], ask: () => new Promise(() => {}) });
  expect(screen.getByText('Lire l’avis de Antoine')).toBeOnTheScreen();
});

test('the sheet doesn’t close a screen that comes to cover it', async () => {
  const { dispatch } = await openStay({ own: [written('accepted')] });
  await dispatch(NavigationActions.navigate({ routeName: 'CONTACT_MEMBER' }));
  await wait();
  expect(route()?.name).toBe('CONTACT_MEMBER');
});

test('whoever comes back from the private message finds the sheet, and leaves the form with it', async () => {
  const { dispatch } = await openStay({ own: [written('waiting_for_back_review')] });
  await press('Envoyer un message privé');
  await wait();
  await dispatch(NavigationActions.back());
  await wait();
  expect(screen.getByText('Voir votre avis')).toBeOnTheScreen();
  await pressBack();
  await wait();
  expect(route()?.name).toBe('HELP');
});
