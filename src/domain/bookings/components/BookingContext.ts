import { createContext, use } from 'react';
import { CurrentUserSelectors } from '@/core/member/CurrentUserSlice';
import { useTypedSelector } from '@/core/useTypedSelector';
import { carryIntoSheets } from '@/ui/sheet/carryIntoSheets';
import type { Booking } from '../model/booking/Booking';
import type { BookingPriceDetails } from '../model/booking/BookingPriceDetails';

export interface BookingContextValue {
  booking?: Booking;
  priceDetails?: BookingPriceDetails;
}

/** The booking that a card, a screen or a sheet is about. */
export const BookingContext = carryIntoSheets(createContext<BookingContextValue>({}));

export const useBookingContext = () => use(BookingContext);

/** The signed-in member's side of a booking: whoever isn't its host reads it as its guest. None when signed out. */
export const useBookingSide = (booking?: Booking) =>
  useTypedSelector((state) => {
    const member = CurrentUserSelectors.currentUser(state);
    if (!member) return undefined;
    return member.uuid && member.uuid === booking?.landlord?.uuid ? 'landlord' : 'tenant';
  });
