/*
 * Tracks three requests about reviews: loading the member's own review of a profile, saving it,
 * and saving the answer to a review. The first two share the `currentUserReview` part with a
 * status field each, while answers have a part of their own whose single status also notes the
 * review it concerns. A saved answer is written into the profile's loaded reviews too, and that is
 * where the selector for an answer looks.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { Problem } from '@/core/ApiResponse';
import type { ProProfileReview, ProProfileReviewAnswer } from '@/domain/members/model/pro/ProProfileReview';
import { initialState, type ProfileKey, partIn, requestIn, type Root, selectorsOf } from './ProProfileState';

/** With an id they replace what the service holds. */
export type ReviewToSave = Omit<ProProfileReview, 'id' | 'memberId'> & { id?: string };
export type ReviewAnswerToSave = Omit<ProProfileReviewAnswer, 'id'> & { id?: string };

const loadRequest = requestIn('currentUserReview', 'getStatus');

/**
 * The request and its success carry the whole answer, the failure only a `reviewId`. Both forms
 * must lead to the same id, or the outcome wouldn't match the review that waits for it.
 */
type AnswerKey = ProfileKey & ({ reviewId: string } | { reviewAnswer: Pick<ProProfileReviewAnswer, 'reviewId'> });

/** Of the reviews of one profile, each may be waiting for its answer. */
const answerRequest = requestIn('currentUserReviewAnswer', 'postStatus', (about: AnswerKey) =>
  'reviewAnswer' in about ? about.reviewAnswer.reviewId : about.reviewId,
);

/** The toast of an answer that wasn't saved, whoever tells it. */
export const answerToast = (reviewId: string) => `pro review answer ${reviewId}`;

/** The member's own review of a professional, and the professional's answer to one. */
export const ProProfileReviewSlice = createSlice({
  name: 'ProProfileReview',
  initialState,
  reducers: {
    getReviewProProfile: loadRequest.pending(),
    getReviewProProfileSuccess: loadRequest.resolved(
      (_, { proProfileId, review }: ProfileKey & { review?: ProProfileReview }, state) => {
        partIn(state, proProfileId, 'currentUserReview').item = review;
      },
    ),
    getReviewProProfileFailure: loadRequest.rejected(),

    // The profile's id lies in `review.profileId` here, whereas the reducers of `requestIn` look
    // for `proProfileId`, so the status is set by hand. The fresh object also drops the error of
    // an earlier attempt. The failure action does go through `requestIn` and needs `proProfileId`.
    postReviewProProfile(state, { payload }: PayloadAction<{ review: ReviewToSave; isCurrentReviewDeleted: boolean }>) {
      partIn(state, payload.review.profileId, 'currentUserReview').postStatus = { type: 'PENDING' };
    },
    reviewProProfileSuccess(state, { payload: { review } }: PayloadAction<{ review: ProProfileReview }>) {
      const own = partIn(state, review.profileId, 'currentUserReview');
      own.postStatus = { type: 'RESOLVED' };
      // Not merged: one that is written after a deletion would inherit the answer to the deleted one.
      own.item = review;
    },
    reviewProProfileFailure: requestIn('currentUserReview', 'postStatus').rejected(),

    postReviewAnswerRequest: answerRequest.pending<ProfileKey & { reviewAnswer: ReviewAnswerToSave }>(),
    postReviewAnswerSuccess(state, action: PayloadAction<ProfileKey & { reviewAnswer: ProProfileReviewAnswer }>) {
      // The shared reducer settles the status within this same action, so that no screen sees a
      // resolved answer before its text is stored.
      answerRequest.resolved<typeof action.payload>()(state, action);
      const { proProfileId, reviewAnswer } = action.payload;
      partIn(state, proProfileId, 'currentUserReviewAnswer').item = reviewAnswer;
      // `partIn` has just made the profile's entry, so the lookup can't miss, but its reviews may
      // not have been loaded.
      for (const review of state.byProProfileId[proProfileId].reviews?.items ?? []) {
        // With reviews r1 and r2 loaded, an answer whose `reviewId` is r2 changes r2 alone.
        if (review.id === reviewAnswer.reviewId) review.answer = reviewAnswer;
      }
    },
    postReviewAnswerFailure: answerRequest.rejected<ProfileKey & { reviewId: string; error?: Problem }>(
      ({ error }) => error,
    ),
  },
});

const fromReview = selectorsOf('currentUserReview');
const lastAnswer = selectorsOf('currentUserReviewAnswer')((answer) => answer.postStatus);
const listedReviews = selectorsOf('reviews')((list) => list.items);

export const proProfileReviewSelector = {
  getStatus: fromReview((own) => own.getStatus?.type),
  getError: fromReview((own) => own.getStatus?.error),
  postStatus: fromReview((own) => own.postStatus?.type),
  postError: fromReview((own) => own.postStatus?.error),
  currentUserProProfileReview: fromReview((own) => own.item),

  // A profile holds one status for all its answers, so the review's id is needed to tell whose it
  // is.
  postAnswerStatus: (state: Root, proProfileId?: string, reviewId?: string) =>
    answerRequest.statusFor(lastAnswer(state, proProfileId), reviewId),
  // Reads the loaded reviews, not the last saved answer: undefined when the review isn't among
  // them or has no answer.
  currentReviewAnswer: (state: Root, proProfileId?: string, reviewId?: string) =>
    listedReviews(state, proProfileId)?.find(({ id }) => id === reviewId)?.answer,
};
