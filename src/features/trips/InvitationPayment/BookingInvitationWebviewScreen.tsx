import { useDispatch } from 'react-redux';
import { CategoryEnum } from '@/core/classified/CategoryEnum';
import { goBackAction } from '@/core/goBackAction';
import { BookingSlice } from '@/domain/bookings/store/BookingSlice';
import { WEBVIEWS } from '@/links/addresses/WEBVIEWS';
import { navigateToTripList } from '@/navigation/destinations/bookings';
import { useNavigation } from '@/navigation/useNavigation';
import { useTrackShown } from '@/ui/hooks/useTrackShown';
import { WebPageScreen } from '@/webview/WebPageScreen';
import { t } from './texts';

/** The site's page on which a guest pays for the stay that a host has invited them to. */
export default function BookingInvitationWebviewScreen() {
  const dispatch = useDispatch();
  const { params } = useNavigation<'BOOKING_INVITATION_WEBVIEW_SCREEN'>().state;
  const { bookingUUID, origin, conversationId } = params ?? {};
  useTrackShown('vacation booking - payment viewed', {
    ad_category: CategoryEnum.VACATIONS_RENTALS,
    ad_type: 'offering',
    booking_origin: origin,
  });

  function showTrips() {
    dispatch(goBackAction());
    dispatch(navigateToTripList());
  }
  const refresh = () => dispatch(BookingSlice.actions.listBookingsRequest({ filters: { conversationId } }));

  return (
    <WebPageScreen
      // A link to another booking's payment may reach the open screen.
      key={bookingUUID}
      url={bookingUUID && WEBVIEWS.BOOKING_INVITATION_WEBVIEW_URL(bookingUUID, conversationId)}
      title={t('title')}
      ends={[
        { on: 'next__ui__booking__your-trips__status', act: showTrips },
        { on: 'next__ui__booking__uuid__confirmation', isRepeated: true, act: refresh },
      ]}
    />
  );
}
