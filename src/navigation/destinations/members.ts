import { CurrentUserSelectors } from '@/core/member/CurrentUserSlice';
import type { User } from '@/core/member/User';
import { storeAccess } from '@/core/storeAccess';
import { StackActions } from '../actions';
import { destination } from '../destination';
import type { Refined } from '../FeatureTypes';
import { Member, PendingMember } from '../guards';
import type { RouteParams } from '../RouteParams';
import { TRANSITION_TYPE } from '../TRANSITION_TYPE';

/** The vanity is enough: the profile screen loads the rest. */
type OpenedMember = Partial<User>;
type Options = { shouldSponsor?: boolean; isJustSponsored?: boolean; shouldScrollToReviews?: boolean };
type ProfileChanges = Refined<'ProfileChanges', object>;
type Relatives = { vanity: string; firstName?: string; currentUserVanity?: string };
/** All of it goes into the query of the page. */
type Report = Record<string, string | number | boolean | undefined>;

declare module '../RouteParams' {
  interface RouteParams {
    USER_PROFILE: Options & { user: OpenedMember; vanity?: string; title?: string };
    EDIT_MY_PROFILE: { shouldScrollToAddress?: boolean };
    MEMBER_PROFILE_SCREEN: { memberId: string };
    IMPERSONATE_USER: { userVanity: string };
    BABYSITTING_GENERIC_WEB_VIEW: { path: string };
    /** `formId` is the key of the form's route. */
    PROFIL_DETAILS_CONFIRM_POPUP: { user: ProfileChanges; formId?: string };
    ALL_SPONSORS: Relatives;
    ALL_SPONSEES: Relatives;
    ALL_COMMON_FRIENDS: { vanity: string };
    BLOCK_USER_WEBVIEW: { user: OpenedMember };
    REPORT_USER_WEBVIEW: Report;
    REPORT_USER_WEB_VIEW: Report;
  }
}

function profileParams(
  user: OpenedMember | undefined,
  { shouldSponsor, isJustSponsored, shouldScrollToReviews }: Options = {},
) {
  if (!user) throw new Error('No member whose profile to open');
  return {
    user,
    vanity: user.vanity,
    title: user.firstName,
    shouldSponsor,
    isJustSponsored,
    shouldScrollToReviews,
  };
}

/** Pushes: a profile that is opened from another profile lies on it. */
export const navigateToUserProfileAction = (user: OpenedMember, options: Options & { replaceRoute?: boolean } = {}) =>
  PendingMember(
    StackActions[options.replaceRoute ? 'replace' : 'push']({
      routeName: 'USER_PROFILE',
      params: profileParams(user, options),
    }),
  );

/** Throws when nobody is signed in. */
export const navigateToMyProfileAction = destination('USER_PROFILE', {
  params: () => profileParams(CurrentUserSelectors.currentUser(storeAccess.getState())),
  guard: PendingMember,
});

export const navigateToEditProfileAction = destination('EDIT_MY_PROFILE', {
  params: (options?: RouteParams['EDIT_MY_PROFILE']) => ({ shouldScrollToAddress: !!options?.shouldScrollToAddress }),
});

export const navigateToMemberProfileScreen = destination('MEMBER_PROFILE_SCREEN', { params: 'asGiven' });

export const navigateToProfilDetailConfirmPopUp = destination('PROFIL_DETAILS_CONFIRM_POPUP', {
  params: (user: ProfileChanges, formId?: string) => ({
    user,
    formId,
    transition: TRANSITION_TYPE.SLIDE_FROM_BOTTOM,
  }),
});

const relativesParams = (vanity: string, firstName?: string) => ({
  vanity,
  firstName,
  currentUserVanity: CurrentUserSelectors.userVanity(storeAccess.getState()),
});

export const navigateToAllSponsorsAction = destination('ALL_SPONSORS', { by: 'push', params: relativesParams });

export const navigateToAllSponseesAction = destination('ALL_SPONSEES', { by: 'push', params: relativesParams });

export const navigateToAllCommonFriendsAction = destination('ALL_COMMON_FRIENDS', {
  by: 'push',
  params: (vanity: string) => ({ vanity }),
});

export const navigateToBlockUserWebview = destination('BLOCK_USER_WEBVIEW', {
  params: (user: OpenedMember) => ({ user }),
});

export const navigateToImpersonateUserAction = destination('IMPERSONATE_USER', {
  params: (userVanity: string) => ({ userVanity }),
  guard: PendingMember,
});

export const navigateToBabysittingGenericWebviewAction = destination('BABYSITTING_GENERIC_WEB_VIEW', {
  by: 'push',
  params: ({ path }: RouteParams['BABYSITTING_GENERIC_WEB_VIEW']) => ({ path }),
  guard: Member,
});
