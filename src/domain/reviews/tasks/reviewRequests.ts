import type { Action } from '@reduxjs/toolkit';
import { select } from 'typed-redux-saga';
import type { ApiResponse, Problem } from '@/core/ApiResponse';
import { ask } from '@/core/ask';
import { CurrentUserSelectors } from '@/core/member/CurrentUserSlice';
import { askAgain } from '@/core/toast/askAgain';
import { ToastSlice } from '@/core/toast/ToastSlice';
import { errorToast, thrownText } from '@/domain/members/tasks/failures';
import { escapeMarkup } from '@/i18n/escapeMarkup';
import type { ServiceClient } from '@/services/microservices/createServiceClient';
import { extractErrorMessage } from '@/services/microservices/extractErrorMessage';
import { normalizeQuestions, normalizeReview, normalizeReviews } from '../model/normalizeReview';
import type { Review, ReviewQuestionResponse, ReviewResponse } from '../model/Review';
import { ReviewsSlice } from '../store/ReviewsSlice';

const { actions } = ReviewsSlice;
const { pushError } = ToastSlice.actions;

type Asked<Name extends keyof typeof actions> = ReturnType<(typeof actions)[Name]>;
type Failure = (error: string) => Action;

/** Every failure, of a load as of a post, ends its request and is told in the same words. */
function told(failure: Failure, toast: Failure) {
  const tell = (error: string) => [failure(error), toast(error)];
  return {
    failure: (problem?: Problem) => tell(escapeMarkup(extractErrorMessage(problem))),
    thrown: (error: Error) => tell(thrownText(error)),
  };
}

const loadFailure = (failure: Failure) => ({ needsBody: true, ...told(failure, errorToast) });

const loadReviews = (membership: ServiceClient, query: object, success: (all: Review[]) => Action, failure: Failure) =>
  ask(() => membership.get<ReviewResponse[]>('/reviews', { query }), {
    success: (reviews) => success(normalizeReviews(reviews)),
    ...loadFailure(failure),
  });

export function* getReviewsToMember(membership: ServiceClient, { payload }: Asked<'requestMemberReviews'>) {
  const { memberToId } = payload;
  yield* loadReviews(
    membership,
    { memberToId },
    (reviews) => actions.requestMemberReviewsSuccess({ memberToId, reviews }),
    (error) => actions.requestMemberReviewsFailure({ memberToId, error }),
  );
}

export function* getAdReviews(membership: ServiceClient, { payload: { adOwnerId, adId } }: Asked<'requestAdReviews'>) {
  yield* loadReviews(
    membership,
    { memberToId: adOwnerId, externalId: adId },
    (reviews) => actions.requestAdReviewsSuccess({ adId, reviews }),
    (error) => actions.requestAdReviewsFailure({ adId, error }),
  );
}

export function* getOwnBookingReview(membership: ServiceClient, { payload }: Asked<'requestOwnBookingReview'>) {
  const memberFromId = yield* select(CurrentUserSelectors.userUuid);
  yield* loadReviews(
    membership,
    { memberFromId, unicityId: payload.bookingId },
    ([review = null]) => actions.requestOwnBookingReviewSuccess({ review }),
    (error) => actions.requestOwnBookingReviewFailure({ error }),
  );
}

export function* getQuestionsForReview(membership: ServiceClient, { payload }: Asked<'requestQuestions'>) {
  const query = { category: payload.category, unicityId: payload.bookingId };
  yield* ask(() => membership.get<ReviewQuestionResponse[]>('/questions', { query }), {
    success: (questions) => actions.requestQuestionsSuccess({ questions: normalizeQuestions(questions) }),
    ...loadFailure((error) => actions.requestQuestionsFailure({ error })),
  });
}

function* post(
  subject: string,
  send: () => Promise<ApiResponse<ReviewResponse>>,
  success: (review: Review) => Action,
  failure: Failure,
) {
  const uuid = `review ${subject}`;
  yield* askAgain(uuid, send, {
    success(review) {
      if (!review) throw new Error('Empty response from server');
      return success(normalizeReview(review));
    },
    ...told(failure, (text) => pushError({ uuid, message: { text } })),
  });
}

export function* sendReview(membership: ServiceClient, { payload }: Asked<'sendReview'>) {
  const { unicityId } = payload;
  yield* post(
    unicityId,
    () => membership.post('/reviews', { data: payload }),
    (review) => actions.sendReviewSuccess({ ...review, unicityId }),
    (error) => actions.sendReviewFailure({ unicityId, error }),
  );
}

export function* replyReview(membership: ServiceClient, { payload: { id, text, memberToId } }: Asked<'replyReview'>) {
  yield* post(
    id,
    () => membership.post('/reviews/{id}/reply', { path: { id }, data: { text } }),
    (review) => actions.replyReviewSuccess({ id, review, memberToId, adId: review.externalId }),
    (error) => actions.replyReviewFailure({ id, error }),
  );
}
