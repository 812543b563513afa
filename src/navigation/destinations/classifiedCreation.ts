import { destination } from '../destination';
import type { Refined } from '../FeatureTypes';
import type { RouteName } from '../RouteName';
import { t } from '../texts';
import { TRANSITION_TYPE } from '../TRANSITION_TYPE';
import type { NewAd } from './classifiedDetail';

type Step = Refined<'AdCreationStep', { title: string; stepName?: string; isOverviewStep?: boolean }>;
/** A whole ad, or what the steps have gathered so far. */
type AdValues = Refined<'AdValues', object>;
/** `initialRoute` is where the member returns on leaving the flow. */
type FlowOptions = { isClassifiedCreation: boolean; initialRoute?: RouteName };
type Flow = { step: Step; initialClassified?: AdValues; navigationOptions?: FlowOptions };

declare module '../RouteParams' {
  interface RouteParams {
    AD_PRO_PROFILE_CREATION: RouteParams['SELECT_AD_TYPE_SCREEN'] & { title?: string };
    AD_CREATION_FLOW: Flow;
    /** The first step of a flow gets the flow's own parameters, the later ones `data`. */
    FORM_BUILDER_AD_CREATION_STEP: Flow & { data?: AdValues };
    /** `classified` is the ad that was paid for: the one being written may be another. */
    ADD_CREATION_SUCCESS_SCREEN: { isClassifiedCreation?: boolean; classified?: NewAd };
    ADD_RLX_CREATION_SUCCESS_SCREEN: { classified?: NewAd };
    PRO_UPSELL_WEBVIEW: { classifiedUuid: string };
    TENANT_FEE_PAYER_SELECTION_SCREEN: { classifiedId: string; classifiedSlug: string; isClassifiedCreation?: boolean };
  }
}

export const navigateToClassifiedCreateProProfileScreenAction = destination('AD_PRO_PROFILE_CREATION', {
  params: 'asGiven',
});

/** A link may lead to a new ad in the midst of another, whose flow stays beneath. */
export const navigateToClassifiedCreationFlow = destination('AD_CREATION_FLOW', {
  by: 'push',
  params: (step: Step, initialClassified: AdValues) => ({ step, initialClassified }),
});

export const navigateToClassifiedCreationStep = destination('FORM_BUILDER_AD_CREATION_STEP', {
  by: 'push',
  params: ({ step, data }: { step: Step; data?: AdValues }) => ({ step, data }),
});

/** The overview is a flow of its own: in a creation it lies on that of the steps, in an edition it stands alone. */
export const navigateToClassifiedOverviewScreen = destination('AD_CREATION_FLOW', {
  by: 'push',
  params: (
    initialClassified: AdValues,
    navigationOptions: FlowOptions = { isClassifiedCreation: true, initialRoute: 'CLASSIFIEDS' },
  ) => ({
    step: { title: t('classifiedOverview'), stepName: 'adOverview', isOverviewStep: true } as const,
    initialClassified,
    navigationOptions,
  }),
});

export const navigateToClassifiedCreationSuccessScreen = destination('ADD_CREATION_SUCCESS_SCREEN', {
  by: 'push',
  params: (isClassifiedCreation?: boolean, classified?: NewAd) => ({
    isClassifiedCreation,
    classified,
    transition: TRANSITION_TYPE.FADE,
  }),
});

export const navigateToClassifiedRLXCreationSuccessScreen = destination('ADD_RLX_CREATION_SUCCESS_SCREEN', {
  by: 'push',
  params: (classified?: NewAd) => ({ classified }),
});

export const navigateToProUpsellWebview = destination('PRO_UPSELL_WEBVIEW', {
  key: ({ classifiedUuid }) => classifiedUuid,
  params: (classifiedUuid: string) => ({ classifiedUuid }),
});

/** Pushes: the choice of an earlier publication may lie below its thanks. The key keeps it open under a message. */
export const navigateToTenantFeePayerSelectionScreen = destination('TENANT_FEE_PAYER_SELECTION_SCREEN', {
  by: 'push',
  key: ({ classifiedId }) => classifiedId,
  params: (classifiedId: string, classifiedSlug: string, isClassifiedCreation?: boolean) => ({
    classifiedId,
    classifiedSlug,
    isClassifiedCreation,
  }),
});
