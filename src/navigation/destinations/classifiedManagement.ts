import { destination } from '../destination';
import type { Refined } from '../FeatureTypes';
import { Member } from '../guards';
import type { RouteName } from '../RouteName';
import type { RouteParams } from '../RouteParams';
import { TRANSITION_TYPE } from '../TRANSITION_TYPE';
import type { NewAd, OpenedAd } from './classifiedDetail';

type AfterPayment = { isClassifiedCreation?: boolean; initialRoute?: RouteName };

declare module '../RouteParams' {
  interface RouteParams {
    SELECT_AD_TYPE_SCREEN: {
      type?: Refined<'ClassifiedType'>;
      category?: Refined<'Category'>;
      ownerType?: Refined<'OwnerType'>;
    };
    EDIT_CLASSIFIED_CALENDAR_WEBVIEW: {
      classifiedId: string;
      selectedPeriod?: { start?: string; end?: string };
      selectionMode?: 'unavailable' | 'edition';
      discountAmount?: number;
    };
    EDIT_CLASSIFIED_PAYMENT: { classified: OpenedAd | NewAd; title?: string; navigationOptions: AfterPayment };
    DONATE_WEBVIEW: { redirectRoute?: RouteName };
    SCOUTING_SCREEN: { slug: string };
    PRO_PROFILE_PLAN_SCOUT_WEBVIEW_SCREEN: { classifiedSlug: string };
    MY_CLASSIFIEDS_OPTIONS_MODAL: { slug: string };
  }
}

/** Pushes: the choices of an earlier ad, begun or not, may lie below. */
export const navigateToClassifiedSelectTypeScreenAction = destination('SELECT_AD_TYPE_SCREEN', {
  by: 'push',
  params: ({ type, category, ownerType }: RouteParams['SELECT_AD_TYPE_SCREEN'] = {}) => ({
    category,
    ownerType,
    type,
    transition: TRANSITION_TYPE.SLIDE_FROM_BOTTOM,
  }),
});

export const navigateToEditClassifiedCalendarWebview = destination('EDIT_CLASSIFIED_CALENDAR_WEBVIEW', {
  by: 'navigateOver',
  params: ({
    classifiedId,
    selectedPeriod,
    selectionMode = 'unavailable',
    discountAmount,
  }: RouteParams['EDIT_CLASSIFIED_CALENDAR_WEBVIEW']) => ({
    classifiedId,
    selectedPeriod,
    selectionMode,
    discountAmount,
  }),
});

/** Not pushed: an ad whose payment is under way below must not be paid for twice. */
export const navigateToPaymentAction = destination('EDIT_CLASSIFIED_PAYMENT', {
  key: ({ classified }) => classified.uuid,
  params: (
    classified: OpenedAd | NewAd,
    title?: string,
    navigationOptions: AfterPayment = { isClassifiedCreation: true, initialRoute: 'CLASSIFIEDS' },
  ) => ({ classified, title, navigationOptions }),
  guard: Member,
});

export const navigateToUnpublishClassifiedAction = destination('UNPUBLISH_CLASSIFIED');

export const navigateToDeleteClassifiedAction = destination('DELETE_CLASSIFIED');

export const replaceToDonateAction = destination('DONATE_WEBVIEW', {
  by: 'replace',
  params: (redirectRoute?: RouteName) => ({ redirectRoute }),
});

export const navigateToScoutingScreen = destination('SCOUTING_SCREEN', {
  key: ({ slug }) => slug,
  params: (slug: string) => ({ slug }),
});

export const navigateToProProfilePlanScoutWebviewScreen = destination('PRO_PROFILE_PLAN_SCOUT_WEBVIEW_SCREEN', {
  params: (classifiedSlug: string) => ({ classifiedSlug }),
});
