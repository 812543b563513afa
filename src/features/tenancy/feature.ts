import { every } from '@/core/bindings';
import { feature } from '@/core/feature';
import { TenantProfileSlice } from '@/domain/tenancy/store/TenantProfileSlice';
import { createWhatIsReady, followFile, sendEntry } from './TenantPackCreation/draft/draftTasks';
import { TenantFileDraftSlice } from './TenantPackCreation/draft/TenantFileDraftSlice';

const draft = TenantFileDraftSlice.actions;

export const tenancyFeature = feature({
  slices: [TenantFileDraftSlice],
  bindings: [
    every([draft.tenantAdded, draft.guarantorAdded, draft.refusedRetried], createWhatIsReady),
    every([draft.identityChanged, draft.revenueChanged, draft.revenueRemoved, draft.removed], sendEntry),
    every(TenantProfileSlice.actions.requestTenantProfileSuccess, followFile),
  ],
  screens: {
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
