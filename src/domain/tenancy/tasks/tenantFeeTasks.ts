import { ask } from '@/core/ask';
import { askAndTell, BRIEF_MS } from '@/services/answers/askAndTell';
import type { ServiceClient } from '@/services/microservices/createServiceClient';
import { serviceFailureText } from '@/services/microservices/extractErrorMessage';
import type { TenantFee } from '../model/TenantFee';
import { TenantFeeSlice } from '../store/TenantFeeSlice';
import { t } from './texts';

const { actions } = TenantFeeSlice;
const noFeeToast = () => ({ toast: 'tenant fee', text: t('errors.noTenantFee') });

export function* getTenantFee(
  open: ServiceClient,
  { payload: { tenantFeeId } }: ReturnType<typeof actions.requestTenantFee>,
) {
  yield* askAndTell(
    noFeeToast(),
    () => open.get<TenantFee>('/open/tenant_fees/{tenantFeeId}', { path: { tenantFeeId } }),
    {
      needsBody: true,
      success: (tenantFee) => actions.requestTenantFeeSuccess({ tenantFee, tenantFeeId }),
      failure: (_, __, error) => actions.requestTenantFeeFailure({ error, tenantFeeId }),
    },
  );
}

/** Fails in silence: an ad's screens do without its fee. */
export function* getTenantFeeByClassifiedId(
  open: ServiceClient,
  { payload: { classifiedId, memberId } }: ReturnType<typeof actions.requestTenantFeeByClassifiedId>,
) {
  const params = { path: { classifiedId }, query: { memberId } };
  yield* ask(() => open.get<TenantFee>('/open/classifieds/{classifiedId}/tenant_fees', params), {
    needsBody: true,
    success: (tenantFee) => actions.requestTenantFeeByClassifiedIdSuccess({ tenantFee, classifiedId }),
    failure: (problem, status) =>
      actions.requestTenantFeeByClassifiedIdFailure({ error: serviceFailureText(problem, status), classifiedId }),
  });
}

export function* getTenantFeeIdByClassifiedId(
  rentals: ServiceClient,
  { payload: { classifiedId, memberId } }: ReturnType<typeof actions.requestTenantFeeIdByClassifiedId>,
) {
  const params = { path: { classifiedId }, query: { memberId } };
  const read = () => rentals.get<{ tenantFeeId?: string }>('/public/classifieds/{classifiedId}/tenant_fees', params);
  yield* askAndTell({ ...noFeeToast(), duration: BRIEF_MS }, read, {
    needsBody: true,
    success: ({ tenantFeeId }) => actions.requestTenantFeeIdByClassifiedIdSuccess({ tenantFeeId, classifiedId }),
    failure: (_, __, error) => actions.requestTenantFeeIdByClassifiedIdFailure({ error, classifiedId }),
  });
}

export function* updateTenantFeeApplicableByClassifiedId(
  rentals: ServiceClient,
  { payload: { classifiedId, payableBy } }: ReturnType<typeof actions.updateTenantFeeApplicableByClassifiedId>,
) {
  const params = { path: { classifiedId }, data: { payableBy } };
  const send = () => rentals.put('/public/classifieds/{classifiedId}/tenant_fee_applicable', params);
  yield* askAndTell({ toast: 'tenant fee payer', text: t('errors.save_payer'), duration: BRIEF_MS }, send, {
    success: () => actions.updateTenantFeeApplicableByClassifiedIdSuccess({ classifiedId }),
    failure: (_, __, error) => actions.updateTenantFeeApplicableByClassifiedIdFailure({ error, classifiedId }),
  });
}
