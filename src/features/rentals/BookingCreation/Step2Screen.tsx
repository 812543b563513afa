import { useDispatch } from 'react-redux';
import type { Booking } from '@/domain/bookings/model/booking/Booking';
import { BookingCreationSlice } from '@/domain/bookings/store/BookingCreationSlice';
import { WEBVIEWS } from '@/links/addresses/WEBVIEWS';
import { NavigationActions, StackActions } from '@/navigation/actions';
import { useNavigation } from '@/navigation/useNavigation';
import { useTrackShown } from '@/ui/hooks/useTrackShown';
import { ScreenFrame } from '@/ui/screen/ScreenFrame';
import { CustomWebview } from '@/webview/CustomWebview';
import { useWebPageEnds } from '@/webview/useWebPageEnds';
import { STEP } from './BookingCreationFlow';
import { bookingTracking } from './bookingTracking';

const { clearBooking, setBookingSuccess } = BookingCreationSlice.actions;

const confirmation = NavigationActions.navigate({
  routeName: 'BOOKING_CREATION_FLOW',
  params: { step: STEP.confirmation },
});

/** The site's page takes the payment and sends the request: the application only watches where it goes. */
export function Step2Screen({ booking }: { booking: Booking }) {
  const dispatch = useDispatch();
  const { key } = useNavigation().getParent().state;
  useTrackShown('vacation booking - payment viewed', bookingTracking(booking));
  const webPageEnds = useWebPageEnds([
    {
      on: 'next__ui__booking__uuid__confirmation',
      blocksPage: true,
      act() {
        // The store may hold the draft of another stay by now, or wait for it.
        dispatch(clearBooking());
        dispatch(setBookingSuccess({ booking }));
        // Alone in the flow: the guest's next request opens in it, and must lead back to no step of this one. And only
        // there: the page may be covered at this very moment.
        dispatch(StackActions.reset({ index: 0, actions: [confirmation], key }));
      },
    },
  ]);

  return (
    <ScreenFrame>
      <CustomWebview initialUrl={WEBVIEWS.BUY_BOOKING(booking.uuid)} {...webPageEnds} />
    </ScreenFrame>
  );
}
