/*
 * Drives the combined slice of professional profiles with plain actions and reads the results
 * through its selectors. The tests follow a profile through creation, updates, reviews and ads,
 * and end with its links to its owner and to the current user. `stateOfPros` keeps the state
 * between calls, so the order of the `after` calls within a test matters: each starts where the
 * last one stopped.
 */
import type { UnknownAction } from '@reduxjs/toolkit';
import { CurrentUserSlice } from '@/core/member/CurrentUserSlice';
import type { User } from '@/core/member/User';
import type { RootState } from '@/core/storeAccess';
import type { Classified } from '@/domain/classified/model/records/Classified';
import { normalizeProProfile } from '@/domain/members/model/pro/ProProfileResponse';
import type { ProProfileReview, ProProfileReviewAnswer } from '@/domain/members/model/pro/ProProfileReview';
import { UserProfileSlice } from '@/domain/members/store/UserProfileSlice';
import { startStore } from '@test/startStore';
import { hasProSubscriptionSelector } from './profile/profileProSelectors';
import { NEW_ACCOUNT_FAKE_ID } from './profile/ProProfileState';
import { proProfileSelector, proProfileSlice } from './proProfileSlice';

const { actions } = proProfileSlice;
const { profile, proProfileClassifieds: ads, proProfileClassifiedsByStatus: tabs } = proProfileSelector;

const id = 'bakery';
const of = { proProfileId: id };
const error = { title: 'Refusé' };
const review = (reviewId: string) => ({ id: reviewId, profileId: id }) as ProProfileReview;
const ad = (uuid: string) => ({ uuid }) as Classified;

/** The reducers alone, so that no worker answers for the test. */
function stateOfPros(start: RootState = startStore().store.getState()) {
  // Held by the returned function across its calls, and changed by each. The rest of the state
  // stays as it was at the start, so data of other slices must be in `start` beforehand.
  let { ProProfile } = start;
  return (...next: UnknownAction[]): RootState => {
    ProProfile = next.reduce(proProfileSlice.reducer, ProProfile);
    return { ...start, ProProfile };
  };
}

test('a creation is followed under a stand-in id, until the profile has its own', () => {
  const after = stateOfPros();
  const creation = actions.updateProfilePro({ proProfile: { id: '', title: 'Pains' } });

  const refused = after(
    creation,
    actions.updateProfileProFailure({ proProfileId: NEW_ACCOUNT_FAKE_ID, errors: error }),
  );
  expect(profile.proProfilePostError(refused, NEW_ACCOUNT_FAKE_ID)).toBe(error);
  expect(after(creation).ProProfile.byProProfileId).toEqual({
    [NEW_ACCOUNT_FAKE_ID]: { profile: { postStatus: { type: 'PENDING' } } },
  });
  expect(after(actions.updateProfileProSuccess({ id, title: 'Pains' })).ProProfile.byProProfileId).toEqual({
    [id]: { profile: { postStatus: { type: 'RESOLVED' }, item: { id, title: 'Pains' } } },
  });
});

test('a record merges into the held one, but an erased place and an ended subscription stay gone', () => {
  const after = stateOfPros();
  const location = { address: 'Lyon', latitude: 45, longitude: 4, placeId: 'lyon' };
  const state = after(
    actions.profileProSuccess(normalizeProProfile({ id, title: 'Pains', location, activeSubscriptionId: 'plan' })),
    actions.requestProfilePro(of),
    actions.updateProfileProStatus({ id, status: 'unpublished' }),
    actions.updateProfileProStatusSuccess(normalizeProProfile({ id, status: 'unpublished' })),
  );
  // The title was missing from the last answer and stays, while the place and the subscription,
  // missing just the same, are cleared: after `normalizeProProfile`, those two absences count as
  // news.
  expect(profile.proProfileItem(state, id)).toMatchObject({
    title: 'Pains',
    status: 'unpublished',
    location: undefined,
    activeSubscriptionId: undefined,
  });
  // Loading, saving and publishing each have a status: the first still waits, the second was never
  // asked for, the third is done.
  const statuses = [profile.proProfileGetStatus, profile.proProfilePostStatus, profile.proProfileStatusPostStatus];
  expect(statuses.map((select) => select(state, id))).toEqual(['PENDING', undefined, 'RESOLVED']);
});

test('the list of a member without a profile ends resolved', () => {
  // An empty list has no profile to tell whose it is, so the member's id comes as a second
  // argument.
  const state = stateOfPros()(actions.requestProProfileList({ memberId: 'm' }), actions.proProfileListSuccess([], 'm'));
  expect([profile.proProfileListGetStatus(state, 'm'), profile.proProfileListItems(state, 'm')]).toEqual([
    'RESOLVED',
    [],
  ]);
});

test.each([
  actions.profileProSuccess(undefined),
  actions.updateProfileProSuccess({ title: 'Pains' }),
  actions.profileProFailure({ proProfileId: '', error }),
  actions.requestProfilePro({ proProfileId: '__proto__' }),
])('$type without a usable id changes nothing', (action) => {
  expect(stateOfPros()(action).ProProfile.byProProfileId).toEqual({});
  // As a key, `__proto__` leads to the prototype that plain objects have in common, so a write
  // under it would show up on this new object.
  expect({}).not.toHaveProperty('profile');
});

