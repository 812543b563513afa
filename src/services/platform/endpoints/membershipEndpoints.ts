/*
 * Declares the calls on relations between members, plus account deletion and the session token.
 * Several share one route and differ only in the fixed values added to the caller's record.
 */
import { endpoints } from '../../catalogue/endpoints';
import { body, query, type ApiForm, type Page } from '../../catalogue/payloads';

/**
 * Adds the answer type to the shared interface by declaration merging. The key has to stay the
 * same as the endpoint's name below.
 */
declare module '../../catalogue/Answers' {
  interface Answers {
    getSessionToken: { accountsSessionToken: string };
  }
}

type Relation = { relationId: string };

/**
 * Adds the pending status to the caller's filters, along with the values that tell one list from
 * another.
 */
const pendingRelations = (fixed: object) => query<ApiForm & Page>({ after: { status: 'PENDING', ...fixed } });

/**
 * Accepting and ignoring post to the same route, so `action` alone tells the service which is
 * meant.
 */
export const membershipEndpoints = endpoints({
  getMemberRelation: ['GET v2/membership/relations/{memberId}_{relatedMemberId}', 'AdvancedApiError'],
  getPendingSponsorships: ['GET v2/membership/relations', 'AdvancedApiError', pendingRelations({ direction: 'OUT' })],
  getSentMotivatedRequests: [
    'GET v2/membership/relations',
    'AdvancedApiError',
    pendingRelations({ direction: 'IN', motivatedOnly: true }),
  ],
  acceptSponsorship: [
    'POST v2/membership/relations',
    'AdvancedApiError',
    body<Relation & { relationship?: string }>({
      only: ['relationId', 'relationship'],
      before: { relationship: '' },
      after: { action: 'ACCEPT' },
    }),
  ],
  ignoreSponsorship: [
    'POST v2/membership/relations',
    'AdvancedApiError',
    body<Relation>({ only: ['relationId'], after: { action: 'IGNORE' } }),
  ],
  deleteAccount: [
    'POST v2/membership/members/{memberId}/delete-reason',
    'asIs',
    body<ApiForm>({ without: ['memberId'] }),
  ],
  getSessionToken: ['GET v2/membership/accounts_session', 'AdvancedApiError'],
});
