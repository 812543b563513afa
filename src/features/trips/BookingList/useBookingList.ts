import { useCallback } from 'react';
import { useDispatch } from 'react-redux';
import { CurrentUserSelectors } from '@/core/member/CurrentUserSlice';
import { useTypedSelector } from '@/core/useTypedSelector';
import { BookingSelectors, BookingSlice } from '@/domain/bookings/store/BookingSlice';
import { selectBookingsByStatus } from '../lists/tabRules';

export function useBookingList() {
  const dispatch = useDispatch();
  const landlordUuid = useTypedSelector(CurrentUserSelectors.userUuid);
  return {
    bookingsByStatus: useTypedSelector(selectBookingsByStatus),
    isWhole: useTypedSelector(BookingSelectors.isWhole),
    fetchingStatus: useTypedSelector(BookingSelectors.hostListStatus),
    load: useCallback(() => {
      if (landlordUuid) dispatch(BookingSlice.actions.listBookingsRequest({ filters: { landlordUuid } }));
    }, [dispatch, landlordUuid]),
  };
}
