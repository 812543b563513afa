import { addSeconds } from 'date-fns/addSeconds';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { useDispatch } from 'react-redux';
import { normalizePerson } from '@/core/member/normalizePerson';
import { storeAccess } from '@/core/storeAccess';
import { BookingDates } from '@/domain/bookings/components/status/BookingDates';
import { approvalTimeOf } from '@/domain/bookings/model/booking/approvalTimeOf';
import type { Booking } from '@/domain/bookings/model/booking/Booking';
import { BookingCreationSlice } from '@/domain/bookings/store/BookingCreationSlice';
import { BookingSelectors, BookingSlice } from '@/domain/bookings/store/BookingSlice';
import { ProfileCardView } from '@/domain/members/components/profileCard/ProfileCardView';
import { formatLongDate } from '@/i18n/dates/formatDate';
import { navigateToUserSettingsAction } from '@/navigation/destinations/application';
import { navigateToTripList } from '@/navigation/destinations/bookings';
import { COLORS, METRICS } from '@/theme/tokens';
import { trackQvlEvent } from '@/tracking/trackQvlEvent';
import { FullWidthButton } from '@/ui/button/FullWidthButton';
import { useAndroidBackButton } from '@/ui/hooks/useAndroidBackButton';
import { useEffectOnce } from '@/ui/hooks/useEffectOnce';
import { useTrackShown } from '@/ui/hooks/useTrackShown';
import { Column } from '@/ui/layout/Column';
import { ScreenFrame } from '@/ui/screen/ScreenFrame';
import { ScreenScrollView } from '@/ui/screen/ScreenScrollView';
import { RichText } from '@/ui/text/RichText';
import { ClassifiedTitle } from '../ad/ClassifiedTitle';
import { BookingClassifiedPreview } from './BookingClassifiedPreview';
import { bookingTracking } from './bookingTracking';
import { clearPeriodsAction } from './takenDates';
import { t } from './texts';

/** The request has gone. There is no way back to its payment. */
export function Step3Screen({ booking, onNavigateToClassified }: { booking: Booking; onNavigateToClassified(): void }) {
  const dispatch = useDispatch();
  const { classified: ad, landlord, tenantMessage } = booking;
  // The held booking is still the draft, which has no deadline.
  const [deadline] = useState(() => addSeconds(new Date(), approvalTimeOf(ad)));

  useAndroidBackButton(() => {
    onNavigateToClassified();
    return true;
  });

  const trackingProperties = bookingTracking(booking);
  useTrackShown(
    'vacation booking - booking sent viewed',
    trackingProperties && { ...trackingProperties, message_to_the_host: !!tenantMessage },
  );
  useEffectOnce(() => {
    const clearPeriods = clearPeriodsAction(booking);
    if (clearPeriods) dispatch(clearPeriods);
    // What led here lies below: it must neither ask for dates again, nor offer the invitation, nor tell of an earlier
    // refusal in the conversation, which a draft doesn't know.
    const known = BookingSelectors.bookings(storeAccess.getState());
    const earlier = known.find((one) => one.conversationId && ad && one.classified?.uuid === ad.uuid);
    const conversationId = booking.conversationId ?? earlier?.conversationId;
    const sentBooking: Booking = { ...booking, conversationId, status: 'sent', sentAt: new Date().toISOString() };
    dispatch(BookingSlice.actions.setBooking({ booking: sentBooking }));
    if (ad) dispatch(BookingSlice.actions.listBookingsRequest({ filters: { classifiedUuid: ad.uuid } }));
    return true;
  }, []);

  function showTrips() {
    dispatch(navigateToUserSettingsAction());
    dispatch(navigateToTripList('SENT'));
    dispatch(BookingCreationSlice.actions.clearBooking());
  }

  return (
    <ScreenFrame footer={<FullWidthButton text={t('yourTrips')} onPress={showTrips} />}>
      <ScreenScrollView contentContainerStyle={styles.page}>
        <Column gap={METRICS.SPACING_12}>
          <ClassifiedTitle title={t('confirmationTitle')} />
          <BookingDates fontWeight={600} />
          <RichText style={styles.text}>{t('confirmationDescription', { date: formatLongDate(deadline) })}</RichText>
        </Column>
        <BookingClassifiedPreview onPress={onNavigateToClassified} />
        {landlord && (
          <ProfileCardView
            cardSize="inline"
            isNameTruncated
            person={normalizePerson({ user: landlord })}
            onPress={() =>
              trackQvlEvent('mini-profile - component clicked', {
                page: 'Vacation and booking - Tenant - Confirmation',
              })
            }
          />
        )}
      </ScreenScrollView>
    </ScreenFrame>
  );
}

const styles = StyleSheet.create({
  page: { gap: METRICS.SPACING_32 },
  text: { lineHeight: 24, color: COLORS.BLACK },
});
