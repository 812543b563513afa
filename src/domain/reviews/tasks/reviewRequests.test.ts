import type { Action } from '@reduxjs/toolkit';
import type { AccountName } from '@sandbox/accounts';
import { findAd } from '@sandbox/ads/ads';
import { memberUuid } from '@sandbox/members/members';
import { HOUSE, stayUuid } from '@sandbox/reviews/stays';
import { withSandbox } from '@sandbox/withSandbox';
import { signedInStore } from '@test/signedInStore';
import type { NewReview } from '../model/Review';
import { ReviewsSelectors as read, ReviewsSlice } from '../store/ReviewsSlice';

const sandbox = withSandbox();
const { actions } = ReviewsSlice;

// Timers stand still, so that no toast leaves before it is read. Requests need the others.
beforeEach(() => jest.useFakeTimers({ doNotFake: ['nextTick', 'setImmediate', 'queueMicrotask'] }));

const host = { memberToId: memberUuid('host') };
const house = { adOwnerId: host.memberToId, adId: findAd(HOUSE)!.uuid };
const bookingId = stayUuid('unreviewed');
const text = 'Tout était parfait, du premier au dernier jour : merci encore !';
const newReview: NewReview = { unicityId: bookingId, category: 'booking', rating: 4, text };

async function signIn(account: AccountName) {
  const { store, until, toasts } = await signedInStore(sandbox, account);
  /** Gives the state once no request waits any more. */
  async function run(...requests: Action[]) {
    requests.forEach((request) => store.dispatch(request));
    await until(({ Reviews }) => !JSON.stringify(Reviews).includes('"PENDING"'));
    return store.getState();
  }
  return { run, toasts };
}

test('lists asked for at once all arrive, each under its own member or ad', async () => {
  const { run } = await signIn('seller');
  const newcomer = { memberToId: memberUuid('pending') };
  const state = await run(
    actions.requestMemberReviews(host),
    actions.requestMemberReviews(newcomer),
    actions.requestAdReviews(house),
    actions.requestAdReviews({ ...house, adId: 'another' }),
  );

  expect(read.memberReviews(state, newcomer)).toEqual([]);
  expect(new Set(read.memberReviews(state, host)?.map(({ status }) => status))).toEqual(new Set(['accepted']));
  expect(read.memberQualities(state, host)?.[0]).toBe('Accueil chaleureux');
  expect(read.adReviews(state, house)?.map(({ rating }) => rating)).toEqual([5, 5, 3, 4, 5]);
  expect([read.adRating(state, house), read.houseQualities(state, house)?.[0]]).toEqual([4.4, 'Idéal en famille']);

  const later = await run(actions.clearSendStatus(), actions.requestMemberReviews(newcomer));
  expect(read.memberQualities(later, host)).toBe(read.memberQualities(state, host));
});

test('the review of a stay waits for the other side’s, which publishes both', async () => {
  const guest = await signIn('member');
  const opening = [
    actions.requestOwnBookingReview({ bookingId }),
    actions.requestQuestions({ category: 'booking', bookingId }),
  ];
  let state = await guest.run(...opening);
  expect(read.ownBookingReview(state)).toBeNull();

  const {
    id: questionId,
    definedAnswers: [chosen],
  } = read.questions(state)!.house![0];
  const ownWords = { text: 'Le hamac', isDefined: false };
  const answers = [{ questionId, questionAnswers: [{ text: chosen.id, isDefined: true }, ownWords] }];
  state = await guest.run(actions.sendReview({ ...newReview, answers }));
  expect(read.sentReview(state)).toMatchObject({
    status: 'waiting_for_back_review',
    answers: { house: { [questionId]: [{ text: chosen.text }, ownWords] } },
  });

  const owner = await signIn('host');
  state = await owner.run(...opening);
  expect([read.ownBookingReview(state), Object.keys(read.questions(state)!)]).toEqual([null, ['member']]);
  await owner.run(actions.sendReview(newReview));
  state = await owner.run(actions.clearSendStatus());
  expect([read.sendStatusType(state), read.sentReview(state)?.status]).toEqual(['IDLE', 'accepted']);

  state = await (await signIn('member')).run(opening[0]);
  expect(read.ownBookingReview(state)).toMatchObject({ status: 'accepted', rating: 4 });
});

test('a reply, refused once, shows on the profile and on the ad, and takes the error away', async () => {
  const { run, toasts } = await signIn('host');
  let state = await run(actions.requestMemberReviews(host), actions.requestAdReviews(house));
  const [{ id }, ...others] = read.adReviews(state, house)!;

  state = await run(actions.replyReview({ ...host, id, text: 'Merci' }));
  expect([read.replyStatusType(state), toasts()]).toEqual([
    'REJECTED',
    ['Réponse refusée\nÉcrivez au moins 50 caractères.'],
  ]);

  // Meanwhile the profile's list is being read, and comes as it was before.
  await sandbox.fault({ path: '/membership/public/reviews', method: 'GET', delay: 1000, body: [], times: 1 });
  state = await run(actions.requestMemberReviews(host), actions.replyReview({ ...host, id, text }));
  const answered = expect.objectContaining({ id, reply: expect.objectContaining({ text }) });
  expect(read.adReviews(state, house)).toEqual([answered, ...others]);
  expect(read.memberReviews(state, host)).toContainEqual(answered);
  expect([read.replyStatusType(state), toasts()]).toEqual(['RESOLVED', []]);
});

test.each([
  [{ status: 400, body: { error: { message: 'Trop de demandes' } } }, 'Trop de demandes'],
  [{ status: 404, body: {} }, 'Une erreur inconnue est survenue…'],
  [{ status: 204 }, 'Une erreur inconnue est survenue…'],
])('loads that meet %j end, keep what was held and are told once', async (fault, error) => {
  const { run, toasts } = await signIn('member');
  const held = read.memberReviews(await run(actions.requestMemberReviews(host)), host);
  await sandbox.fault({ path: '/membership/public', ...fault });
  const { Reviews } = await run(
    actions.requestMemberReviews(host),
    actions.requestAdReviews(house),
    actions.requestOwnBookingReview({ bookingId }),
    actions.requestQuestions({ category: 'booking', bookingId }),
  );

  expect(Reviews).toMatchObject({
    reviewsByMemberToId: { [host.memberToId]: { status: 'REJECTED', error, reviews: held } },
    reviewsByAdId: { [house.adId]: { status: 'REJECTED', error } },
    ownBookingReviewStatusText: error,
    questionsStatusText: error,
  });
  expect(toasts()).toEqual([error]);
});

test.each([
  ['send', actions.sendReview(newReview)],
  ['reply', actions.replyReview({ ...host, id: 'r1', text })],
])('an empty answer to a %s is a failure', async (name, request) => {
  const { run, toasts } = await signIn('member');
  await sandbox.fault({ path: '/membership/public/reviews', status: 200 });
  const error = 'Une erreur inconnue est survenue…';

  expect((await run(request)).Reviews).toMatchObject({
    [`${name}StatusType`]: 'REJECTED',
    [`${name}StatusText`]: error,
  });
  expect(toasts()).toEqual([error]);
});
