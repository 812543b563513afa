import { DevConfigSelectors } from '@/core/environment/DevConfigSlice';
import { CurrentUserSelectors } from '@/core/member/CurrentUserSlice';
import { storeAccess } from '@/core/storeAccess';
import { enforceResponseData } from '../answers/enforceResponseData';
import { path } from '../http/path';
import { api } from './api';

type OlderCredentials = { appToken?: string; appVanity?: string };
type SystemConfig = { version?: { min?: string; 'suggested-min'?: string } };

export interface AppConfig {
  iOS?: SystemConfig;
  android?: SystemConfig;
  config?: { imgProvider?: string };
}

const MULTIPART = { 'Content-Type': 'multipart/form-data' };

/** The operations of the platform API that belong to no catalogue. */
export const generalEndpoints = {
  getAppConfig: enforceResponseData(() => api.get<AppConfig>('v2/appconfig'), 'ApiError'),

  getSuggestedCategories: enforceResponseData(
    (query: { q: string; limit?: number; exclude?: string[] }) => api.get('v2/ad_category_suggestions', query),
    'ApiError',
  ),

  sendPushNotificationsToken: (body: { registrationId: string; mobileBrand: string }) =>
    api.post('v2/device_tokens', body),

  getAdvertisings: enforceResponseData(
    (query: { resourceType: string; resourceUuid: string }) => api.get('v2/v0.1/commercials', query),
    'AdvancedApiError',
  ),

  getAnnualIncomes: enforceResponseData(() => api.get('v2/annual-incomes'), 'AdvancedApiError'),

  /** The members whom `vanity` and the signed-in member both know. */
  getCommonFriends(headers: OlderCredentials, { vanity, ...query }: { vanity: string; perPage: number; page: number }) {
    const own = headers.appVanity ?? CurrentUserSelectors.userVanity(storeAccess.getState()) ?? '';
    return api.get(path`v2/common_friends/${own}/${vanity}`, query, { headers });
  },

  listRentalSubscriptions: enforceResponseData(
    (query: { classifiedUuid: string }) => api.get('v2/rental_subscriptions', query),
    'AdvancedApiError',
  ),

  requestBrochure: (body: { classified: string; email: string; phoneNumber: string }) =>
    api.post('v2/brochure-requests', body),

  getRentalRegistrationZip: enforceResponseData(
    ({ zip }: { zip: string }) => api.get(path`v2/dictionary/rental_registration_zip/${zip}`),
    'ApiError',
  ),

  sendSupportMessage: (body: { message: string; topic: string; conversation?: string; classified?: string }) =>
    api.post('v2/membership/support_messages', { ...body }),

  /** Only asked for the cookies that its answer sets, which web views share. */
  getAuthCookies: () =>
    api.get('/webview-redirect?redirect=/', undefined, {
      baseURL: DevConfigSelectors.platformUrl(storeAccess.getState()),
      withCredentials: true,
    }),

  sendPhoneContacts: enforceResponseData(
    (form: FormData) => api.post('contacts/import', form, { headers: MULTIPART }),
    'ApiError',
  ),

  logout: (headers: OlderCredentials, form: FormData) =>
    api.post('member/logout', form, { headers: { ...MULTIPART, ...headers } }),
};
