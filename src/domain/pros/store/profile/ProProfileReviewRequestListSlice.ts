/*
 * Loads the review requests of one profile into its entry and exposes them with the state of that
 * load. The reducers and the selectors meet in the `reviewRequestList` part, found by profile id.
 */
import { createSlice } from '@reduxjs/toolkit';
import type { ReviewRequest } from '../../model/ReviewRequest';
import { initialState, type ProfileKey, partIn, requestIn, selectorsOf } from './ProProfileState';

const { pending, resolved, rejected } = requestIn('reviewRequestList', 'getListStatus');

/** The members whom a professional has asked for a review. */
export const ProProfileReviewRequestListSlice = createSlice({
  name: 'ProProfileReviewRequestList',
  initialState,
  reducers: {
    getReviewRequestListProProfile: pending(),
    getReviewRequestListProProfileSuccess: resolved(
      (_, { proProfileId, reviewRequests }: ProfileKey & { reviewRequests?: ReviewRequest[] }, state) => {
        // The list is replaced whole, not added to; an answer without `reviewRequests` leaves it
        // undefined.
        partIn(state, proProfileId, 'reviewRequestList').items = reviewRequests;
      },
    ),
    getReviewRequestListProProfileFailure: rejected(),
  },
});

const fromList = selectorsOf('reviewRequestList');

/**
 * Undefined items can mean a list not yet loaded or an answer without one: `getListStatus` tells
 * them apart.
 */
export const proProfileReviewRequestListSelector = {
  reviewRequestList: fromList((list) => list.items),
  getListStatus: fromList((list) => list.getListStatus?.type),
  getListError: fromList((list) => list.getListStatus?.error),
};
