import { useRoute } from '@react-navigation/native';
import { StyleSheet } from 'react-native';
import { useDispatch } from 'react-redux';
import { normalizePerson } from '@/core/member/normalizePerson';
import { BookingDates } from '@/domain/bookings/components/status/BookingDates';
import type { Booking } from '@/domain/bookings/model/booking/Booking';
import type { BookingListStatusType } from '@/domain/bookings/model/booking/BookingStatus';
import { formatPeriod } from '@/i18n/dates/formatPeriod';
import { navigateToBookingDetail } from '@/navigation/destinations/bookings';
import { IconArrowRight } from '@/theme/icons/icons';
import { IconMibbleCalendar } from '@/theme/illustrations/illustrations';
import { MAX_TITLE_FONT_SCALE, Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import { Avatar } from '@/ui/avatar/Avatar';
import { Column } from '@/ui/layout/Column';
import { TouchableView } from '@/ui/touch/TouchableView';
import { TabList } from '../lists/TabList';
import { t } from './texts';
import { useBookingList } from './useBookingList';

/** Any of the host's tabs: its route tells which. */
export default function BookingTabView() {
  const tab = useRoute().name.replace('BOOKING_LIST_', '') as BookingListStatusType;
  const { bookingsByStatus, isWhole, fetchingStatus, load } = useBookingList();
  return (
    <TabList
      bookings={bookingsByStatus[tab]}
      status={fetchingStatus}
      isWhole={isWhole}
      load={load}
      card={(booking) => <BookingCard booking={booking} />}
      empty={{
        icon: <IconMibbleCalendar size={80} />,
        subtitle: t('noBookingTitle'),
        description: t('noBookingDescription'),
      }}
    />
  );
}

function BookingCard({ booking }: { booking: Booking }) {
  const dispatch = useDispatch();
  return (
    <TouchableView
      testID={`booking_${booking.uuid}`}
      onPress={() => dispatch(navigateToBookingDetail(booking))}
      style={styles.card}
    >
      <Avatar person={normalizePerson({ user: booking.tenant })} size={48} />
      <Column gap={METRICS.SPACING_2} style={styles.lines}>
        <Text fontWeight={600} numberOfLines={1} maxFontSizeMultiplier={MAX_TITLE_FONT_SCALE} style={styles.text}>
          {booking.tenantFullname}
        </Text>
        <Text size={14} style={styles.text}>
          {formatPeriod(booking.startedAt, booking.endedAt)}
        </Text>
        <BookingDates isMyClassified size={14} style={styles.dates} />
      </Column>
      <IconArrowRight size={16} color={COLORS.BLACK} />
    </TouchableView>
  );
}

const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', gap: METRICS.SPACING_16 },
  lines: { flex: 1 },
  text: { color: COLORS.BLACK },
  dates: { lineHeight: 20 },
});
