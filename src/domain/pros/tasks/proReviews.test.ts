/*
 * Follows reviews from action to state against the sandbox: paging with authors, the life of a
 * member's own review, and requests for a review. The sandbox keeps what is posted, so the steps
 * within a test build on each other and can't be reordered. Requests are inspected at the end to
 * see what was really sent.
 */
import type { User } from '@/core/member/User';
import { memberUuid } from '@sandbox/members/members';
import { profileIdOf } from '@sandbox/pros/profiles';
import { withSandbox } from '@sandbox/withSandbox';
import { signedInStore } from '@test/signedInStore';
import { profileProSelectors as held } from '../store/profile/profileProSelectors';
import { proProfileReviewSelector as own, type ReviewToSave } from '../store/profile/ProProfileReviewSlice';
import { requestReviewPage } from '../store/profile/requestReviewPage';
import { ProProfileReviewRequestSlice } from '../store/ProProfileReviewRequestSlice';
import { proProfileSelector, proProfileSlice } from '../store/proProfileSlice';

const sandbox = withSandbox();
const profile = proProfileSlice.actions;
const proProfileId = profileIdOf('professional');

test('reviews come five at a time with their authors, or without when these can’t be looked up', async () => {
  const { run } = await signedInStore(sandbox);
  // Resolves with the state once that page is stored, so pages have to be awaited one after the
  // other.
  const page = (number: number) => run(requestReviewPage(proProfileId, number), profile.proProfileReviewListSuccess);
  await page(1);
  expect(held.reviewsNextPage(await page(2), proProfileId)).toBe(3);
  // Set after two pages, so only the authors of the third can't be looked up.
  await sandbox.control('faults', { path: '/v2/members', abort: true });
  const state = await page(3);

  const reviews = held.reviews(state, proProfileId)!;
  // Twelve reviews come as 5, 5 and 2. The first ten have an author who matches; for the last two
  // `user` is missing, so the expression gives undefined.
  expect(reviews.map(({ user, memberId }) => user && user.uuid === memberId)).toEqual([
    ...Array(10).fill(true),
    undefined,
    undefined,
  ]);
  // Page 3 brought 2 of 5, so it is the last, which shows as a next page equal to the current one.
  expect(held.reviewsNextPage(state, proProfileId)).toBe(3);
  expect((await sandbox.requests('/v2/reviews'))[0].query).toMatchObject({
    'order[dateOfExperience]': 'desc',
    'order[createdAt]': 'desc',
  });
});

test('a page that the service has filled is followed by another, also with a null among its reviews', async () => {
  const { run } = await signedInStore(sandbox);
  // Five entries with one null: four reviews are kept, but the page counts as full, so page 2
  // follows.
  const body = [null, ...[1, 2, 3, 4].map((id) => ({ id: `${id}`, memberId: 'm' }))];
  await sandbox.control('faults', { path: '/v2/reviews', status: 200, body });
  const state = await run(requestReviewPage(proProfileId), profile.proProfileReviewListSuccess);
  expect([held.reviews(state, proProfileId)?.length, held.reviewsNextPage(state, proProfileId)]).toEqual([4, 2]);
});

test('a member is refused, then writes, edits, deletes and writes again; the profile follows', async () => {
  const { run, until, toasts, store } = await signedInStore(sandbox);
  const load = () => run(profile.getReviewProProfile({ proProfileId }), profile.getReviewProProfileSuccess);
  const mine = () => own.currentUserProProfileReview(store.getState(), proProfileId);
  // Waits for either outcome, since the first call is meant to be refused.
  const post = (review: ReviewToSave, isCurrentReviewDeleted = false) =>
    run(
      profile.postReviewProProfile({ review, isCurrentReviewDeleted }),
      profile.reviewProProfileSuccess,
      profile.reviewProProfileFailure,
    );
  // Saving a review only requests the profile again. The new total arrives later, so it has to be
  // waited for.
  const counts = (total: number) =>
    until((state) => held.proProfileItem(state, proProfileId)?.reviewStats?.total === total);
  await load();
  // A member who has written nothing yet gets a success without a review, not a failure.
  expect(mine()).toBeUndefined();

  const now = new Date().toISOString();
  const review = {
    profileId: proProfileId,
    rating5: 4,
    dateOfExperience: now,
    createdAt: now,
    status: 'published',
  } as const;
  const refused = await post({ ...review, comment: 'Écrivez à a@b.fr' });
  expect(own.postStatus(refused, proProfileId)).toBe('REJECTED');
  expect(own.postError(refused, proProfileId)?.violations).toMatchObject([{ propertyPath: 'comment' }]);
  // The error is still on screen here, and the next attempt has to remove it.
  expect(toasts()).toHaveLength(1);

  // An author is put in on purpose: the last line of this test checks that it isn't sent.
  await post({ ...review, comment: 'Très à l’écoute.', user: { uuid: 'me' } as User });
  expect(toasts()).toEqual([]);
  await counts(13);
  // The list is sorted by newest first, so the review just written must head it once the first
  // page has been read again.
  await until((state) => held.reviews(state, proProfileId)?.[0].memberId === memberUuid('member'));
  // Kept to show at the end that publishing after a deletion makes another review.
  const { id } = mine()!;
  await post({ ...mine()!, comment: 'Très à l’écoute, et rapide.' });
  // A deletion is an update with another status, which is why it shows up as a PUT below. The
  // total falls back from 13 to 12.
  await post({ ...mine()!, status: 'deleted' });
  await counts(12);
  await load();
  // The flag leaves the old id out, although the review passed in still has it.
  await post({ ...mine()!, status: 'published' }, true);
  expect(mine()).toMatchObject({ status: 'published', comment: 'Très à l’écoute, et rapide.' });

  const sent = (await sandbox.requests('/v2/reviews')).filter(({ method }) => method !== 'GET');
  // In order: the refused attempt, the first saved text, the edit, the deletion and the new
  // review.
  expect(sent.map(({ method }) => method)).toEqual(['POST', 'POST', 'PUT', 'PUT', 'POST']);
  expect(mine()?.id).not.toBe(id);
  expect(sent[1].body).not.toHaveProperty('user');
});

test('a request for a review looks the member up when it must, and reloads the list', async () => {
  const { run } = await signedInStore(sandbox, 'professional');
  const { requestReview, requestReviewFailure } = ProProfileReviewRequestSlice.actions;
  const request = (vanity: string, memberId?: string) =>
    requestReview({ vanity, memberId, message: 'Votre avis compte.', profileId: proProfileId, status: 'pending' });

  // With the member's id at hand no lookup is needed, which the next line confirms. The second
  // request has only the name and must look it up.
  await run(request('awa-diallo', memberUuid('awa-diallo')), profile.getReviewRequestListProProfileSuccess);
  expect(await sandbox.requests('/v2/members')).toEqual([]);
  const state = await run(request('marc-dubois'), profile.getReviewRequestListProProfileSuccess);
  expect(proProfileSelector.reviewRequestList.reviewRequestList(state, proProfileId)).toMatchObject(
    ['thomas-martin', 'awa-diallo', 'marc-dubois'].map((vanity) => ({ memberId: memberUuid(vanity) })),
  );

  // An unknown name doesn't stop the request: it is sent without a `memberId`, and the service
  // refuses it.
  expect((await run(request('nobody'), requestReviewFailure)).ProProfileReviewRequest.statusType).toBe('REJECTED');
  expect((await sandbox.requests('/v2/review_requests')).at(-1)?.body).not.toHaveProperty('memberId');
});
