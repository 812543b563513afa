/*
 * Loads a profile's dashboard and sends its onboarding choice, as two requests whose states lie in
 * separate parts of the profile's entry. Only the load stores a record; the other tracks nothing
 * but its own progress.
 */
import { createSlice } from '@reduxjs/toolkit';
import { mergeStateDeepRight } from '@/core/merge';
import { initialState, type ProfileKey, partIn, type ProDashboard, requestIn, selectorsOf } from './ProProfileState';

/**
 * Kept apart from the onboarding's request, so that sending the choice doesn't turn a dashboard on
 * screen back to pending.
 */
const loadRequest = requestIn('dashboard', 'getStatus');
const onboardRequest = requestIn('onboard', 'postStatus');

export const ProProfileDashboardSlice = createSlice({
  name: 'ProProfileDashboard',
  initialState,
  reducers: {
    getProProfileDashboard: loadRequest.pending(),
    getProProfileDashboardSuccess: loadRequest.resolved(
      (_, { proProfileId, dashboard }: ProfileKey & { dashboard: ProDashboard }, state) => {
        const part = partIn(state, proProfileId, 'dashboard');
        // The answer is merged into the record already held, and the result has to be assigned
        // back to the part.
        part.item = mergeStateDeepRight(part.item, dashboard);
      },
    ),
    getProProfileDashboardFailure: loadRequest.rejected(),

    postProProfileDashboardOnboard: onboardRequest.pending<ProfileKey & { onboarded: boolean }>(),
    /** Leaves the record as it is: it is read again from the service. */
    postProProfileDashboardOnboardSuccess: onboardRequest.resolved(),
    postProProfileDashboardOnboardFailure: onboardRequest.rejected(),
  },
});

const fromDashboard = selectorsOf('dashboard');

/**
 * All take a profile's id, and give undefined while the part they read doesn't exist.
 */
export const ProProfileDashboardSelectors = {
  getStatus: fromDashboard((dashboard) => dashboard.getStatus?.type),
  getError: fromDashboard((dashboard) => dashboard.getStatus?.error),
  dashboard: fromDashboard((dashboard) => dashboard.item),
  postOnboardStatus: selectorsOf('onboard')((onboard) => onboard.postStatus?.type),
};
