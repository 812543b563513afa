/*
 * Declares the calls about members: profiles, referrers and referees, sign-up and login, email
 * verification, blocking and statistics. Most are routes whose placeholders are filled from the
 * caller's record. Reading and updating a user take headers first, so that a caller can act with
 * credentials other than the stored ones.
 */
import { endpoints } from '../../catalogue/endpoints';
import { body, query, type ApiForm, type OlderPage } from '../../catalogue/payloads';
import type { HeaderValues } from '../../http/createHttpClient';
import { path } from '../../http/path';
import { membershipPublicApi } from '../../microservices/serviceClients';
import { api } from '../api';

interface Signup {
  email: string;
  firstName: string;
  lastName: string;
  locale: string;
  birthdate?: string;
  password: string;
  uniqueDeviceId: string;
  /**
   * A literal type: callers cannot send a country of their own choice.
   */
  country: 'auto';
}

/**
 * The headers reach the request as given, and a credential among them takes the place of the
 * stored pair unless a session is open.
 */
const getUser = (headers: HeaderValues, { vanity }: { vanity: string }) =>
  api.get(path`v2/members/${vanity}`, undefined, { headers, withCredentials: true });

/**
 * The vanity selects the member in the path and also stays in the body, since the whole record is
 * sent.
 */
const updateUser = (headers: HeaderValues, member: ApiForm & { vanity: string }) =>
  api.put(path`v2/members/${member.vanity}`, member, { headers });

/**
 * Where `vanity` fills the path, the referrer and referee lists leave it out of the query.
 * `getMemberStatistics` goes through the membership service's client instead of `api`.
 */
export const memberEndpoints = endpoints({
  getUser: [getUser, 'ApiError'],
  updateUser: [updateUser, 'ApiError'],
  searchMembers: ['GET v2/members', 'asIs', query<ApiForm>()],
  getSponsors: ['GET v2/members/{vanity}/referrers', 'asIs', query<OlderPage>({ without: ['vanity'] })],
  getSponsees: ['GET v2/members/{vanity}/referees', 'asIs', query<OlderPage>({ without: ['vanity'] })],
  getPendingReferrers: ['GET v2/members/{vanity}/pending_referrers', 'ApiError'],
  getNotifications: ['GET v2/members/me/notifications', 'asIs', query<{ vanity: string }>()],
  getCredits: ['GET v2/members/{memberId}/credits', 'AdvancedApiError'],
  oAuthLink: ['POST v2/members/oauth-link', 'AdvancedApiError', body<ApiForm>()],
  oAuthLogin: ['POST v2/members/login-oauth', 'AdvancedApiError', body<ApiForm>()],
  signup: ['POST v2/membership/members', 'asIs', body<Signup>()],
  resendVerificationEmail: ['POST v2/membership/members/resend-verification', 'asIs'],
  getEmails: ['GET v2/membership/email_addresses', 'AdvancedApiError', query<{ email: string }>()],
  verifyEmail: [
    'POST v2/membership/email_addresses/{hash}/verify',
    'AdvancedApiError',
    body<{ token: string }>({ only: ['token'] }),
  ],
  blockUser: [(memberId: string) => api.post('v2/membership/blocked_members', { memberId }), 'asIs'],
  searchMemberRelations: ['GET v2/membership/relations', 'ApiError', query<ApiForm>()],
  getReferralRequestStats: ['GET v2/membership/referral_request_stats', 'AdvancedApiError'],
  getMemberStatistics: [(id: string) => membershipPublicApi.get('/members/{id}/stats', { path: { id } }), 'asIs'],
});
