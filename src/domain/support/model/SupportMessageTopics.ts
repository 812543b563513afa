/*
 * Defines the topics of a support message, derives their union type from the values, and turns a
 * topic into its translated label. The type is also merged into the navigation's FeatureTypes.
 */
import { t } from './texts';

/** What a message to the moderators is about, in the order in which the topics are offered. */
export const SupportMessageTopics = {
  CONNECTION: 'connection',
  ACCOUNT: 'account',
  SPONSORSHIP: 'sponsorship',
  CLASSIFIED: 'classified',
  CLASSIFIED_VACATIONS_RENTAL: 'classified-vacations-rental',
  PRO_PROFILE: 'pro-profile',
  MEMBER_REPORTING: 'member-reporting',
  CONVERSATION_NO_REPLY: 'conversation-no-reply',
  CONVERSATION_SUSPECT_SCAM: 'suspect-scam',
  STRIPE_ACCOUNT: 'stripe_account',
  REVIEW_REPORT: 'review-report',
  OTHER: 'other',
} as const;
export type SupportMessageTopic = (typeof SupportMessageTopics)[keyof typeof SupportMessageTopics];

declare module '@/navigation/FeatureTypes' {
  interface FeatureTypes {
    SupportMessageTopic: SupportMessageTopic;
  }
}

/** Only another screen can choose these. */
export const hiddenTopics: readonly SupportMessageTopic[] = [SupportMessageTopics.STRIPE_ACCOUNT];

/**
 * The satisfies clause makes a topic without a text key a compile error, while as const keeps the
 * keys literal for t.
 */
const TEXT_KEYS = {
  connection: 'connection',
  account: 'account',
  sponsorship: 'sponsorship',
  classified: 'classified',
  'classified-vacations-rental': 'vacationsRental',
  'pro-profile': 'proProfile',
  'member-reporting': 'memberReporting',
  'conversation-no-reply': 'conversationNoReply',
  'suspect-scam': 'suspectScam',
  stripe_account: 'stripeAccount',
  'review-report': 'reviewReport',
  other: 'other',
} as const satisfies Record<SupportMessageTopic, string>;

/**
 * A value from outside the union falls back to 'other' at run time. Checking own properties
 * matters: 'suspect-scam' gives suspectScam, but 'toString' would otherwise find an inherited
 * function.
 */
export const getSupportMessageTopicLabel = (topic: SupportMessageTopic) =>
  t(Object.hasOwn(TEXT_KEYS, topic) ? TEXT_KEYS[topic] : 'other');
