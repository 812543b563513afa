import { destination } from '../destination';
import type { Refined } from '../FeatureTypes';
import { Member, PendingMember } from '../guards';
import type { RouteParams } from '../RouteParams';

type AboutRental = { classified: Refined<'RlxClassified', object> };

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
    CONVERSATION_DETAILS_SCREEN: { conversationId: string };
    CONTACT_MEMBER_CLASSIFIED: {
      slug: string;
      firstName?: string;
      /** The days of a stay: both or neither. */
      from?: string;
      to?: string;
      bookingUuid?: string;
      landlordVanity?: string;
    };
    RLX_CONTACT_MEMBER_FUNNEL: AboutRental;
    RLX_CONTACT_MEMBER_FUNNEL__INTRODUCTION: AboutRental;
    RLX_CONTACT_MEMBER_FUNNEL__FORM: AboutRental & {
      period?: Refined<'QuestionPeriod', object>;
      topic: Refined<'QuestionTopic'>;
    };
  }
}

export const navigateToConversationList = destination('CONVERSATION_LIST_SCREEN', { guard: PendingMember });

export const navigateToConversation = destination('CONVERSATION_SCREEN', {
  by: 'navigateOver',
  key: ({ conversationId }) => conversationId,
  params: (conversationId: string, linkRecommendations?: boolean, showRecommendations?: boolean) => ({
    conversationId,
    linkRecommendations,
    showRecommendations,
  }),
  guard: PendingMember,
});

export const navigateToConversationDetails = destination('CONVERSATION_DETAILS_SCREEN', {
  key: ({ conversationId }) => conversationId,
  params: (conversationId: string) => ({ conversationId }),
  guard: PendingMember,
});

/** Leaves the messages screen on the top tab that it last showed. */
export const navigateToNotificationCenterMessageTab = destination('ACTIVITIES_SCREEN');

export const navigateToNotificationCenterNotificationTab = destination('NOTIFICATION_CENTER');

export const navigateToContactWebviewAction = destination('CONTACT_MEMBER', {
  key: ({ vanity, profileId, bookingUuid }) => [vanity, profileId, bookingUuid].join(),
  params: ({ activityCategory, bookingUuid, firstName, vanity, profileId }: RouteParams['CONTACT_MEMBER']) => ({
    activityCategory,
    bookingUuid,
    firstName,
    vanity,
    profileId,
  }),
  guard: Member,
});

export const navigateToContactClassifiedWebviewAction = destination('CONTACT_MEMBER_CLASSIFIED', {
  key: ({ slug, from, to, bookingUuid }) => [slug, from, to, bookingUuid].join(),
  params: ({ slug, firstName, from, to, bookingUuid, landlordVanity }: RouteParams['CONTACT_MEMBER_CLASSIFIED']) => ({
    slug,
    firstName,
    from,
    to,
    bookingUuid,
    landlordVanity,
  }),
  guard: Member,
});

export const navigateToRLXContactFunnel = destination('RLX_CONTACT_MEMBER_FUNNEL', {
  key: ({ classified }) => classified.id,
  params: 'asGiven',
});

export const navigateToRLXContactForm = destination('RLX_CONTACT_MEMBER_FUNNEL__FORM', {
  params: ({ classified, period, topic }: RouteParams['RLX_CONTACT_MEMBER_FUNNEL__FORM']) => ({
    classified,
    period,
    topic,
  }),
});
