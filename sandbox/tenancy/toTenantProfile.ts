/*
 * Turns a stored tenant file into the profile that its tenant or a reader receives.
 * toTenantProfile picks the recommendations by the file's memberUuid, and the two mappers replace
 * member uuids with short summaries.
 */
import { findMember } from '../members/members';
import { type Person, type Recommendation, recommendations, SITUATIONS, type TenantFile } from './tenantFiles';

function toSummary(id: string) {
  const member = findMember(id);
  // An id that matches no member still gives a summary, with only the id defined.
  return { id, firstName: member?.firstName, lastName: member?.lastName, pictureUrl: member?.picture };
}

/** A request goes from the tenant to the author, and the recommendation comes back. */
export const toRecommendationRequest = ({ id, tenantUuid, authorUuid, requestMessage }: Recommendation) => ({
  id,
  requestMessage,
  memberFrom: toSummary(tenantUuid),
  memberTo: toSummary(authorUuid),
});

export const toRecommendation = ({ id, authorUuid, content, hiddenAt }: Recommendation) => ({
  id,
  content,
  hiddenAt,
  memberFrom: toSummary(authorUuid),
});

const hasSituation = ({ revenues }: Person) => revenues.some(({ type }) => SITUATIONS.includes(type));

/** A reader gets neither the hidden recommendations nor who was asked. */
export function toTenantProfile({ memberUuid, persons, tenantRelationship }: TenantFile, as: 'tenant' | 'reader') {
  // Guarantors have no say in the status: one tenant without a known situation is enough for a
  // draft.
  const tenants = persons.filter(({ personType }) => personType === 'tenant');
  const asked = recommendations.filter(({ tenantUuid }) => tenantUuid === memberUuid);
  // With one row unanswered, one answered and one answered but hidden, the tenant gets two and a
  // reader gets one.
  const shown = asked.filter(({ content, hiddenAt }) => content && (as === 'tenant' || !hiddenAt));
  return {
    status: tenants.every(hasSituation) ? 'completed' : 'draft',
    mainTenant: tenants[0],
    otherTenants: tenants.slice(1),
    guarantors: persons.filter(({ personType }) => personType === 'guarantor'),
    tenantRelationship,
    recommendations: shown.map(toRecommendation),
    recommendationRequests: as === 'tenant' ? asked.map(toRecommendationRequest) : [],
  };
}
