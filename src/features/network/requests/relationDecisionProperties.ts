import { decisionProperties, requestTypeOf } from '@/domain/network/model/decisionProperties';
import type { MemberRelation } from '@/domain/network/model/MemberRelation';
import { normalizeMemberRelation } from '@/domain/network/model/RelationMember';

/** The properties of the events that tell of an answer to this relation. */
export const relationDecisionProperties = (relation: MemberRelation) => ({
  request_type: requestTypeOf(relation),
  page: 'sponsor_member',
  ...decisionProperties(normalizeMemberRelation(relation)),
});
