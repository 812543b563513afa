import { useCallback } from 'react';
import { useDispatch } from 'react-redux';
import { CurrentUserSelectors } from '@/core/member/CurrentUserSlice';
import { useTypedSelector } from '@/core/useTypedSelector';
import { TripSelectors, TripSlice } from '@/domain/bookings/store/TripSlice';
import { selectTripsByStatus } from '../lists/tabRules';

export function useTripList() {
  const dispatch = useDispatch();
  const tenantUuid = useTypedSelector(CurrentUserSelectors.userUuid);
  return {
    tripsByStatus: useTypedSelector(selectTripsByStatus),
    isWhole: useTypedSelector(TripSelectors.isWhole),
    fetchingStatus: useTypedSelector(TripSelectors.statusType),
    load: useCallback(() => {
      if (tenantUuid) dispatch(TripSlice.actions.listTripsRequest({ filters: { tenantUuid } }));
    }, [dispatch, tenantUuid]),
  };
}
