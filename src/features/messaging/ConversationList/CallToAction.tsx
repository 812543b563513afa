import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, withTiming } from 'react-native-reanimated';
import { useDispatch } from 'react-redux';
import { CategoryEnum } from '@/core/classified/CategoryEnum';
import { useTypedSelector } from '@/core/useTypedSelector';
import type { Booking } from '@/domain/bookings/model/booking/Booking';
import { BookingStatus } from '@/domain/bookings/model/booking/BookingStatus';
import { BookingSelectors } from '@/domain/bookings/store/BookingSlice';
import type { ConversationClassified } from '@/domain/messaging/model/Conversation';
import { navigateToBookingDetail } from '@/navigation/destinations/bookings';
import { navigateToRLXClassifiedDetail } from '@/navigation/destinations/classifiedDetail';
import { dialogs } from '@/platform/dialogs/dialogs';
import { IconCalendar } from '@/theme/icons/icons';
import { COLORS, METRICS } from '@/theme/tokens';
import { Button } from '@/ui/button/Button';
import { conversationListScreenT as t } from './texts';

const OPEN_HEIGHT = 100;
const UNFOLD_TIMING = { duration: 200 };

interface Props {
  classified?: ConversationClassified;
  booking?: Booking;
  areBookingsKnown: boolean;
  isOwner: boolean;
}

type Offer = 'booking.host' | 'booking.tenant' | 'suggestBooking.tenant';

function offerOf({ classified, booking, areBookingsKnown, isOwner }: Props): Offer | undefined {
  if (booking?.status === BookingStatus.SENT) return isOwner ? 'booking.host' : 'booking.tenant';
  const isBookable = classified?.onlineBookingActivated && classified.category === CategoryEnum.VACATIONS_RENTALS;
  return isBookable && !booking && areBookingsKnown && !isOwner ? 'suggestBooking.tenant' : undefined;
}

interface Shown {
  offer?: Offer;
  isOpen: boolean;
}

/**
 * A row's way to a booking request, or to the rental's calendar. A new one waits folded while the bookings are read; one
 * that shows stays meanwhile, or the whole inbox would jump at each reading.
 */
export function CallToAction(props: Props) {
  const { classified, booking } = props;
  const dispatch = useDispatch();
  const offer = offerOf(props);
  const isReading = useTypedSelector((state) => !!offer && BookingSelectors.isFetching(state));
  const [shown, setShown] = useState<Shown>({ isOpen: false });
  const isOpen = !!offer && (!isReading || (shown.isOpen && shown.offer === offer));
  // It keeps its words while it folds.
  const shownOffer = isOpen ? offer : shown.offer;
  if (isOpen !== shown.isOpen || shownOffer !== shown.offer) setShown({ isOpen, offer: shownOffer });
  const unfoldStyle = useAnimatedStyle(() => ({ maxHeight: withTiming(isOpen ? OPEN_HEIGHT : 0, UNFOLD_TIMING) }));

  function open() {
    if (booking) dispatch(navigateToBookingDetail(booking));
    else if (classified?.id) {
      const { id: uuid, slug = '' } = classified;
      dispatch(navigateToRLXClassifiedDetail({ uuid, slug, isCalendarDisplayed: true }));
    }
  }

  return (
    <Animated.View {...(!isOpen && dialogs.unreachableProps)} style={[styles.frame, unfoldStyle]}>
      {shownOffer && (
        <View style={styles.place}>
          <Button
            size="small"
            text={t(`${shownOffer}.action`)}
            icon={
              shownOffer === 'suggestBooking.tenant' && <IconCalendar size={METRICS.GRID_16} color={COLORS.WHITE} />
            }
            onPress={open}
          />
        </View>
      )}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  frame: { overflow: 'hidden' },
  place: { alignItems: 'flex-start', paddingTop: METRICS.SPACING_8 },
});
