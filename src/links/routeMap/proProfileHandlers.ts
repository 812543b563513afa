import type { Action } from '@reduxjs/toolkit';
import { CurrentUserSelectors } from '@/core/member/CurrentUserSlice';
import { storeAccess } from '@/core/storeAccess';
import { navigateToClassifieds } from '@/navigation/destinations/classifieds';
import {
  navigateToProProfileAddReviewScreen,
  navigateToProProfileCreationSuccessScreen,
  navigateToProProfileEdition,
  navigateToProProfileLandingPageWebScreen,
  navigateToProProfileManageReviewScreen,
} from '@/navigation/destinations/professionals';
import {
  navigateToMyProClassifiedsAction,
  navigateToProProfile,
  navigateToProProfilePublicScreen,
} from '@/navigation/destinations/proProfile';
import { splitAtQuery } from '../addresses/query';
import { combineRoutes } from './combineRoutes';
import type { RouteHandler, RouteHandlers } from './RouteHandler';

interface ProfileScreens {
  mine(proProfileId: string): Action;
  other?(proProfileId: string): Action;
  /** The link says "me", and the member has no profile. */
  none?(): Action;
}

const ownProProfileId = () => CurrentUserSelectors.currentUserProProfileUuidList(storeAccess.getState())?.[0];

/** "me" is the member's first profile, or the creation of one. Any id, their own too, gives the public profile. */
export function openProProfile(profileId: string) {
  if (profileId !== 'me') return navigateToProProfilePublicScreen(profileId);
  const ownProfileId = ownProProfileId();
  return ownProfileId ? navigateToProProfile(ownProfileId) : navigateToProProfileEdition();
}

const byOwner =
  ({ mine, other = navigateToProProfilePublicScreen, none = navigateToClassifieds }: ProfileScreens): RouteHandler =>
  ({ params: { profileId } }) => {
    const ownProfileId = ownProProfileId();
    if (ownProfileId && (profileId === 'me' || profileId === ownProfileId)) return mine(ownProfileId);
    return profileId === 'me' ? none() : other(profileId);
  };

/** These creators choose between the owner's screen and the public one by themselves. */
const inOwnSpace = (open: ProfileScreens['mine']) =>
  byOwner({ mine: open, other: open, none: navigateToProProfileEdition });

const edit = (proProfileId: string) => navigateToProProfileEdition({ proProfileId });

const openReviews = byOwner({
  mine: navigateToProProfileManageReviewScreen,
  other: navigateToProProfileAddReviewScreen,
});

export const proProfileHandlers = {
  ...combineRoutes(
    ['next__ui__profiles__create', 'next__ui__professional__charter', 'next__ui__professional__one-more-step'],
    () => openProProfile('me'),
  ),
  next__ui__profiles__profileId: ({ params }) => openProProfile(params.profileId),
  next__ui__profiles__profileId__edit: byOwner({ mine: edit, none: navigateToProProfileEdition }),
  next__ui__profiles__profileId__deactivate: byOwner({
    mine: (proProfileId) => navigateToProProfileEdition({ proProfileId, shouldOpenDeactivateModal: true }),
  }),
  next__ui__profiles__profileId__reactivate: byOwner({ mine: edit }),
  'next__ui__profiles__profileId__import-classifieds'() {
    const ownProfileId = ownProProfileId();
    return ownProfileId ? navigateToProProfileCreationSuccessScreen(ownProfileId) : navigateToClassifieds();
  },
  'next__ui__profiles__profileId__my-classifieds': inOwnSpace(navigateToMyProClassifiedsAction),
  next__ui__profiles__profileId__reviews(matched) {
    const { profileId } = matched.params;
    return profileId !== 'me' && splitAtQuery(matched.link).fragment === '#show-form'
      ? navigateToProProfilePublicScreen(profileId, { trackingOrigin: 'other', isReviewModalFocused: true })
      : openReviews(matched);
  },
  'next__ui__profiles__profileId__review-hub': byOwner({
    mine: navigateToProProfileManageReviewScreen,
    other: navigateToProProfileManageReviewScreen,
    none: navigateToProProfileEdition,
  }),
  next__ui__profiles__profileId__dashboard(matched) {
    const isBuyBoostOpen = matched.queryValue('isBuyBoostOpen') === 'true';
    return inOwnSpace((profileId) => navigateToProProfile(profileId, { isBuyBoostOpen }))(matched);
  },
  'next__ui__professional__landing-page': () => navigateToProProfileLandingPageWebScreen(),
} satisfies RouteHandlers;
