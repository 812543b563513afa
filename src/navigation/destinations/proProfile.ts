import { CurrentUserSelectors } from '@/core/member/CurrentUserSlice';
import { storeAccess } from '@/core/storeAccess';
import { NavigationActions, type NavigationAction } from '../actions';
import { destination } from '../destination';
import { resetOverMainTabs } from '../resetOverMainTabs';

type PublicOptions = { trackingOrigin?: string; isReviewModalFocused?: boolean };
type OwnOptions = PublicOptions & { isCreationSuccessModalFocused?: boolean; isBuyBoostOpen?: boolean };

declare module '../RouteParams' {
  interface RouteParams {
    PRO_PROFILE: OwnOptions & { proProfileId: string };
    PRO_PROFILE_PUBLIC: PublicOptions & { proProfileId: string };
    MY_PRO_PROFILE_CLASSIFIEDS_LIST: { proProfileId: string };
  }
}

const OWN_PROFILE_KEY = 'PRO_PROFILEkey';
const PUBLIC_PROFILE_KEY = 'PRO_PROFILE_PUBLICkey';

/** The owner's screens are for the owner: anybody else gets the public profile, without the options. */
const openOwnOrPublic =
  <Rest extends unknown[]>(open: (proProfileId: string, ...rest: Rest) => NavigationAction) =>
  (proProfileId: string, ...rest: Rest) =>
    CurrentUserSelectors.currentUserProProfileUuidList(storeAccess.getState())?.includes(proProfileId)
      ? open(proProfileId, ...rest)
      : NavigationActions.navigate({
          routeName: 'PRO_PROFILE_PUBLIC',
          key: PUBLIC_PROFILE_KEY,
          params: { proProfileId },
        });

const ownParams = (
  proProfileId: string,
  { trackingOrigin, isReviewModalFocused, isCreationSuccessModalFocused, isBuyBoostOpen }: OwnOptions = {},
) => ({ proProfileId, trackingOrigin, isReviewModalFocused, isCreationSuccessModalFocused, isBuyBoostOpen });

export const navigateToProProfile = openOwnOrPublic(
  destination('PRO_PROFILE', { key: OWN_PROFILE_KEY, params: ownParams }),
);

/** Under the dashboard's key, so that a later save comes back to it rather than opening another over its form. */
export const leaveProOnboardingAndNavigateToProProfile = openOwnOrPublic((proProfileId, options?: OwnOptions) =>
  resetOverMainTabs({ routeName: 'PRO_PROFILE', key: OWN_PROFILE_KEY, params: ownParams(proProfileId, options) }),
);

export const navigateToProProfilePublicScreen = destination('PRO_PROFILE_PUBLIC', {
  key: OWN_PROFILE_KEY,
  params: (proProfileId: string, { trackingOrigin, isReviewModalFocused }: PublicOptions = {}) => ({
    proProfileId,
    trackingOrigin,
    isReviewModalFocused,
  }),
});

export const navigateToMyProClassifiedsAction = openOwnOrPublic((proProfileId) =>
  NavigationActions.navigate({ routeName: 'MY_PRO_PROFILE_CLASSIFIEDS_LIST', params: { proProfileId } }),
);

export const leaveClassifiedCreationFlowAndNavigateToProClassifieds = openOwnOrPublic((proProfileId) =>
  resetOverMainTabs({ routeName: 'MY_PRO_PROFILE_CLASSIFIEDS_LIST', params: { proProfileId } }),
);
