/*
 * Declares what tenancy adds to the app: the slice of the tenant file draft, the tasks that follow
 * certain actions, and the screens by route name. Additions and retries lead to creating persons,
 * edits and removals to saving them, and a tenant profile that has been received to syncing the
 * draft with it.
 */
import { every } from '@/core/bindings';
import { feature } from '@/core/feature';
import { TenantProfileSlice } from '@/domain/tenancy/store/TenantProfileSlice';
import { createReadyPersons, syncWithFile, savePerson } from './TenantPackCreation/draft/draftTasks';
import { TenantFileDraftSlice } from './TenantPackCreation/draft/TenantFileDraftSlice';

const draftActions = TenantFileDraftSlice.actions;

/**
 * A new draft action that changes a person has to be listed in one of these bindings, or no task
 * here follows it.
 */
export const tenancyFeature = feature({
  slices: [TenantFileDraftSlice],
  bindings: [
    every([draftActions.tenantAdded, draftActions.guarantorAdded, draftActions.refusedRetried], createReadyPersons),
    every(
      [draftActions.identityChanged, draftActions.revenueChanged, draftActions.revenueRemoved, draftActions.removed],
      savePerson,
    ),
    every(TenantProfileSlice.actions.requestTenantProfileSuccess, syncWithFile),
  ],
  screens: {
    // Each screen is a function around import(), so its module loads when the function is called.
    // The slice and the tasks are imported directly and don't wait for a screen.
    TENANT_FILE_SCREEN: () => import('./TenantFile/TenantFileScreen'),
    TENANT_PACK_CREATION_SCREEN: () => import('./TenantPackCreation/TenantPackCreationScreen'),
    BUY_TENANT_PACK: () => import('./BuyTenantPack/BuyTenantPackScreenWebview'),
    BUY_TENANT_PACK_SUCCESS_SCREEN: () => import('./BuyTenantPack/BuyTenantPackSuccessScreen'),
    SPONSOR_RECOMMENDATION_REQUEST_DETAIL_SCREEN: () =>
      import('./SponsorRecommendationRequestDetail/SponsorRecommendationRequestDetailScreen'),
    CLASSIFIED_TENANT_FEE_CONTACT_SCREEN: () => import('./OwnerContact/ClassifiedTenantFeeContactScreen'),
    CLASSIFIED_TENANT_FEE_CONTACT_SUCCESS_SCREEN: () =>
      import('./OwnerContactSuccess/ClassifiedTenantFeeContactSuccessScreen'),
    TENANT_FEE_PAYER_SELECTION_SCREEN: () => import('./TenantFeePayerSelection/TenantFeePayerSelectionScreen'),
    UNPUBLISH_RENTAL_CLASSIFIED: () => import('./UnpublishRental/ClassifiedUnpublishRentalScreen'),
    TENANT_FEE_PAYMENT_FUNNEL_SCREEN: () => import('./TenantFeePayment/TenantFeePaymentFunnelScreen'),
  },
});
