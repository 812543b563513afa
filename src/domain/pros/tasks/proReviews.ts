/*
 * Loads the reviews of a profile, saves a member's own review and posts a professional's answer to
 * one. Each task asks the platform and turns the answer into actions for the review or profile
 * slice. After a save the first page and the profile are requested again, so that list and figures
 * follow. Answers that claim success but lack a field of the saved record are treated as failures.
 */
import { select } from 'typed-redux-saga';
import type { ApiResponse, Problem } from '@/core/ApiResponse';
import { ask } from '@/core/ask';
import { CurrentUserSelectors } from '@/core/member/CurrentUserSlice';
import type { User } from '@/core/member/User';
import { storeAccess } from '@/core/storeAccess';
import { normalizeUserList } from '@/domain/members/model/normalizeUser';
import { normalizeReview, ProItemStatus } from '@/domain/members/model/pro/ProProfileReview';
import { fromThisScreen } from '@/navigation/fromThisScreen';
import { askAndTell, BRIEF_MS } from '@/services/answers/askAndTell';
import { unknownProblem } from '@/services/answers/unknownProblem';
import type { PlatformClient } from '@/services/platform/platformClient';
import { profileProSelectors } from '../store/profile/profileProSelectors';
import { answerToast, ProProfileReviewSlice } from '../store/profile/ProProfileReviewSlice';
import { requestReviewPage } from '../store/profile/requestReviewPage';
import { proProfileSlice } from '../store/proProfileSlice';

const profile = proProfileSlice.actions;
const reviewActions = ProProfileReviewSlice.actions;

/**
 * Sent with each page, since pages only fit together when all are cut from the same order. Reviews
 * of the same experience date are then sorted by creation.
 */
const NEWEST_FIRST = { 'order[dateOfExperience]': 'desc', 'order[createdAt]': 'desc' };

async function fetchUserListByUuid(platform: PlatformClient, { uuidList }: { uuidList: string[] }) {
  const answer = await platform.searchMembers({ uuids: uuidList });
  // A failed lookup gives undefined instead of a problem, so the caller can go on without authors.
  return answer.ok && Array.isArray(answer.data) ? normalizeUserList(answer.data) : undefined;
}

/** An answer without this field of its record has saved nothing. */
const requireField = <Data extends object>(field: keyof Data, answer: ApiResponse<Data>): ApiResponse<Data> =>
  answer.ok && !answer.data?.[field] ? { ok: false, problem: 'UNKNOWN_ERROR', status: answer.status } : answer;

/** A review whose author can't be looked up is listed without one. */
export function* getProProfileReviewList(
  platform: PlatformClient,
  { payload: { proProfileId, pagination } }: ReturnType<typeof profile.requestProProfileReviewList>,
) {
  const { page, perPage } = pagination;
  // Set by `loadWithAuthors` and read when the answer is normalized: the answer itself has no room
  // for authors.
  let authors: User[] | undefined;

  async function loadWithAuthors() {
    const query = { profileIds: [proProfileId], page, itemsPerPage: perPage, statuses: [ProItemStatus.PUBLISHED] };
    const answer = await platform.getProProfileReviewList({ ...query, ...NEWEST_FIRST });
    // The authors can only be asked for once the reviews have named them, so the two requests run
    // in turn.
    if (answer.ok && answer.data) {
      authors = await fetchUserListByUuid(platform, { uuidList: answer.data.map(({ memberId }) => memberId) });
    }
    // Whatever became of the authors, the answer about the reviews decides between success and
    // failure.
    return answer;
  }
  const authorOf = (memberId: string) => authors?.find(({ uuid }) => uuid === memberId);

  yield* ask(loadWithAuthors, {
    needsBody: true,
    failure: (error = unknownProblem()) => profile.proProfileReviewListFailure({ proProfileId, error }),
    // The next page depends on how many entries were sent, not on how many were usable: 5 sent
    // with one null leave 4 reviews, yet 5 >= 5 leads on to page 2. With 2 of 5, or none,
    // `nextPage` stays at `page`, which means the end.
    success: (found, { sentCount = found.length }) =>
      profile.proProfileReviewListSuccess({
        proProfileId,
        reviews: found.map((review) => normalizeReview(review, authorOf(review.memberId))),
        pagination: { page, nextPage: sentCount && sentCount >= perPage ? page + 1 : page },
      }),
  });
}

