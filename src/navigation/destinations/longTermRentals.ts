import { destination } from '../destination';
import type { Refined } from '../FeatureTypes';

/** Where the purchase of a tenant pack starts. */
export const NavigateToBuyTenantPackSource = {
  SearchPage: 'search_page',
  ClassifiedDetails: 'ad_detail',
  ClassifiedCreation: 'ad_creation',
  Footer: 'footer',
} as const;
export type NavigateToBuyTenantPackSource =
  (typeof NavigateToBuyTenantPackSource)[keyof typeof NavigateToBuyTenantPackSource];

type FunnelOutcome = 'drop' | 'success';
type TenantFeeStep = Refined<'TenantFeeStep'>;

declare module '../RouteParams' {
  interface RouteParams {
    TENANT_FILE_SCREEN: { memberId: string; shareableToken?: string; fromCreationFunnel?: FunnelOutcome };
    UNPUBLISH_RENTAL_CLASSIFIED: { classifiedId: string; reason?: Refined<'ClassifiedUnpublishedReason'> };
    TENANT_FEE_PAYMENT_FUNNEL_SCREEN: {
      classifiedId: string;
      step?: TenantFeeStep;
      tenantFeeId?: string;
      memberId?: string;
    };
    BUY_TENANT_PACK: { source?: NavigateToBuyTenantPackSource };
  }
}

export const navigateToTenantFileScreen = destination('TENANT_FILE_SCREEN', {
  params: (memberId: string, shareableToken?: string, fromCreationFunnel?: FunnelOutcome) => ({
    memberId,
    shareableToken,
    fromCreationFunnel,
  }),
});

export const navigateToUnpublishRentalClassifiedAction = destination('UNPUBLISH_RENTAL_CLASSIFIED', {
  params: 'asGiven',
});

export const navigateToTenantFeePaymentFunnelScreen = destination('TENANT_FEE_PAYMENT_FUNNEL_SCREEN', {
  params: (classifiedId: string, step?: TenantFeeStep, tenantFeeId?: string, memberId?: string) => ({
    classifiedId,
    step,
    tenantFeeId,
    memberId,
  }),
});

export const navigateToBuyTenantPack = destination('BUY_TENANT_PACK', {
  params: (source?: NavigateToBuyTenantPackSource) => ({ source }),
});
