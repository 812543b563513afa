import { useDispatch } from 'react-redux';
import type { Booking } from '@/domain/bookings/model/booking/Booking';
import { WEBVIEWS } from '@/links/addresses/WEBVIEWS';
import { navigateToNextStep } from '@/navigation/destinations/bookings';
import { useTrackShown } from '@/ui/hooks/useTrackShown';
import { ScreenFrame } from '@/ui/screen/ScreenFrame';
import { CustomWebview } from '@/webview/CustomWebview';
import { useWebPageEnds } from '@/webview/useWebPageEnds';
import { STEP } from './BookingCreationFlow';
import { bookingTracking } from './bookingTracking';

/** The site's page takes the payment and sends the request: the application only watches where it goes. */
export function Step2Screen({ booking }: { booking: Booking }) {
  const dispatch = useDispatch();
  useTrackShown('vacation booking - payment viewed', bookingTracking(booking));
  const webPageEnds = useWebPageEnds([
    {
      on: 'next__ui__booking__uuid__confirmation',
      blocksPage: true,
      act: () => dispatch(navigateToNextStep({ step: STEP.confirmation })),
    },
  ]);

  return (
    <ScreenFrame>
      <CustomWebview initialUrl={WEBVIEWS.BUY_BOOKING(booking.uuid)} {...webPageEnds} />
    </ScreenFrame>
  );
}
