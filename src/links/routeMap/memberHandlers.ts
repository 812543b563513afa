import { CurrentUserSelectors, CurrentUserSlice } from '@/core/member/CurrentUserSlice';
import { storeAccess } from '@/core/storeAccess';
import { navigateToSecuritySettingsScreen } from '@/navigation/destinations/application';
import { navigateToMyClassifiedsAction, navigateToUserClassifiedsAction } from '@/navigation/destinations/classifieds';
import {
  navigateToBabysittingGenericWebviewAction,
  navigateToEditProfileAction,
  navigateToMyProfileAction,
  navigateToUserProfileAction,
} from '@/navigation/destinations/members';
import { navigateToConversation, navigateToConversationList } from '@/navigation/destinations/messaging';
import {
  navigateToConfirmSponsorshipAction,
  navigateToFindMemberScreen,
  navigateToSponsorCenter,
  navigateToSponsorRecommendationRequestDetail,
} from '@/navigation/destinations/sponsorship';
import { path } from '@/services/http/path';
import { navigateToCustomWebviewAction, navigateToInvite } from '../destinations/webViews';
import { combineRoutes } from './combineRoutes';
import { dispatchAndReturn } from './dispatchAndReturn';
import type { RouteHandlers } from './RouteHandler';

const ME = 'me';

/** A visitor has no profile yet. Their link still names the screen, so that it is kept for after the sign-in. */
const openMyProfile = () =>
  CurrentUserSelectors.currentUser(storeAccess.getState())
    ? navigateToMyProfileAction()
    : navigateToUserProfileAction({ vanity: ME });

const toOwnVanity = (vanity: string) =>
  (vanity === ME && CurrentUserSelectors.userVanity(storeAccess.getState())) || vanity;

export const memberHandlers = {
  qox_app_member_mypage: openMyProfile,
  ...combineRoutes(
    ['qox_app_member_show', 'qox_app_referral_invitation', 'qox_app_referral_refer_deprecated'],
    ({ params: { vanity } }) => navigateToUserProfileAction({ vanity }),
  ),
  qox_app_comment_indexmemberto: ({ params: { vanity } }) =>
    navigateToUserProfileAction({ vanity: toOwnVanity(vanity) }, { shouldScrollToReviews: true }),
  qox_app_member_image_show: ({ params: { vanity } }) =>
    vanity === ME ? openMyProfile() : navigateToUserProfileAction({ vanity }),
  ...combineRoutes(['qox_app_member_edit', 'qox_app_member_image_add'], ({ link, params: { vanity }, queryValue }) => {
    if (vanity !== ME) return navigateToCustomWebviewAction(link);
    // The profile's form has no password.
    return queryValue('fields') === 'password' ? navigateToSecuritySettingsScreen() : navigateToEditProfileAction();
  }),
  qox_app_ad_myads: ({ params: { vanity } }) =>
    vanity === ME ? navigateToMyClassifiedsAction() : navigateToUserClassifiedsAction(vanity, ''),
  qox_app_member_show_ads: ({ params: { vanity } }) =>
    vanity === ME ? navigateToMyClassifiedsAction() : navigateToUserClassifiedsAction(vanity),
  qox_app_become_verified_member: ({ link }) => navigateToCustomWebviewAction(link),
  qox_app_emailaddress_verify: ({ params: { hash, emailValidationToken: token } }) =>
    dispatchAndReturn(CurrentUserSlice.actions.requestEmailVerification({ hash, token })),

  next__ui__messages: () => navigateToConversationList(),
  next__ui__messages__conversationId: ({ params, queryValue }) =>
    navigateToConversation(
      params.conversationId,
      queryValue('linkRecommendations') === 'true',
      queryValue('showRecommendations') === 'true',
    ),
  qox_app_message_show: ({ params }) => navigateToConversation(params.slug),

  qox_app_referral_refer: ({ link, params: { vanity }, query }) =>
    query.get('network')
      ? navigateToCustomWebviewAction(link)
      : navigateToUserProfileAction({ vanity }, { shouldSponsor: true }),
  'next__ui__referral-center__sponsor': () => navigateToSponsorCenter(),
  'next__ui__referral-center__directory': () => navigateToFindMemberScreen(),
  'next__ui__referral-center__sponsor-member__relatedMemberUuid': ({ params }) =>
    navigateToConfirmSponsorshipAction({ relatedMemberId: params.relatedMemberUuid, isRequest: true }),
  qox_app_referral_referemail: () => navigateToInvite(),
  qox_app_contactretrieval_app_mobile_callback: () => undefined,
  next__ui__recommendations__id: ({ params }) =>
    navigateToSponsorRecommendationRequestDetail({ recommendationRequestId: params.id }),

  next__ui__babysitting: () => navigateToBabysittingGenericWebviewAction({ path: '/' }),
  next__ui__babysitting__babysitter__babysitterId: ({ params }) =>
    navigateToBabysittingGenericWebviewAction({ path: path`/babysitter/${params.babysitterId}` }),
} satisfies RouteHandlers;
