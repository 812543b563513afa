/*
 * Declares the calls that sponsor members, request sponsorship and list or hide suggestions. Most
 * share the route `v2/referrals`, where a flag in the body or a type in the query tells the
 * operations apart.
 */
import { endpoints } from '../../catalogue/endpoints';
import { body, query, type Page } from '../../catalogue/payloads';
import { path } from '../../http/path';
import { api } from '../api';

type Member = { vanity: string };

/**
 * Gives each list its type; `type` is also open to the caller, as the record's own type shows.
 */
const queryOfType = (type: string) => query<Page & { type?: string }>({ before: { type } });

/**
 * Hiding a suggestion posts the member's vanity, as no referral has an id yet; hiding an existing
 * referral updates it by id.
 */
export const referralEndpoints = endpoints({
  sponsorUser: ['POST v2/referrals', 'AdvancedApiError', body<Member & { confirmed: true; relationship?: string }>()],
  requestUserSponsorship: [
    'POST v2/referrals',
    'asIs',
    body<Member & { origin?: string }>({ after: { invite: true } }),
  ],
  hideSuggestedReferral: ['POST v2/referrals', 'asIs', body<Member>({ after: { hidden: true } })],
  hideReferral: [(id: string | number) => api.put(path`v2/referrals/${id}`, { hidden: true }), 'ApiError'],
  getPendingReferees: ['GET v2/referrals', 'ApiError', queryOfType('pending_referees')],
  getSuggestedReferees: ['GET v2/referrals', 'ApiError', queryOfType('suggest_referees')],
  getPotentialSponsors: ['GET v2/referrals', 'ApiError', queryOfType('suggest_referrers')],
  referralRequest: [
    'POST v2/membership/referral_requests',
    'AdvancedApiError',
    body<{ motivation: string; requestedTo: string }>(),
  ],
  getRefereeSuggestions: ['GET v2/membership/referee-suggestions', 'AdvancedApiError', query<Page>()],
});
