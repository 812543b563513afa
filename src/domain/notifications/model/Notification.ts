import { oneOf } from '@/core/wireEnum';

const AD_CATEGORIES = {
  AD_POST_ADDED: 'ad_post.added',
  AD_POST_SHARED_TO: 'ad_post.shared_to',
  AD_POST_SHARED_BY: 'ad_post.shared_by',
  AD_SEARCH_ALERT: 'ad_search.alert',
} as const;

const MESSAGE_CATEGORIES = {
  MESSAGE_FORWARD: 'message.forward',
  MESSAGE_REPLY: 'message.reply',
  MESSAGE_SEND_TO_AD: 'message.send_to_ad',
  MESSAGE_SEND_TO_MEMBER: 'message.send_to_member',
} as const;

const REFERRAL_CATEGORIES = {
  REFERRAL_INVITATION: 'referral.invitation',
  REFERRAL_NEWCOMER: 'referral.newcomer',
  REFERRAL_NEW_REFERRER: 'referral.one_more_referrer',
  REFERRAL_REFER_BACK: 'referral.refer_back',
  REFERRAL_VALIDATED: 'referral.validated',
  REFERRAL_REFER_PENDING_MEMBER: 'referral.refer_pending_member',
} as const;

export const NotificationCategoryEnum = {
  ...AD_CATEGORIES,
  ...MESSAGE_CATEGORIES,
  NETWORK_AD_ALERT: 'network_ad.alert',
  ...REFERRAL_CATEGORIES,
  UNKNOWN: 'unknown',
} as const;
export type NotificationCategoryEnum = (typeof NotificationCategoryEnum)[keyof typeof NotificationCategoryEnum];

/** Their pictures are those of ads. */
export const NotificationAdCategoryArray: NotificationCategoryEnum[] = Object.values(AD_CATEGORIES);
/** A push of these refreshes the conversations, and stays out of the centre. */
export const NotificationMessageCategoryArray: NotificationCategoryEnum[] = Object.values(MESSAGE_CATEGORIES);
/** @public */
export const NotificationReferralCategoryArray: NotificationCategoryEnum[] = Object.values(REFERRAL_CATEGORIES);

/** The same whether it was fetched or pushed. */
export interface Notification {
  id: string;
  /** The member to whom it is addressed. */
  userId: string;
  title: string;
  body: string;
  /** The body with light markup. */
  bodyRich?: string;
  imageUrl?: string;
  /** Without it the notification can't be pressed. */
  link?: string;
  type?: string;
  category: NotificationCategoryEnum;
  createdAt: string;
  /** A pushed one usually lacks it. */
  isViewed?: boolean;
}

export type NotificationResponse = Omit<Notification, 'category'> & { category?: string };

const normalizeNotificationCategory = oneOf(NotificationCategoryEnum, NotificationCategoryEnum.UNKNOWN);

export const normalizeNotification = (record: NotificationResponse): Notification => ({
  ...record,
  category: normalizeNotificationCategory(record.category),
});

export const normalizeNotificationList = (records: NotificationResponse[]) => records.map(normalizeNotification);
