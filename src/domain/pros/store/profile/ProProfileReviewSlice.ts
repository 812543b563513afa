import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { ProProfileReview, ProProfileReviewAnswer } from '@/domain/members/model/pro/ProProfileReview';
import { initialState, type OfProfile, partIn, requestIn, type Root, selectorsOf } from './ProProfileState';

/** With an id they replace what the service holds. */
export type ReviewToSave = Omit<ProProfileReview, 'id' | 'memberId'> & { id?: string };
export type ReviewAnswerToSave = Omit<ProProfileReviewAnswer, 'id'> & { id?: string };

const loading = requestIn('currentUserReview', 'getStatus');
const answering = requestIn('currentUserReviewAnswer', 'postStatus');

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
    postReviewAnswerSuccess: answering.resolved(
      (_, { proProfileId, reviewAnswer }: OfProfile & { reviewAnswer: ProProfileReviewAnswer }, state) => {
        partIn(state, proProfileId, 'currentUserReviewAnswer').item = reviewAnswer;
        for (const review of state.byProProfileId[proProfileId].reviews?.items ?? []) {
          if (review.id === reviewAnswer.reviewId) review.answer = reviewAnswer;
        }
      },
    ),
    postReviewAnswerFailure: answering.rejected(),
  },
});

const ofReview = selectorsOf('currentUserReview');
const ofAnswer = selectorsOf('currentUserReviewAnswer');
const listedReviews = selectorsOf('reviews')((list) => list.items);

export const proProfileReviewSelector = {
  getStatus: ofReview((own) => own.getStatus?.type),
  getError: ofReview((own) => own.getStatus?.error),
  postStatus: ofReview((own) => own.postStatus?.type),
  postError: ofReview((own) => own.postStatus?.error),
  currentUserProProfileReview: ofReview((own) => own.item),

  postAnswerStatus: ofAnswer((answer) => answer.postStatus?.type),
  postAnswerError: ofAnswer((answer) => answer.postStatus?.error),
  currentReviewAnswer: (state: Root, proProfileId?: string, reviewId?: string) =>
    listedReviews(state, proProfileId)?.find(({ id }) => id === reviewId)?.answer,
};
