import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { useTypedSelector } from '@/core/useTypedSelector';
import { Text } from '@/theme/Text';
import { METRICS } from '@/theme/tokens';
import { GalleryPage } from '@/ui/gallery/GalleryPage';
import { Row } from '@/ui/layout/Row';
import { useSheets } from '@/ui/sheet/useSheets';
import { Chips } from '@/ui/toggle/Chips';
import type { Booking } from '../model/booking/Booking';
import { BookingStatus } from '../model/booking/BookingStatus';
import { TripSelectors, TripSlice } from '../store/TripSlice';
import { BookingContext, useBookingSide } from './BookingContext';
import { BookingCancellationConditionsSection } from './conditions/BookingCancellationConditionsSection';
import { BottomSheetDeposit } from './conditions/BottomSheetDeposit';
import { BookingPriceStatusSection } from './price/BookingPriceSection';
import { BookingDates } from './status/BookingDates';
import { BookingTags } from './status/BookingTags';

/** The fees' sheet and the cancellation belong to the screens. */
const nothing = () => {};

export default function BookingSectionsGallery() {
  const dispatch = useDispatch();
  const [shown, setShown] = useState<BookingStatus>('sent');
  const booking = useTypedSelector(TripSelectors.trips).find(({ status }) => status === shown);
  useEffect(() => void dispatch(TripSlice.actions.listTripsRequest({ filters: {} })), [dispatch]);

  return (
    <GalleryPage title="Sections of a booking">
      <Row gap={METRICS.SPACING_8} style={styles.statuses}>
        {Object.values(BookingStatus).map((status) => (
          <Chips key={status} text={status} isSelected={status === shown} onPress={() => setShown(status)} />
        ))}
      </Row>
      {booking ? <Sections booking={booking} /> : <Text>Sign in as a guest or a host who has such a booking.</Text>}
    </GalleryPage>
  );
}

function Sections({ booking }: { booking: Booking }) {
  const isMyClassified = useBookingSide(booking) === 'landlord';
  const sheets = useSheets<'deposit'>();
  return (
    <BookingContext value={{ booking }}>
      <View>
        <Row align="center" gap={METRICS.SPACING_8}>
          <BookingTags bookingStatus={booking.status} isMyClassified={isMyClassified} />
          <BookingDates isMyClassified={isMyClassified} size={14} />
        </Row>
        <BookingPriceStatusSection
          hasSeparator
          onOpenDepositInformations={() => sheets.open('deposit')}
          onOpenFeesInformations={nothing}
        />
        <BookingCancellationConditionsSection hasSeparator onCancel={nothing} />
      </View>
      <BottomSheetDeposit {...sheets.bind('deposit')} booking={booking} isMyClassified={isMyClassified} />
    </BookingContext>
  );
}

const styles = StyleSheet.create({ statuses: { flexWrap: 'wrap', rowGap: METRICS.SPACING_8 } });
