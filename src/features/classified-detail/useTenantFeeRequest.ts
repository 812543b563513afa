import { useEffect } from 'react';
import { useDispatch } from 'react-redux';
import { CurrentUserSelectors } from '@/core/member/CurrentUserSlice';
import { useTypedSelector } from '@/core/useTypedSelector';
import type { NewClassified } from '@/domain/classified/model/records/NewClassified';
import { TenantFeeSlice } from '@/domain/tenancy/store/TenantFeeSlice';

/** Asks for the member's fee on an ad that has one, whatever is held: they may have bought the pack since. */
export function useTenantFeeRequest(ad: NewClassified | undefined, isWanted = true) {
  const dispatch = useDispatch();
  const memberId = useTypedSelector(CurrentUserSelectors.userUuid);
  const classifiedId = isWanted && ad?.tenantFeeApplicable ? ad.uuid : undefined;

  useEffect(() => {
    if (classifiedId) dispatch(TenantFeeSlice.actions.requestTenantFeeByClassifiedId({ classifiedId, memberId }));
  }, [dispatch, classifiedId, memberId]);
}
