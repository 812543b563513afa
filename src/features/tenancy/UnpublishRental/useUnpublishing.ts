import { useState } from 'react';
import { useDispatch } from 'react-redux';
import { TenantFeeStep } from '@/core/classified/TenantFeeStep';
import type { StatusType } from '@/core/StatusType';
import { useTypedSelector } from '@/core/useTypedSelector';
import type { NewClassified } from '@/domain/classified/model/records/NewClassified';
import { ClassifiedStatus } from '@/domain/classified/model/statuses/ClassifiedStatus';
import { ClassifiedDetailsSlice } from '@/domain/classified/store/details/ClassifiedDetailsSlice';
import { TenantFeePayableBy } from '@/domain/tenancy/model/TenantFee';
import {
  ClassifiedRentalSelectors,
  ClassifiedRentalSlice,
  type UnpublishPayload,
} from '@/domain/tenancy/store/ClassifiedRentalSlice';
import {
  TenantFeeByClassifiedIdSelectors,
  TenantFeeSelectors,
  TenantFeeSlice,
} from '@/domain/tenancy/store/TenantFeeSlice';
import { navigateToTenantFeePaymentFunnelScreen } from '@/navigation/destinations/longTermRentals';
import { trackQvlEvent } from '@/tracking/trackQvlEvent';
import { useIsInFront } from '@/ui/focus/useIsInFront';
import { useOutcome } from '@/ui/hooks/useOutcome';

const { requestTenantFeeIdByClassifiedIdStatus, tenantFeeIdByClassifiedId } = TenantFeeByClassifiedIdSelectors;

/**
 * Takes the ad offline, then leads a landlord who owes its fee to the payment. `done` is what was sent, once the ad is
 * offline and the fee looked up; `due` then pays a fee that is still owed.
 */
export function useUnpublishing(classifiedId?: string, classified: NewClassified = {}, adStatus?: StatusType) {
  const dispatch = useDispatch();
  const isInFront = useIsInFront();
  const { slug, category, type, tenantFeeApplicable, tenantFeePayableBy } = classified;
  const status = useTypedSelector((state) =>
    ClassifiedRentalSelectors.updateClassifiedStatusStatus(state, classifiedId),
  );
  // Not the form, which may change while the answer is awaited.
  const lastPayload = useTypedSelector(ClassifiedRentalSelectors.unpublishPayload);
  const searchStatus = useTypedSelector((state) => requestTenantFeeIdByClassifiedIdStatus(state, classifiedId));
  const tenantFeeId = useTypedSelector((state) => tenantFeeIdByClassifiedId(state, classifiedId));
  const isPaid = useTypedSelector((state) => TenantFeeSelectors.isPaid(state, tenantFeeId));
  const [acceptedPayload, setAcceptedPayload] = useState<UnpublishPayload>();
  const [feeState, setFeeState] = useState<'unknown' | 'due' | 'none'>('unknown');
  const [opensPayment, setOpensPayment] = useState(true);
  const owesFee = ({ memberId }: UnpublishPayload) =>
    !!memberId && !!tenantFeeApplicable && tenantFeePayableBy === TenantFeePayableBy.LANDLORD;

  function searchFee({ memberId }: UnpublishPayload) {
    if (classifiedId) dispatch(TenantFeeSlice.actions.requestTenantFeeIdByClassifiedId({ classifiedId, memberId }));
  }

  function pay() {
    setOpensPayment(true);
    if (classifiedId && tenantFeeId)
      dispatch(navigateToTenantFeePaymentFunnelScreen(classifiedId, TenantFeeStep.PAYMENT, tenantFeeId));
    else if (acceptedPayload) searchFee(acceptedPayload);
  }

  useOutcome(status, {
    resolved() {
      if (!classifiedId || !lastPayload) return;
      const { reason, memberId } = lastPayload;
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
      setAcceptedPayload(lastPayload);
      if (owesFee(lastPayload)) searchFee(lastPayload);
      else setFeeState('none');
    },
  });

  useOutcome(adStatus, {
    // Opened again by a landlord who left without paying: there is no ad to take offline, only its fee to settle.
    resolved() {
      const isOffline = status === 'RESOLVED' && classified.status === ClassifiedStatus.UNPUBLISHED;
      if (acceptedPayload || !isOffline || !lastPayload || !owesFee(lastPayload)) return;
      setOpensPayment(false);
      setAcceptedPayload(lastPayload);
      searchFee(lastPayload);
    },
  });

  useOutcome(searchStatus, {
    resolved() {
      if (!acceptedPayload) return;
      setFeeState(tenantFeeId ? 'due' : 'none');
      if (tenantFeeId && isInFront && opensPayment) pay();
    },
    // The ad is offline all the same, and its fee owed.
    rejected: () => acceptedPayload && setFeeState('due'),
  });

  const isSearching = searchStatus === 'PENDING';
  return {
    isWaiting: status === 'PENDING' || isSearching,
    completedPayload: feeState === 'unknown' ? undefined : acceptedPayload,
    dueFee: feeState === 'due' && !isPaid ? { pay, isSearching } : undefined,
    send(unpublishPayload: UnpublishPayload) {
      if (classifiedId)
        dispatch(ClassifiedRentalSlice.actions.updateClassifiedStatus({ classifiedId, unpublishPayload }));
    },
  };
}
