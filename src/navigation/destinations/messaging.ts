import { destination } from '../destination';
import { Member, PendingMember } from '../guards';
import type { RouteParams } from '../RouteParams';

declare module '../RouteParams' {
  interface RouteParams {
    CONVERSATION_SCREEN: { conversationId: string; linkRecommendations?: boolean; showRecommendations?: boolean };
    CONTACT_MEMBER: {
      vanity: string;
      firstName?: string;
      activityCategory?: string;
      bookingUuid?: string;
      profileId?: string;
    };
  }
}

export const navigateToConversationList = destination('CONVERSATION_LIST_SCREEN', { guard: PendingMember });

export const navigateToConversation = destination('CONVERSATION_SCREEN', {
  params: (conversationId: string, linkRecommendations?: boolean, showRecommendations?: boolean) => ({
    conversationId,
    linkRecommendations,
    showRecommendations,
  }),
  guard: PendingMember,
});

/** Leaves the messages screen on the top tab that it last showed. */
export const navigateToNotificationCenterMessageTab = destination('ACTIVITIES_SCREEN');

export const navigateToNotificationCenterNotificationTab = destination('NOTIFICATION_CENTER');

export const navigateToContactWebviewAction = destination('CONTACT_MEMBER', {
  params: ({ activityCategory, bookingUuid, firstName, vanity, profileId }: RouteParams['CONTACT_MEMBER']) => ({
    activityCategory,
    bookingUuid,
    firstName,
    vanity,
    profileId,
  }),
  guard: Member,
});
