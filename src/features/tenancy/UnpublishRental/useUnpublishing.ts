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
  const lastSent = useTypedSelector(ClassifiedRentalSelectors.unpublishPayload);
  const searchStatus = useTypedSelector((state) => requestTenantFeeIdByClassifiedIdStatus(state, classifiedId));
  const tenantFeeId = useTypedSelector((state) => tenantFeeIdByClassifiedId(state, classifiedId));
  const isPaid = useTypedSelector((state) => TenantFeeSelectors.isPaid(state, tenantFeeId));
  const [accepted, setAccepted] = useState<UnpublishPayload>();
  const [fee, setFee] = useState<'unknown' | 'due' | 'none'>('unknown');
  const [leadsOn, setLeadsOn] = useState(true);
  const owesFee = ({ memberId }: UnpublishPayload) =>
    !!memberId && !!tenantFeeApplicable && tenantFeePayableBy === TenantFeePayableBy.LANDLORD;

  function searchFee({ memberId }: UnpublishPayload) {
    if (classifiedId) dispatch(TenantFeeSlice.actions.requestTenantFeeIdByClassifiedId({ classifiedId, memberId }));
  }

  function pay() {
    setLeadsOn(true);
    if (classifiedId && tenantFeeId)
      dispatch(navigateToTenantFeePaymentFunnelScreen(classifiedId, TenantFeeStep.PAYMENT, tenantFeeId));
    else if (accepted) searchFee(accepted);
  }

  useOutcome(status, {
    resolved() {
      if (!classifiedId || !lastSent) return;
      const { reason, memberId } = lastSent;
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
      setAccepted(lastSent);
      if (owesFee(lastSent)) searchFee(lastSent);
      else setFee('none');
    },
  });

  useOutcome(adStatus, {
    // Opened again by a landlord who left without paying: there is no ad to take offline, only its fee to settle.
    resolved() {
      const isOffline = status === 'RESOLVED' && classified.status === ClassifiedStatus.UNPUBLISHED;
      if (accepted || !isOffline || !lastSent || !owesFee(lastSent)) return;
      setLeadsOn(false);
      setAccepted(lastSent);
      searchFee(lastSent);
    },
  });

  useOutcome(searchStatus, {
    resolved() {
      if (!accepted) return;
      setFee(tenantFeeId ? 'due' : 'none');
      if (tenantFeeId && isInFront && leadsOn) pay();
    },
    // The ad is offline all the same, and its fee owed.
    rejected: () => accepted && setFee('due'),
  });

  const isSearching = searchStatus === 'PENDING';
  return {
    isWaiting: status === 'PENDING' || isSearching,
    done: fee === 'unknown' ? undefined : accepted,
    due: fee === 'due' && !isPaid ? { pay, isSearching } : undefined,
    send(unpublishPayload: UnpublishPayload) {
      if (classifiedId)
        dispatch(ClassifiedRentalSlice.actions.updateClassifiedStatus({ classifiedId, unpublishPayload }));
    },
  };
}
