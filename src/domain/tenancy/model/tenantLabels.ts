import type { GUARANTOR_RELATION, TenantRevenue } from './TenantPerson';
import type { TENANT_RELATION } from './TenantProfile';
import { t } from './texts';

export const getTenantRelationLabel = (relation?: TENANT_RELATION | null) =>
  relation ? t(`tenant_relation.${relation}`) : '';

/** No list offers "family" or "third_party", but a stored file may hold them. */
export const getGuarantorRelationLabel = (relation?: GUARANTOR_RELATION | 'family' | 'third_party' | null) =>
  relation ? t(`guarantor_relation.${relation}`) : '';

export const getRevenueLabel = (type?: TenantRevenue['type'] | null) => (type ? t(`revenue.${type}`) : '');
