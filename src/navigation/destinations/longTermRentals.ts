import { NavigationActions, StackActions } from '../actions';
import { destination } from '../destination';
import type { Refined } from '../FeatureTypes';
import { Member } from '../guards';
import type { RouteParams } from '../RouteParams';
import type { NewAd } from './classifiedDetail';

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
type TenantFileStep = Refined<'TenantFileStep'>;
type TenantProfile = Refined<'TenantProfile', object>;
type ProfileInfo = Refined<'ProfileInfo', object>;

declare module '../RouteParams' {
  interface RouteParams {
    TENANT_FILE_SCREEN: { memberId: string; shareableToken?: string; fromCreationFunnel?: FunnelOutcome };
    UNPUBLISH_RENTAL_CLASSIFIED: { classifiedId?: string; reason?: Refined<'ClassifiedUnpublishedReason'> };
    TENANT_FEE_PAYMENT_FUNNEL_SCREEN: {
      classifiedId: string;
      step?: TenantFeeStep;
      tenantFeeId?: string;
      memberId?: string;
    };
    BUY_TENANT_PACK: { source?: NavigateToBuyTenantPackSource };
    /** With a step the screen edits that one alone; without, it goes through all of them. */
    TENANT_PACK_CREATION_SCREEN: { step?: TenantFileStep };
    CLASSIFIED_TENANT_FEE_CONTACT_SCREEN: { classified: NewAd };
    CLASSIFIED_TENANT_FEE_CONTACT_SUCCESS_SCREEN: {
      classified: NewAd;
      tenantProfile?: TenantProfile;
      ownerProfile?: ProfileInfo;
    };
  }
}

export const navigateToTenantFileScreen = destination('TENANT_FILE_SCREEN', {
  by: 'navigateOver',
  params: (memberId: string, shareableToken?: string, fromCreationFunnel?: FunnelOutcome) => ({
    memberId,
    shareableToken,
    fromCreationFunnel,
  }),
});

export const navigateToUnpublishRentalClassifiedAction = destination('UNPUBLISH_RENTAL_CLASSIFIED', {
  params: ({ classifiedId, reason }: RouteParams['UNPUBLISH_RENTAL_CLASSIFIED'] = {}) => ({ classifiedId, reason }),
});

export const navigateToTenantFeePaymentFunnelScreen = destination('TENANT_FEE_PAYMENT_FUNNEL_SCREEN', {
  key: ({ classifiedId }) => classifiedId,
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

export const navigateToBuyTenantPackSuccessScreen = destination('BUY_TENANT_PACK_SUCCESS_SCREEN');

/** A part that is edited lies on the file, also when all the steps are still open below that one. */
export function navigateToTenantPackCreationScreen(step?: TenantFileStep) {
  const open = step ? StackActions.push : NavigationActions.navigate;
  return open({ routeName: 'TENANT_PACK_CREATION_SCREEN', params: { step } });
}

export const navigateToClassifiedTenantFeeContactAction = destination('CLASSIFIED_TENANT_FEE_CONTACT_SCREEN', {
  key: ({ classified }) => classified.uuid,
  params: (classified: NewAd) => ({ classified }),
  guard: Member,
});

/** In place of the form, from which the same message could be sent again. */
export const navigateToClassifiedTenantFeeContactSuccessAction = destination(
  'CLASSIFIED_TENANT_FEE_CONTACT_SUCCESS_SCREEN',
  {
    by: 'replace',
    params: (classified: NewAd, tenantProfile?: TenantProfile, ownerProfile?: ProfileInfo) => ({
      classified,
      tenantProfile,
      ownerProfile,
    }),
    guard: Member,
  },
);
