import { buildSettings } from '@/platform/settings/buildSettings';

export const APP_STORE_URL = {
  ANDROID: buildSettings.ANDROID_STORE_URL ?? '',
  IOS: buildSettings.IOS_STORE_URL ?? '',
  IOS_7_OR_LATER_REVIEWS: buildSettings.IOS_STORE_REVIEWS_URL ?? '',
};