test('reviews grow under a status of their own, take an answer, and start again with page 1', () => {
  const after = stateOfPros();
  const ask = (page: number) => actions.requestProProfileReviewList({ ...of, pagination: { page, perPage: 1 } });
  const page = (number: number, reviewId: string) =>
    actions.proProfileReviewListSuccess({
      ...of,
      reviews: [review(reviewId)],
      pagination: { page: number, nextPage: 2 },
    });
  const reviewAnswer = { id: 'thanks', reviewId: 'b' } as ProProfileReviewAnswer;
  const answered = actions.postReviewAnswerSuccess({ ...of, reviewAnswer });

  expect(profile.reviews(after(answered), id)).toBeUndefined();
  const growing = after(ask(1), page(1, 'a'), ask(2));
  expect([profile.reviewsStatusType(growing, id), profile.reviewsNextPageStatusType(growing, id)]).toEqual([
    'RESOLVED',
    'PENDING',
  ]);

  // A newer review has pushed the first one into the second page too.
  const whole = after(page(2, 'a'), page(2, 'b'), answered, ask(1));
  // `a` came twice and is listed once, the answer is attached to `b`, and the new request for page
  // 1 has not emptied the list.
  expect(profile.reviews(whole, id)).toEqual([review('a'), { ...review('b'), answer: reviewAnswer }]);
  expect(proProfileSelector.currentUserReview.currentReviewAnswer(whole, id, 'b')).toBe(reviewAnswer);
  expect(profile.reviews(after(page(1, 'c')), id)).toEqual([review('c')]);
});

test('the member’s own review is replaced whole, and cleared when the service has none', () => {
  const after = stateOfPros();
  const own = (...next: UnknownAction[]) =>
    proProfileSelector.currentUserReview.currentUserProProfileReview(after(...next), id);
  // Has an answer that the new review lacks: a merge would leave it hanging on the wrong review.
  const deleted = { ...review('old'), answer: { id: 'thanks' } as ProProfileReviewAnswer };

  own(actions.getReviewProProfileSuccess({ ...of, review: deleted }));
  // This payload has no `proProfileId`: the profile is found from the review's `profileId`.
  expect(own(actions.reviewProProfileSuccess({ review: review('new') }))).toEqual(review('new'));
  expect(own(actions.getReviewProProfileSuccess(of))).toBeUndefined();
});

test('a page of ads that failed keeps the others, and can be asked for again', () => {
  const state = stateOfPros()(
    actions.getProClassifiedsListSuccess({
      ...of,
      classifieds: [ad('a')],
      pagination: { page: 1, nextPage: 2, totalItems: 2 },
    }),
    actions.getProClassifiedsList({ ...of, pagination: { page: 2, itemsPerPage: 1 } }),
    actions.getProClassifiedsListFailure({ ...of, error }),
  );
  // The ad from page 1 is still there and the page to ask for is still 2, so the same request can
  // be sent again.
  const read = [ads.getProClassifieds, ads.getNextPageStatus, ads.getProClassifiedsPage, ads.getProClassifiedsNextPage];
  expect(read.map((select) => select(state, id))).toEqual([[ad('a')], 'REJECTED', 1, 2]);
});

test('each tab of the professional’s ads has its own list', () => {
  const state = stateOfPros()(
    actions.getProClassifiedsListByStatusSuccess({
      ...of,
      classifieds: [{ uuid: 'a' }],
      pagination: { page: 1, nextPage: 1 },
    }),
    actions.getProClassifiedsListByStatus({ ...of, classifiedsStatus: 'waiting', pagination: { itemsPerPage: 10 } }),
  );
  // The first answer names no tab and is filed under the undefined one; `removed` was never asked
  // for and has no status.
  const statuses = ([undefined, 'waiting', 'removed'] as const).map((tab) => tabs.getStatus(state, id, tab));
  expect(statuses).toEqual(['RESOLVED', 'PENDING', undefined]);
  expect(tabs.getProClassifiedsListByStatus(state, id)).toEqual([{ uuid: 'a' }]);
});

test('the member’s profiles follow their ids, and a profile finds its owner under any key', () => {
  const { store } = startStore();
  const owner = { uuid: 'm', vanity: 'sophie' } as User;
  store.dispatch(UserProfileSlice.actions.initUserProfile({ user: owner }));
  store.dispatch(CurrentUserSlice.actions.setProProfileUuidList(['unloaded', id]));
  // Taken after both dispatches, or the owner and the ids would be missing.
  const after = stateOfPros(store.getState());

  const state = after(actions.profileProSuccess({ id, memberId: 'm', activeSubscriptionId: 'plan' }));
  expect(profile.currentUserProProfiles(state)).toMatchObject([undefined, { item: { id } }]);
  // `bakery` has a plan, but that isn't enough while the other profile is unknown; it turns true
  // below once both have one.
  expect(hasProSubscriptionSelector(state)).toBe(false);
  const complete = profile.completeProProfileByProfileId(state, id);
  expect(complete.profile).toEqual(owner);

  const later = after(actions.profileProSuccess({ id: 'unloaded', activeSubscriptionId: 'plan' }));
  expect(hasProSubscriptionSelector(later)).toBe(true);
  // Loading another profile must give back the very same object: react-redux's `useSelector`
  // compares by reference and would render again for an equal copy.
  expect(profile.completeProProfileByProfileId(later, id)).toBe(complete);
});
