import { storeAccess } from '@/core/storeAccess';
import type { NewClassified } from '@/domain/classified/model/records/NewClassified';
import { TenantFeePayableBy } from '@/domain/tenancy/model/TenantFee';
import { TenantFeeByClassifiedIdSelectors } from '@/domain/tenancy/store/TenantFeeSlice';

/** What an event says of an ad's tenant fee, as far as it is loaded. The amount stays in hundredths. */
export function tenantFeeTracking(ad: NewClassified | undefined) {
  if (!ad?.tenantFeeApplicable) return {};
  return {
    tenant_fee_amount: TenantFeeByClassifiedIdSelectors.tenantFeeByClassifiedId(storeAccess.getState(), ad.uuid)
      ?.total100,
    tenant_fee_payer: ad.tenantFeePayableBy === TenantFeePayableBy.SHARED ? undefined : ad.tenantFeePayableBy,
  };
}
