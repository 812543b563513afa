import { createSlice } from '@reduxjs/toolkit';
import { mergeStateDeepRight } from '@/core/merge';
import { initialState, type OfProfile, partIn, type ProDashboard, requestIn, selectorsOf } from './ProProfileState';

const loading = requestIn('dashboard', 'getStatus');
const onboarding = requestIn('onboard', 'postStatus');

export const ProProfileDashboardSlice = createSlice({
  name: 'ProProfileDashboard',
  initialState,
  reducers: {
    getProProfileDashboard: loading.pending(),
    getProProfileDashboardSuccess: loading.resolved(
      (_, { proProfileId, dashboard }: OfProfile & { dashboard: ProDashboard }, state) => {
        const part = partIn(state, proProfileId, 'dashboard');
        part.item = mergeStateDeepRight(part.item, dashboard);
      },
    ),
    getProProfileDashboardFailure: loading.rejected(),

    postProProfileDashboardOnboard: onboarding.pending<OfProfile & { onboarded: boolean }>(),
    /** Leaves the record as it is: it is read again from the service. */
    postProProfileDashboardOnboardSuccess: onboarding.resolved(),
    postProProfileDashboardOnboardFailure: onboarding.rejected(),
  },
});

const ofDashboard = selectorsOf('dashboard');

export const ProProfileDashboardSelectors = {
  getStatus: ofDashboard((dashboard) => dashboard.getStatus?.type),
  getError: ofDashboard((dashboard) => dashboard.getStatus?.error),
  dashboard: ofDashboard((dashboard) => dashboard.item),
  postOnboardStatus: selectorsOf('onboard')((onboard) => onboard.postStatus?.type),
};
