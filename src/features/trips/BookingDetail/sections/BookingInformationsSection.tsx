import { differenceInCalendarDays } from 'date-fns/differenceInCalendarDays';
import { parseISO } from 'date-fns/parseISO';
import { StyleSheet, View } from 'react-native';
import { useTypedSelector } from '@/core/useTypedSelector';
import { useAmountFormat } from '@/domain/bookings/components/price/useAmountFormat';
import { BookingTags } from '@/domain/bookings/components/status/BookingTags';
import type { Booking } from '@/domain/bookings/model/booking/Booking';
import { BookingStatusHelper } from '@/domain/bookings/model/booking/BookingStatus';
import { StripeIbanAccountSelectors } from '@/domain/payments/store/StripeIbanAccountSlice';
import { formatLongDate } from '@/i18n/dates/formatDate';
import { IconCheck } from '@/theme/icons/icons';
import { IconMibbleSepa } from '@/theme/illustrations/illustrations';
import { Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import { InfoCard } from '@/ui/card/InfoCard';
import { Column } from '@/ui/layout/Column';
import { Row } from '@/ui/layout/Row';
import { Section } from '@/ui/screen/Section';
import { useShownBooking } from '../useShownBooking';
import { informationsT as t } from './texts';

const isPayoutOverdue = ({ status, paidAt, payLandlordAt }: Booking) =>
  BookingStatusHelper.isApproved(status) &&
  !paidAt &&
  !!payLandlordAt &&
  differenceInCalendarDays(parseISO(payLandlordAt), Date.now()) < 0;

export function BookingInformationsSection({ onOpenStripeModal }: { onOpenStripeModal(): void }) {
  const { booking, isHost, side } = useShownBooking();
  const { status, classified: ad, paymentSummary: price } = booking;
  const format = useAmountFormat();
  const hasGivenIban = useTypedSelector(StripeIbanAccountSelectors.stripeAccountStatus) === 'account_ready';

  const reason = booking.declineReason?.trim() ?? '';
  // The host may have chosen "other" and written nothing.
  const declineType = booking.declineType === 'other' && !reason ? 'default' : booking.declineType;

  const day = (field: 'startedAt' | 'endedAt') => (
    <Column gap={METRICS.SPACING_4} style={styles.fill}>
      <Text fontWeight={600} style={styles.text}>
        {t(field)}
      </Text>
      <Text style={styles.text}>{formatLongDate(booking[field])}</Text>
    </Column>
  );

  return (
    <Section hasSeparator>
      <Column gap={METRICS.SPACING_16}>
        <Row>
          <BookingTags bookingStatus={status} isMyClassified={isHost} isSmall />
        </Row>
        {status === 'declined' && declineType && (
          <InfoCard title={t('declineType')} text={t(`declineTypes.${side}.${declineType}`, { reason })} />
        )}
        {!!ad?.title && (
          <Text role="heading" size="h6" fontWeight={600} style={styles.text}>
            {ad.title}
          </Text>
        )}
        <Row gap={METRICS.SPACING_16}>
          {day('startedAt')}
          <View style={styles.rule} />
          {day('endedAt')}
        </Row>
        {isHost && status === 'sent' && (
          <Row align="center" gap={METRICS.SPACING_8}>
            <IconCheck size={16} color={COLORS.BRAND} />
            <Text size={14} style={[styles.fill, styles.calendar]}>
              {t('calendar')}
            </Text>
          </Row>
        )}
        {isHost && !hasGivenIban && price && isPayoutOverdue(booking) && (
          <InfoCard
            icon={<IconMibbleSepa size={80} />}
            title={t('ibanCard.title', { payoutAmount: format(price.deposit) })}
            text={t('ibanCard.text')}
            isButtonDisplayed
            buttonProps={{ text: t('ibanCard.button'), onPress: onOpenStripeModal }}
          />
        )}
      </Column>
    </Section>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  text: { color: COLORS.BLACK },
  rule: { width: 1, backgroundColor: COLORS.GREY_2 },
  calendar: { color: COLORS.PAPER_1 },
});
