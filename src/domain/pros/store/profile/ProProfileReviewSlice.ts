import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { Problem } from '@/core/ApiResponse';
import type { ProProfileReview, ProProfileReviewAnswer } from '@/domain/members/model/pro/ProProfileReview';
import { initialState, type OfProfile, partIn, requestIn, type Root, selectorsOf } from './ProProfileState';

/** With an id they replace what the service holds. */
export type ReviewToSave = Omit<ProProfileReview, 'id' | 'memberId'> & { id?: string };
export type ReviewAnswerToSave = Omit<ProProfileReviewAnswer, 'id'> & { id?: string };

const loading = requestIn('currentUserReview', 'getStatus');

type OfAnswer = OfProfile & ({ reviewId: string } | { reviewAnswer: Pick<ProProfileReviewAnswer, 'reviewId'> });

/** Of the reviews of one profile, each may be waiting for its answer. */
const answering = requestIn('currentUserReviewAnswer', 'postStatus', (about: OfAnswer) =>
  'reviewAnswer' in about ? about.reviewAnswer.reviewId : about.reviewId,
);

/** The toast of an answer that wasn't saved, whoever tells it. */
export const answerToast = (reviewId: string) => `pro review answer ${reviewId}`;

/** The member's own review of a professional, and the professional's answer to one. */
export const ProProfileReviewSlice = createSlice({
  name: 'ProProfileReview',
  initialState,
  reducers: {
    getReviewProProfile: loading.pending(),
    getReviewProProfileSuccess: loading.resolved(
      (_, { proProfileId, review }: OfProfile & { review?: ProProfileReview }, state) => {
        partIn(state, proProfileId, 'currentUserReview').item = review;
      },
    ),
    getReviewProProfileFailure: loading.rejected(),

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

    postReviewAnswerRequest: answering.pending<OfProfile & { reviewAnswer: ReviewAnswerToSave }>(),
    postReviewAnswerSuccess(state, action: PayloadAction<OfProfile & { reviewAnswer: ProProfileReviewAnswer }>) {
      answering.resolved<typeof action.payload>()(state, action);
      const { proProfileId, reviewAnswer } = action.payload;
      partIn(state, proProfileId, 'currentUserReviewAnswer').item = reviewAnswer;
      for (const review of state.byProProfileId[proProfileId].reviews?.items ?? []) {
        if (review.id === reviewAnswer.reviewId) review.answer = reviewAnswer;
      }
    },
    postReviewAnswerFailure: answering.rejected<OfProfile & { reviewId: string; error?: Problem }>(
      ({ error }) => error,
    ),
  },
});

const ofReview = selectorsOf('currentUserReview');
const lastAnswer = selectorsOf('currentUserReviewAnswer')((answer) => answer.postStatus);
const listedReviews = selectorsOf('reviews')((list) => list.items);

export const proProfileReviewSelector = {
  getStatus: ofReview((own) => own.getStatus?.type),
  getError: ofReview((own) => own.getStatus?.error),
  postStatus: ofReview((own) => own.postStatus?.type),
  postError: ofReview((own) => own.postStatus?.error),
  currentUserProProfileReview: ofReview((own) => own.item),

  postAnswerStatus: (state: Root, proProfileId?: string, reviewId?: string) =>
    answering.statusFor(lastAnswer(state, proProfileId), reviewId),
  currentReviewAnswer: (state: Root, proProfileId?: string, reviewId?: string) =>
    listedReviews(state, proProfileId)?.find(({ id }) => id === reviewId)?.answer,
};
