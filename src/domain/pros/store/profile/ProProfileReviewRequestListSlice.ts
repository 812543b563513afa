import { createSlice } from '@reduxjs/toolkit';
import type { ReviewRequest } from '../../model/ReviewRequest';
import { initialState, type OfProfile, partIn, requestIn, selectorsOf } from './ProProfileState';

const { pending, resolved, rejected } = requestIn('reviewRequestList', 'getListStatus');

/** The members whom a professional has asked for a review. */
export const ProProfileReviewRequestListSlice = createSlice({
  name: 'ProProfileReviewRequestList',
  initialState,
  reducers: {
    getReviewRequestListProProfile: pending(),
    getReviewRequestListProProfileSuccess: resolved(
      (_, { proProfileId, reviewRequests }: OfProfile & { reviewRequests?: ReviewRequest[] }, state) => {
        partIn(state, proProfileId, 'reviewRequestList').items = reviewRequests;
      },
    ),
    getReviewRequestListProProfileFailure: rejected(),
  },
});

const ofList = selectorsOf('reviewRequestList');

export const proProfileReviewRequestListSelector = {
  reviewRequestList: ofList((list) => list.items),
  getListStatus: ofList((list) => list.getListStatus?.type),
  getListError: ofList((list) => list.getListStatus?.error),
};
