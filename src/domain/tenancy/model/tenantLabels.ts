import { oneOf } from '@/core/wireEnum';
import { GUARANTOR_RELATION, OTHER_TENANT_REVENUE_TYPE, TENANT_REVENUE_TYPE, type TenantRevenue } from './TenantPerson';
import { TENANT_RELATION } from './TenantProfile';
import { t } from './texts';

// A stored file may hold a value that this version doesn't know: its label is empty, and never the value itself.

const tenantRelation = oneOf(TENANT_RELATION);
/** No list offers "family" or "third_party", but a stored file may hold them. */
const guarantorRelation = oneOf({ ...GUARANTOR_RELATION, FAMILY: 'family', THIRD_PARTY: 'third_party' } as const);
const revenueType = oneOf({ ...TENANT_REVENUE_TYPE, ...OTHER_TENANT_REVENUE_TYPE });

export function getTenantRelationLabel(relation?: TENANT_RELATION | null) {
  const known = tenantRelation(relation);
  return known ? t(`tenant_relation.${known}`) : '';
}

export function getGuarantorRelationLabel(relation?: GUARANTOR_RELATION | 'family' | 'third_party' | null) {
  const known = guarantorRelation(relation);
  return known ? t(`guarantor_relation.${known}`) : '';
}

export function getRevenueLabel(type?: TenantRevenue['type'] | null) {
  const known = revenueType(type);
  return known ? t(`revenue.${known}`) : '';
}
