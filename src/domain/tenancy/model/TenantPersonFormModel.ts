import { oneOf } from '@/core/wireEnum';
import { TENANT_REVENUE_TYPE, type TenantPerson, type TenantRevenue } from './TenantPerson';

interface TenantRevenueFormModel {
  type: TenantRevenue['type'];
  /** The digits as they are typed. */
  amount: string;
}

/** A person while they are edited. The forms rely on the professional situation being the first revenue. */
export interface TenantPersonFormModel extends Omit<TenantPerson, 'revenues'> {
  revenues: TenantRevenueFormModel[];
}

const isSituation = ({ type }: TenantRevenue) => oneOf(TENANT_REVENUE_TYPE)(type) !== undefined;

export function TenantPersonApiToTenantPersonFormModel({ revenues, ...person }: TenantPerson): TenantPersonFormModel {
  const ordered = [...revenues.filter(isSituation), ...revenues.filter((revenue) => !isSituation(revenue))];
  return { ...person, revenues: ordered.map((revenue) => ({ ...revenue, amount: String(revenue.amount) })) };
}

export const TenantPersonFormToApiModel = ({ revenues, ...person }: TenantPersonFormModel): TenantPerson => ({
  ...person,
  revenues: revenues.map((revenue) => ({ ...revenue, amount: Number(revenue.amount) })),
});