export function* getCurrentUserProProfileReview(
  platform: PlatformClient,
  { payload: { proProfileId } }: ReturnType<typeof reviewActions.getReviewProProfile>,
) {
  const uuid = yield* select(CurrentUserSelectors.userUuid);
  const query = { page: 1, profileIds: [proProfileId], itemsPerPage: 5, memberIds: uuid ? [uuid] : undefined };

  yield* ask(() => platform.getProProfileReviewList(query), {
    needsBody: true,
    failure: (error = unknownProblem()) => reviewActions.getReviewProProfileFailure({ proProfileId, error }),
    // Only the first review found is kept. An empty answer gives undefined, which is stored as a
    // success without a review.
    success: (found) =>
      reviewActions.getReviewProProfileSuccess({ proProfileId, review: found.map((one) => normalizeReview(one))[0] }),
  });
}

export function* reviewProProfile(
  platform: PlatformClient,
  { payload }: ReturnType<typeof reviewActions.postReviewProProfile>,
) {
  // The author is on the review for display only and isn't sent. The id is taken out as well,
  // since `send` decides whether it goes along.
  const { user: _user, id, ...review } = payload.review;
  const proProfileId = review.profileId;

  async function send() {
    // A deleted review can't be brought back: the new text makes a new one.
    const answer = await platform.reviewProProfile(payload.isCurrentReviewDeleted ? review : { ...review, id });
    // Without a `profileId` in the answer the review counts as not saved, and the failure below is
    // dispatched.
    return requireField('profileId', answer);
  }

  yield* askAndTell({ toast: 'pro review', duration: BRIEF_MS }, send, {
    failure: (problem) =>
      reviewActions.reviewProProfileFailure({ proProfileId, error: problem ?? ({ reason: 'any' } as Problem) }),
    // The id of the profile is set from the request, so the review is stored under the profile it
    // was written for.
    success: (saved) => [
      reviewActions.reviewProProfileSuccess({ review: { ...normalizeReview(saved), profileId: proProfileId } }),
      requestReviewPage(proProfileId),
      profile.requestProfilePro({ proProfileId }),
    ],
  });
}

export function* postReviewAnswer(
  platform: PlatformClient,
  { payload: { reviewAnswer, proProfileId } }: ReturnType<typeof reviewActions.postReviewAnswerRequest>,
) {
  const { reviewId } = reviewAnswer;
  // The answer's `status` serves as proof that it was saved.
  const send = async () => requireField('status', await platform.postReviewAnswer(reviewAnswer));

  // The toast key is made from the review, so errors about answers to different reviews don't
  // replace each other.
  yield* askAndTell({ toast: answerToast(reviewId) }, send, {
    // The screen of the sheet tells it in its own way.
    isShown: fromThisScreen(),
    // Only what is wrong with the text is passed on: the professional can mend that.
    failure: (problem) =>
      reviewActions.postReviewAnswerFailure({
        proProfileId,
        reviewId,
        error: problem?.violations?.length ? problem : unknownProblem(),
      }),
    // `reviewId` comes last in the spread, so the stored answer belongs to the review it was sent
    // for, whatever the service returned.
    success: (saved) => [
      reviewActions.postReviewAnswerSuccess({ proProfileId, reviewAnswer: { ...saved, reviewId } }),
      // A reading that began before would undo it on screen.
      profileProSelectors.reviewsStatusType(storeAccess.getState(), proProfileId) === 'PENDING' &&
        requestReviewPage(proProfileId),
    ],
  });
}
