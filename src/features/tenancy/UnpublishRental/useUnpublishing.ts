import { useEffect, useState } from 'react';
import { useDispatch } from 'react-redux';
import { TenantFeeStep } from '@/core/classified/TenantFeeStep';
import { useTypedSelector } from '@/core/useTypedSelector';
import type { NewClassified } from '@/domain/classified/model/records/NewClassified';
import { ClassifiedDetailsSlice } from '@/domain/classified/store/details/ClassifiedDetailsSlice';
import { TenantFeePayableBy } from '@/domain/tenancy/model/TenantFee';
import {
  ClassifiedRentalSelectors,
  ClassifiedRentalSlice,
  type UnpublishPayload,
} from '@/domain/tenancy/store/ClassifiedRentalSlice';
import { TenantFeeByClassifiedIdSelectors, TenantFeeSlice } from '@/domain/tenancy/store/TenantFeeSlice';
import { navigateToTenantFeePaymentFunnelScreen } from '@/navigation/destinations/longTermRentals';
import { trackQvlEvent } from '@/tracking/trackQvlEvent';
import { useOutcome } from '@/ui/hooks/useOutcome';

const { updateClassifiedStatus, updateClassifiedStatusReset } = ClassifiedRentalSlice.actions;
const { requestTenantFeeByClassifiedIdStatus, tenantFeeIdByClassifiedId } = TenantFeeByClassifiedIdSelectors;

/** Takes the ad offline, then leads a landlord who owes its fee to the payment. For any other, `done` is what was sent. */
export function useUnpublishing(classified: NewClassified = {}) {
  const dispatch = useDispatch();
  const { uuid: classifiedId, slug, category, type, tenantFeeApplicable, tenantFeePayableBy } = classified;
  const status = useTypedSelector(ClassifiedRentalSelectors.updateClassifiedStatusStatus);
  const feeStatus = useTypedSelector((state) => requestTenantFeeByClassifiedIdStatus(state, classifiedId));
  const tenantFeeId = useTypedSelector((state) => tenantFeeIdByClassifiedId(state, classifiedId));
  // Not the form, which may change while the answer is awaited.
  const [sent, setSent] = useState<UnpublishPayload>();
  const [phase, setPhase] = useState<'form' | 'lookup' | 'done'>('form');

  // The answer to a change that was left under way must not pass for that of the next ad's.
  useEffect(() => () => void dispatch(updateClassifiedStatusReset()), [dispatch]);

  useOutcome(status, {
    resolved() {
      if (!classifiedId || !sent) return;
      const { reason, memberId } = sent;
      if (slug) {
        // The ad's own page would go on showing it online.
        dispatch(ClassifiedDetailsSlice.actions.remove({ slug }));
        trackQvlEvent('ad - removed_reason updated', {
          ad_uuid: classifiedId,
          ad_slug: slug,
          ad_category: category,
          ad_type: type,
          removed_reason: reason,
          match_member_uuid: memberId,
        });
      }
      dispatch(updateClassifiedStatusReset());
      const owesFee = memberId && tenantFeeApplicable && tenantFeePayableBy === TenantFeePayableBy.LANDLORD;
      setPhase(owesFee ? 'lookup' : 'done');
      if (owesFee) dispatch(TenantFeeSlice.actions.requestTenantFeeIdByClassifiedId({ classifiedId, memberId }));
    },
  });

  // Other screens ask for the ad's fee under the same status.
  useOutcome(feeStatus, {
    resolved() {
      if (phase !== 'lookup' || !classifiedId) return;
      setPhase(tenantFeeId ? 'form' : 'done');
      if (tenantFeeId)
        dispatch(navigateToTenantFeePaymentFunnelScreen(classifiedId, TenantFeeStep.PAYMENT, tenantFeeId));
    },
    rejected: () => phase === 'lookup' && setPhase('form'),
  });

  return {
    isWaiting: status === 'PENDING' || feeStatus === 'PENDING',
    done: phase === 'done' ? sent : undefined,
    send(unpublishPayload: UnpublishPayload) {
      if (!classifiedId) return;
      setSent(unpublishPayload);
      dispatch(updateClassifiedStatus({ classifiedId, unpublishPayload }));
    },
  };
}
