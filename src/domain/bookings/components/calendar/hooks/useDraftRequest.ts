import { useId } from 'react';
import { useDispatch } from 'react-redux';
import { useTypedSelector } from '@/core/useTypedSelector';
import { toStayNights, type CompletePeriod } from '../../../model/calendar/periodRules';
import { BookingCreationSelectors, BookingCreationSlice } from '../../../store/BookingCreationSlice';

const { createBookingRequest, clearBooking } = BookingCreationSlice.actions;

/**
 * Asks for the draft that opens the booking's flow. The status is that of the caller's own request: another rental's
 * may be on its way.
 */
export function useDraftRequest(classifiedUuid: string, origin?: string) {
  const dispatch = useDispatch();
  const askerId = useId();
  const status = useTypedSelector((state) => BookingCreationSelectors.statusFor(state, askerId));

  function book(stay: CompletePeriod) {
    dispatch(createBookingRequest({ classifiedUuid, ...toStayNights(stay), origin, askerId }));
  }
  const isBooking = status === 'PENDING';
  /** For a guest who turns to other dates meanwhile: the flow would open with the former ones. */
  const giveUp = () => void (isBooking && dispatch(clearBooking()));
  return { book, giveUp, status, isBooking };
}
