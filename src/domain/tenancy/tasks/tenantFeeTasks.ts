import type { ServiceClient } from '@/services/microservices/createServiceClient';
import type { TenantFee } from '../model/TenantFee';
import { TenantFeeSlice } from '../store/TenantFeeSlice';
import { askRentals, errorToast } from './askRentals';
import { t } from './texts';

const { actions } = TenantFeeSlice;

export function* getTenantFee(
  open: ServiceClient,
  { payload: { tenantFeeId } }: ReturnType<typeof actions.requestTenantFee>,
) {
  yield* askRentals(() => open.get<TenantFee>('/open/tenant_fees/{tenantFeeId}', { path: { tenantFeeId } }), {
    needsBody: true,
    success: (tenantFee) => actions.requestTenantFeeSuccess({ tenantFee, tenantFeeId }),
    failure: (error) => [actions.requestTenantFeeFailure({ error, tenantFeeId }), errorToast(t('errors.noTenantFee'))],
  });
}

/** Fails in silence: an ad's screens do without its fee. */
export function* getTenantFeeByClassifiedId(
  open: ServiceClient,
  { payload: { classifiedId, memberId } }: ReturnType<typeof actions.requestTenantFeeByClassifiedId>,
) {
  const params = { path: { classifiedId }, query: { memberId } };
  yield* askRentals(() => open.get<TenantFee>('/open/classifieds/{classifiedId}/tenant_fees', params), {
    needsBody: true,
    success: (tenantFee) => actions.requestTenantFeeByClassifiedIdSuccess({ tenantFee, classifiedId }),
    failure: (error) => actions.requestTenantFeeByClassifiedIdFailure({ error, classifiedId }),
  });
}

export function* getTenantFeeIdByClassifiedId(
  rentals: ServiceClient,
  { payload: { classifiedId, memberId } }: ReturnType<typeof actions.requestTenantFeeIdByClassifiedId>,
) {
  const params = { path: { classifiedId }, query: { memberId } };
  yield* askRentals(
    () => rentals.get<{ tenantFeeId?: string }>('/public/classifieds/{classifiedId}/tenant_fees', params),
    {
      needsBody: true,
      success: ({ tenantFeeId }) => actions.requestTenantFeeIdByClassifiedIdSuccess({ tenantFeeId, classifiedId }),
      failure: (error) => [
        actions.requestTenantFeeIdByClassifiedIdFailure({ error, classifiedId }),
        errorToast(t('errors.noTenantFee')),
      ],
    },
  );
}

export function* updateTenantFeeApplicableByClassifiedId(
  rentals: ServiceClient,
  { payload: { classifiedId, payableBy } }: ReturnType<typeof actions.updateTenantFeeApplicableByClassifiedId>,
) {
  const params = { path: { classifiedId }, data: { payableBy } };
  yield* askRentals(() => rentals.put('/public/classifieds/{classifiedId}/tenant_fee_applicable', params), {
    success: () => actions.updateTenantFeeApplicableByClassifiedIdSuccess({ classifiedId }),
    failure: (error) => actions.updateTenantFeeApplicableByClassifiedIdFailure({ error, classifiedId }),
  });
}
