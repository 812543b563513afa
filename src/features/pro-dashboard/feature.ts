import { by, every, latestFor } from '@/core/bindings';
import { feature } from '@/core/feature';
import { proProfileSlice } from '@/domain/pros/store/proProfileSlice';
import { InvoicesSlice } from './store/InvoicesSlice';
import { ProfileSubscriptionSlice } from './store/ProfileSubscriptionSlice';
import { ProProfileCompletionSlice } from './store/ProProfileCompletionSlice';
import { getInvoices, getProfileSubscription } from './tasks/billingTasks';
import {
  getProProfileCompletion,
  getProProfileDashboard,
  postProProfileDashboardOnboard,
  reloadCompletion,
} from './tasks/dashboardTasks';

const profile = proProfileSlice.actions;

const byProfile = by('proProfileId');

export const proDashboardFeature = feature({
  slices: [ProProfileCompletionSlice, ProfileSubscriptionSlice, InvoicesSlice],
  bindings: [
    latestFor(profile.getProProfileDashboard, byProfile, getProProfileDashboard, 'platform'),
    latestFor(profile.postProProfileDashboardOnboard, byProfile, postProProfileDashboardOnboard, 'platform'),
    latestFor(
      ProProfileCompletionSlice.actions.getProProfileCompletionRequest,
      byProfile,
      getProProfileCompletion,
      'platform',
    ),
    every(profile.updateProfileProSuccess, reloadCompletion),
    latestFor(
      ProfileSubscriptionSlice.actions.getProfileSubscriptionRequest,
      by('profileId'),
      getProfileSubscription,
      'platform',
    ),
    latestFor(InvoicesSlice.actions.getInvoicesRequest, by('profileId'), getInvoices, 'platform'),
  ],
  screens: {
    PRO_PROFILE: () => import('./Dashboard/ProProfileScreen'),
    PRO_PROFILE_MENU: () => import('./ProMenu/ProProfileMenuScreen'),
    INVOICES_LIST_SCREEN: () => import('./InvoiceList/InvoiceListScreen'),
    SUBSCRIPTION_SUCCESS_SCREEN: () => import('./SubscriptionSuccess/SubscriptionSuccessScreen'),
  },
});
