import type { User } from '@/core/member/User';
import { destination } from '../destination';
import type { Refined } from '../FeatureTypes';
import { PendingMember } from '../guards';
import type { RouteParams } from '../RouteParams';

declare module '../RouteParams' {
  interface RouteParams {
    CONFIRM_SPONSORSHIP_SCREEN: {
      relatedMemberId?: string;
      memberRelation?: Refined<'MemberRelation', object>;
      isRequest?: boolean;
    };
    REFERRAL_REQUEST_SCREEN: { user: Partial<User> };
    SPONSOR_RECOMMENDATION_REQUEST_DETAIL_SCREEN: { recommendationRequestId: string };
    CONTACT_MEMBER_MODAL: { user: Partial<User> };
    ADDRESS_BOOK: { fromPageAnalyticsLabel?: string };
  }
}

export const navigateToSponsorCenter = destination('POTENTIAL_REFEREES_SCREEN');

export const navigateToFindMemberScreen = destination('FIND_MEMBER_SCREEN');

export const navigateToConfirmSponsorshipAction = destination('CONFIRM_SPONSORSHIP_SCREEN', {
  // All are named, so that a link which reaches the open screen keeps nothing of the member before.
  params: ({ relatedMemberId, memberRelation, isRequest }: RouteParams['CONFIRM_SPONSORSHIP_SCREEN']) => ({
    relatedMemberId,
    memberRelation,
    isRequest,
  }),
});

export const navigateToReferralRequestAction = destination('REFERRAL_REQUEST_SCREEN', {
  key: ({ user }) => user.vanity,
  params: (user: Partial<User>) => ({ user }),
});

export const navigateToSponsorRecommendationRequestDetail = destination(
  'SPONSOR_RECOMMENDATION_REQUEST_DETAIL_SCREEN',
  { params: 'asGiven' },
);

export const navigateToMyPotentialRefereesListScreen = destination('POTENTIAL_REFEREES_LIST_SCREEN', {
  guard: PendingMember,
});

export const navigateToAddressBook = destination('ADDRESS_BOOK', {
  params: (fromPageAnalyticsLabel?: string) => ({ fromPageAnalyticsLabel }),
});

export const openContactSettingsPopUp = destination('CONTACT_SETTINGS_POPUP', { by: 'push' });

export const openContactMemberModal = destination('CONTACT_MEMBER_MODAL', {
  params: (user: Partial<User>) => ({ user }),
});
