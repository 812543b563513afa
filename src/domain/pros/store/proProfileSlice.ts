/*
 * Joins six slices under one state name and one initial state, so callers find one reducer and one
 * set of actions for everything about a professional profile. That set is flat, so an action's
 * name has to be unique among the six. Selectors are grouped by subject instead and read from the
 * root state.
 */
import { composite } from '@/core/composite';
import { profileProSelectors } from './profile/profileProSelectors';
import { profileProSlice } from './profile/profileProSlice';
import {
  ProProfileClassifiedsByStatusSelector,
  ProProfileClassifiedsByStatusSlice,
} from './profile/ProProfileClassifiedsByStatusSlice';
import { proProfileClassifiedsSelector, ProProfileClassifiedsSlice } from './profile/ProProfileClassifiedsSlice';
import { ProProfileDashboardSelectors, ProProfileDashboardSlice } from './profile/ProProfileDashboardSlice';
import {
  proProfileReviewRequestListSelector,
  ProProfileReviewRequestListSlice,
} from './profile/ProProfileReviewRequestListSlice';
import { proProfileReviewSelector, ProProfileReviewSlice } from './profile/ProProfileReviewSlice';
import { initialState, StateName } from './profile/ProProfileState';

/** All that is known of professional profiles: six slices that write into the same entries. Their actions are read here. */
export const proProfileSlice = composite(
  StateName,
  initialState,
  profileProSlice,
  ProProfileReviewSlice,
  ProProfileClassifiedsSlice,
  ProProfileClassifiedsByStatusSlice,
  ProProfileReviewRequestListSlice,
  ProProfileDashboardSlice,
);

/**
 * The list of a profile's reviews is under `profile`; `currentUserReview` has the member's own
 * one.
 */
export const proProfileSelector = {
  profile: profileProSelectors,
  proProfileClassifieds: proProfileClassifiedsSelector,
  proProfileClassifiedsByStatus: ProProfileClassifiedsByStatusSelector,
  currentUserReview: proProfileReviewSelector,
  reviewRequestList: proProfileReviewRequestListSelector,
  dashboard: ProProfileDashboardSelectors,
};
