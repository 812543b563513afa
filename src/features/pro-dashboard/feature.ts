import { by, every, latest, latestFor } from '@/core/bindings';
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
    latest(ProProfileCompletionSlice.actions.getProProfileCompletionRequest, getProProfileCompletion, 'platform'),
    every(profile.updateProfileProSuccess, reloadCompletion),
    latest(ProfileSubscriptionSlice.actions.getProfileSubscriptionRequest, getProfileSubscription, 'platform'),
    latest(InvoicesSlice.actions.getInvoicesRequest, getInvoices, 'platform'),
  ],
  screens: {
    PRO_PROFILE: () => import('./Dashboard/ProProfileScreen'),
    PRO_PROFILE_MENU: () => import('./ProMenu/ProProfileMenuScreen'),
    INVOICES_LIST_SCREEN: () => import('./InvoiceList/InvoiceListScreen'),
    SUBSCRIPTION_SUCCESS_SCREEN: () => import('./SubscriptionSuccess/SubscriptionSuccessScreen'),
  },
});
