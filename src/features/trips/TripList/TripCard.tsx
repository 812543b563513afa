import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { useAmountFormat } from '@/domain/bookings/components/price/useAmountFormat';
import { BookingDates } from '@/domain/bookings/components/status/BookingDates';
import { BookingTags } from '@/domain/bookings/components/status/BookingTags';
import type { Booking } from '@/domain/bookings/model/booking/Booking';
import { formatPeriod } from '@/i18n/dates/formatPeriod';
import {
  navigateToBookingCreationFlowForSpecificBooking,
  navigateToBookingDetail,
} from '@/navigation/destinations/bookings';
import { hasLargeLetters, MAX_TITLE_FONT_SCALE, Text } from '@/theme/Text';
import { COLORS, IS_NARROW, METRICS } from '@/theme/tokens';
import { useNow } from '@/ui/hooks/useNow';
import { Row } from '@/ui/layout/Row';
import { TouchableView } from '@/ui/touch/TouchableView';
import { isExpiredTrip } from '../lists/tabRules';
import { ShadedPicture } from '../ShadedPicture';

/** A draft or an invitation opens the request that is left to finish, any other trip its detail. */
export function TripCard({ booking }: { booking: Booking }) {
  const dispatch = useDispatch();
  const { uuid, status, classified: ad, paymentSummary: price } = booking;
  const isExpired = isExpiredTrip(booking, useNow());
  const formatAmount = useAmountFormat(ad?.currency);
  const open = () =>
    dispatch(
      status === 'draft' ? navigateToBookingCreationFlowForSpecificBooking(uuid) : navigateToBookingDetail(booking),
    );
  const datesLines = hasLargeLetters() ? undefined : IS_NARROW ? 3 : 2;
  const captionProps = {
    size: 18,
    fontWeight: 600,
    numberOfLines: 2,
    maxFontSizeMultiplier: MAX_TITLE_FONT_SCALE,
    style: styles.caption,
  } as const;

  return (
    <TouchableView testID={`booking_${uuid}`} activeOpacity={0.8} onPress={open}>
      <ShadedPicture uri={ad?.imageUrl} style={styles.picture}>
        <View style={styles.captions}>
          {!!ad?.title && <Text {...captionProps}>{ad.title}</Text>}
          <Text {...captionProps}>{formatPeriod(booking.startedAt, booking.endedAt)}</Text>
        </View>
      </ShadedPicture>
      <Row align="center" gap={METRICS.SPACING_12} style={styles.status}>
        <BookingTags bookingStatus={isExpired ? 'expired' : status} isSmall />
        <BookingDates size={14} fontWeight={400} numberOfLines={datesLines} style={styles.dates} />
      </Row>
      {price && (
        <Text fontWeight={600} style={styles.total}>
          {formatAmount(price.total)}
        </Text>
      )}
    </TouchableView>
  );
}

const styles = StyleSheet.create({
  picture: { width: '100%', aspectRatio: 41 / 24, borderRadius: 8 },
  captions: { paddingVertical: METRICS.SPACING_16, paddingHorizontal: METRICS.SPACING_8 },
  caption: { color: COLORS.WHITE },
  status: { paddingVertical: METRICS.SPACING_8 },
  dates: { flex: 1 },
  total: { color: COLORS.BRAND },
});
