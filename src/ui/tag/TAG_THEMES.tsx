import type { ReactNode } from 'react';
import { IconTag } from '@/theme/icons/icons';
import { COLORS } from '@/theme/tokens';
import { t } from './texts';

export interface TagTheme {
  bgColor?: string;
  fontColor?: string;
  text?: string;
  icon?: ReactNode;
}

type TextKey = Parameters<typeof t>[0];

const theme = (bgColor: string | undefined, fontColor: string, key?: TextKey, icon?: ReactNode): TagTheme => ({
  bgColor,
  fontColor,
  icon,
  // Looked up at each read, so that it follows the language.
  get text() {
    return key && t(key);
  },
});

/** For another text or colour, merge a copy while rendering: `{ ...TAG_THEMES.DISCOUNT, text }`. */
export const TAG_THEMES = {
  PRO: theme(COLORS.VERT_BOND, COLORS.WHITE, 'pro'),
  QVL_PRO: theme(COLORS.VERT_BOND, COLORS.WHITE, 'qvlPro'),
  PRO_PROFILE: theme(COLORS.VERT_BOND, COLORS.WHITE, 'proProfile'),
  SELF_MANAGED: theme(COLORS.PAPER_1, COLORS.WHITE, 'selfManaged'),
  CATEGORY: theme(COLORS.WHITE, COLORS.BRAND, 'category'),
  LOCATION: theme(COLORS.WHITE, COLORS.BRAND, 'location'),
  MORE_FILTERS: theme(COLORS.WHITE, COLORS.BRAND, 'moreFilters'),
  SELECTED_FILTER: theme(COLORS.BRAND, COLORS.WHITE),
  TENANT_PACK: theme(COLORS.BRAND_LIGHTER, COLORS.BRAND, 'tenantPack'),
  URGENT: theme(COLORS.ERROR, COLORS.WHITE, 'urgent'),
  BLACK_TAG: theme(COLORS.BLACK, COLORS.WHITE),
  OPTIONAL: theme(COLORS.GREY_1, COLORS.BLACK, 'optional'),
  AD_CREATION_RECOMMENDED: theme(COLORS.INFO_LIGHT, COLORS.INFO, 'recommended'),
  AD_CREATION_NEW: theme(COLORS.BRAND_LIGHTER, COLORS.BRAND, 'new'),
  FREE: theme(COLORS.BRAND_LIGHTER, COLORS.BRAND, 'free'),
  GIFT: theme(COLORS.SUCCESS, COLORS.WHITE, 'gift'),
  LENDING: theme(COLORS.INFO, COLORS.WHITE, 'lending'),
  NEW: theme(COLORS.GREEN_FLUO, COLORS.BLACK, 'new'),
  WITHOUT_GUARANTEE: theme(COLORS.SUCCESS, COLORS.WHITE, 'withoutGuarantee'),
  ADVANTAGE: theme(COLORS.BRAND_DARK, COLORS.WHITE),
  PENDING_MEMBER: theme(COLORS.WARNING, COLORS.WHITE, 'pendingProfile'),
  REALESTATE_BUY_NEW: theme(COLORS.BLACK, COLORS.WHITE, 'newRealEstate'),
  INVESTOR: theme(COLORS.GREY_3, COLORS.BLACK, 'investorEligible'),
  MAIN_PICTURE: theme(COLORS.GREY_4, COLORS.BLACK, 'mainPicture'),
  MAIN: theme(COLORS.GREY_4, COLORS.BLACK, 'main'),
  USER_INFOS: theme(undefined, COLORS.WHITE),
  BOOKING_LANDLORD_APPROVED: theme(COLORS.SUCCESS_LIGHT, COLORS.BRAND, 'booking.landlord.approved'),
  BOOKING_LANDLORD_CANCELED: theme(COLORS.ERROR_LIGHT, COLORS.ERROR, 'booking.landlord.canceled'),
  BOOKING_LANDLORD_DECLINED: theme(COLORS.ERROR_LIGHT, COLORS.ERROR, 'booking.landlord.declined'),
  BOOKING_LANDLORD_EXPIRED: theme(COLORS.ERROR_LIGHT, COLORS.ERROR, 'booking.landlord.expired'),
  BOOKING_LANDLORD_FINISHED: theme(COLORS.GREY_1, COLORS.BLACK, 'booking.landlord.finished'),
  BOOKING_LANDLORD_SENT: theme(COLORS.PAPER_1, COLORS.WHITE, 'booking.landlord.sent'),
  BOOKING_TENANT_APPROVED: theme(COLORS.SUCCESS_LIGHT, COLORS.BRAND, 'booking.tenant.approved'),
  BOOKING_TENANT_CANCELED: theme(COLORS.ERROR_LIGHT, COLORS.ERROR, 'booking.tenant.canceled'),
  BOOKING_TENANT_DECLINED: theme(COLORS.ERROR_LIGHT, COLORS.ERROR, 'booking.tenant.declined'),
  BOOKING_TENANT_EXPIRED: theme(COLORS.ERROR_LIGHT, COLORS.ERROR, 'booking.tenant.expired'),
  BOOKING_TENANT_FINISHED: theme(COLORS.GREY_1, COLORS.BLACK, 'booking.tenant.finished'),
  BOOKING_TENANT_SENT: theme(COLORS.PAPER_1, COLORS.WHITE, 'booking.tenant.sent'),
  SECURE_BOOKING: theme(COLORS.INFO_LIGHT, COLORS.INFO, 'isSecureBookingActivated'),
  BLOCKED_USER: theme(COLORS.ERROR_LIGHT, COLORS.ERROR, 'blockedUser'),
  EMAIL_VERIFIED: theme(COLORS.SUCCESS_LIGHT, COLORS.BRAND, 'email.verified'),
  EMAIL_IS_MAIN: theme(COLORS.PAPER_3, COLORS.PAPER_1, 'email.isMain'),
  EMAIL_NOT_VERIFIED: theme(COLORS.WARNING_LIGHT, COLORS.EN_ATTENTE, 'email.notVerified'),
  CLASSIFIED_PUBLISHED: theme(COLORS.BRAND_LIGHTER, COLORS.BRAND, 'classified.published'),
  CLASSIFIED_DRAFT: theme(COLORS.PAPER_4, COLORS.PAPER_1, 'classified.draft'),
  CLASSIFIED_PAYMENT_PENDING: theme(COLORS.WARNING_LIGHT, COLORS.EN_ATTENTE, 'classified.paymentPending'),
  CLASSIFIED_IN_MODERATION: theme(COLORS.WARNING_LIGHT, COLORS.EN_ATTENTE, 'classified.inModeration'),
  CLASSIFIED_UNPUBLISHED: theme(COLORS.WARNING_LIGHT, COLORS.EN_ATTENTE, 'classified.unpublished'),
  CLASSIFIED_REJECTED: theme(COLORS.ERROR_LIGHT, COLORS.ERROR, 'classified.rejected'),
  CLASSIFIED_SELF_MANAGED: theme(COLORS.GREY_1, COLORS.BLACK, 'selfManaged'),
  POPULAR: theme(COLORS.VERT_BOND, COLORS.WHITE, 'popular'),
  DISCOUNT: theme(COLORS.INFO, COLORS.WHITE),
  SUPERHOST: theme(COLORS.BLACK, COLORS.WHITE, 'superhost'),
  TRAVELERS_FAVORITE: theme(COLORS.GREY_1, COLORS.BLACK, 'travelersFavorite'),
  TRAVELERS_FAVORITE_SHORT: theme(COLORS.GREY_1, COLORS.BLACK, 'travelersFavoriteShort'),
  AVORA_TENANT: theme(COLORS.BLACK, COLORS.WHITE, 'avoraTenant'),
  CALENDAR_NOT_UP_TO_DATE: theme(COLORS.ERROR_LIGHT, COLORS.ERROR, 'calendarNotUpToDate'),
  ERROR: theme(COLORS.ERROR, COLORS.WHITE, 'error'),
  TENANT_PACK_EXCLUSIVITY: theme(COLORS.GREY_1, COLORS.BLACK, 'tenantPackExclusivity'),
  BOOKING_DISCOUNT: theme(COLORS.MINT, COLORS.BLACK, 'booking_discount', <IconTag />),
};
