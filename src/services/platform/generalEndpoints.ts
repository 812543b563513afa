/*
 * Declares the platform calls that fit no other subject, such as configuration, support, common
 * friends and logout. Simple ones are routes; those that send a form, choose between given and
 * stored credentials or need a special request are functions. They go through `api`, except
 * `getAuthCookies`, which makes its own request.
 */
import type { ApiResponse } from '@/core/ApiResponse';
import { CurrentUserSelectors } from '@/core/member/CurrentUserSlice';
import { storeAccess } from '@/core/storeAccess';
import { endpoints } from '../catalogue/endpoints';
import { body, query, type OlderPage } from '../catalogue/payloads';
import { path } from '../http/path';
import { api } from './api';
import { getAuthCookies } from './getAuthCookies';

/**
 * Both are optional: what a caller leaves out may be taken from the store.
 */
type OlderCredentials = { appToken?: string; appVanity?: string };
type SystemConfig = { version?: { min?: string; 'suggested-min'?: string } };
type SupportMessage = { message: string; topic: string; conversation?: string; classified?: string };
type Resource = { resourceType: string; resourceUuid: string };
// Written out for the calls that read the store: its type depends on that of the clients.
type Answer = Promise<ApiResponse>;

/**
 * Every part is optional, so readers must allow for a platform or a setting that the answer does
 * not contain.
 */
export interface AppConfig {
  iOS?: SystemConfig;
  android?: SystemConfig;
  config?: { imgProvider?: string };
}

/**
 * Ties this type to the endpoint of the same name; renaming one requires renaming the other.
 */
declare module '../catalogue/Answers' {
  interface Answers {
    getAppConfig: AppConfig;
  }
}

/**
 * Shared by logout and the import of phone contacts, which send a form in parts instead of JSON.
 */
const MULTIPART = { 'Content-Type': 'multipart/form-data' };

/** The members whom `vanity` and the signed-in member both know. */
function getCommonFriends(headers: OlderCredentials, record: { vanity: string } & OlderPage): Answer {
  // Takes the vanity out because it goes into the path; only the paging is left for the query.
  const { vanity, ...page } = record;
  // The caller's vanity comes before the stored one, to match the credentials in the headers. With
  // `camille` stored and `lucas` requested, the path ends in `camille/lucas`.
  const ownVanity = headers.appVanity ?? CurrentUserSelectors.userVanity(storeAccess.getState()) ?? '';
  return api.get(path`v2/common_friends/${ownVanity}/${vanity}`, page, { headers });
}

/**
 * The caller's headers are spread last, so they win over the content type. Passing credentials
 * lets a logout use those of a given member, whatever the store holds.
 */
const logout = (headers: OlderCredentials, form: FormData) =>
  api.post('member/logout', form, { headers: { ...MULTIPART, ...headers } });

/** The operations of the platform API that belong to no subject of their own. */
export const generalEndpoints = endpoints({
  getAppConfig: ['GET v2/appconfig', 'ApiError'],
  getSuggestedCategories: [
    'GET v2/ad_category_suggestions',
    'ApiError',
    query<{ q: string; limit?: number; exclude?: string[] }>(),
  ],
  sendPushNotificationsToken: [
    'POST v2/device_tokens',
    'asIs',
    body<{ registrationId: string; mobileBrand: string }>(),
  ],
  getAdvertisings: ['GET v2/v0.1/commercials', 'AdvancedApiError', query<Resource>()],
  getAnnualIncomes: ['GET v2/annual-incomes', 'AdvancedApiError'],
  getCommonFriends: [getCommonFriends, 'asIs'],
  listRentalSubscriptions: ['GET v2/rental_subscriptions', 'AdvancedApiError', query<{ classifiedUuid: string }>()],
  requestBrochure: [
    'POST v2/brochure-requests',
    'asIs',
    body<Record<'classified' | 'email' | 'phoneNumber', string>>(),
  ],
  getRentalRegistrationZip: ['GET v2/dictionary/rental_registration_zip/{zip}', 'ApiError'],
  sendSupportMessage: ['POST v2/membership/support_messages', 'asIs', body<SupportMessage>()],
  getAuthCookies: [getAuthCookies, 'asIs'],
  sendPhoneContacts: [(form: FormData) => api.post('contacts/import', form, { headers: MULTIPART }), 'ApiError'],
  logout: [logout, 'asIs'],
});
