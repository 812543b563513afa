import type { Action } from '@reduxjs/toolkit';
import { select } from 'typed-redux-saga';
import type { ApiResponse, Problem } from '@/core/ApiResponse';
import { ask } from '@/core/ask';
import { CurrentUserSelectors } from '@/core/member/CurrentUserSlice';
import type { Next } from '@/core/putAll';
import { storeAccess } from '@/core/storeAccess';
import { askAndTell } from '@/services/answers/askAndTell';
import type { ServiceClient } from '@/services/microservices/createServiceClient';
import { serviceFailureText } from '@/services/microservices/extractErrorMessage';
import { normalizeQuestions, normalizeReview, normalizeReviews } from '../model/normalizeReview';
import type { Review, ReviewQuestionResponse, ReviewResponse } from '../model/Review';
import { ReviewsSelectors, ReviewsSlice } from '../store/ReviewsSlice';

const { actions } = ReviewsSlice;

type ActionOf<Name extends keyof typeof actions> = ReturnType<(typeof actions)[Name]>;
type Failure = (error: string) => Action;

/** Without the status, which would make an outage of a review that has gone. */
const text = (problem?: Problem) => serviceFailureText(problem);
/** What the form of a stay's review asks for at once, and may lack at once. */
const FORM_TOAST = { toast: 'review form', text };

/** Whoever shows the list tells of its failure in its place, with a way to try again. */
const loadReviews = (membership: ServiceClient, query: object, success: (all: Review[]) => Action, failure: Failure) =>
  ask(() => membership.get<ReviewResponse[]>('/reviews', { query }), {
    needsBody: true,
    success: (reviews) => success(normalizeReviews(reviews)),
    failure: (problem) => failure(text(problem)),
  });

export function* getReviewsToMember(membership: ServiceClient, { payload }: ActionOf<'requestMemberReviews'>) {
  const { memberToId } = payload;
  yield* loadReviews(
    membership,
    { memberToId },
    (reviews) => actions.requestMemberReviewsSuccess({ memberToId, reviews }),
    (error) => actions.requestMemberReviewsFailure({ memberToId, error }),
  );
}

export function* getAdReviews(
  membership: ServiceClient,
  { payload: { adOwnerId, adId } }: ActionOf<'requestAdReviews'>,
) {
  yield* loadReviews(
    membership,
    { memberToId: adOwnerId, externalId: adId },
    (reviews) => actions.requestAdReviewsSuccess({ adId, reviews }),
    (error) => actions.requestAdReviewsFailure({ adId, error }),
  );
}

export function* getOwnBookingReview(membership: ServiceClient, { payload }: ActionOf<'requestOwnBookingReview'>) {
  const { bookingId } = payload;
  const query = { memberFromId: yield* select(CurrentUserSelectors.userUuid), unicityId: bookingId };
  yield* askAndTell(FORM_TOAST, () => membership.get<ReviewResponse[]>('/reviews', { query }), {
    needsBody: true,
    success(reviews) {
      const [review = null] = normalizeReviews(reviews);
      return actions.requestOwnBookingReviewSuccess({ bookingId, review });
    },
    failure: (_problem, _status, error) => actions.requestOwnBookingReviewFailure({ bookingId, error }),
  });
}

export function* getQuestionsForReview(membership: ServiceClient, { payload }: ActionOf<'requestQuestions'>) {
  const { bookingId, category } = payload;
  const read = () =>
    membership.get<ReviewQuestionResponse[]>('/questions', { query: { category, unicityId: bookingId } });
  yield* askAndTell(FORM_TOAST, read, {
    needsBody: true,
    success: (questions) => actions.requestQuestionsSuccess({ bookingId, questions: normalizeQuestions(questions) }),
    failure: (_problem, _status, error) => actions.requestQuestionsFailure({ bookingId, error }),
  });
}

function* postReview(
  subject: string,
  send: () => Promise<ApiResponse<ReviewResponse>>,
  success: (review: Review) => Next,
  failure: Failure,
) {
  yield* askAndTell({ toast: `review ${subject}`, text }, send, {
    needsBody: true,
    success: (review) => success(normalizeReview(review)),
    failure: (_problem, _status, error) => failure(error),
  });
}

export function* sendReview(membership: ServiceClient, { payload }: ActionOf<'sendReview'>) {
  const { unicityId } = payload;
  yield* postReview(
    unicityId,
    () => membership.post('/reviews', { data: payload }),
    (review) => actions.sendReviewSuccess({ ...review, unicityId }),
    (error) => actions.sendReviewFailure({ unicityId, error }),
  );
}

export function* replyReview(
  membership: ServiceClient,
  { payload: { id, text, memberToId } }: ActionOf<'replyReview'>,
) {
  yield* postReview(
    id,
    () => membership.post('/reviews/{id}/reply', { path: { id }, data: { text } }),
    (review) => {
      const { externalId: adId } = review;
      const state = storeAccess.getState();
      return [
        actions.replyReviewSuccess({ id, review, memberToId, adId }),
        // A reading that began before would undo it on screen.
        ReviewsSelectors.requestMemberReviewsStatus(state, { memberToId }) === 'PENDING' &&
          actions.requestMemberReviews({ memberToId }),
        !!adId &&
          ReviewsSelectors.requestAdReviewsStatus(state, { adId }) === 'PENDING' &&
          actions.requestAdReviews({ adId, adOwnerId: memberToId }),
      ];
    },
    (error) => actions.replyReviewFailure({ id, error }),
  );
}
