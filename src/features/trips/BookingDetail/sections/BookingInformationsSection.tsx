import { StyleSheet, View } from 'react-native';
import { useTypedSelector } from '@/core/useTypedSelector';
import { useAmountFormat } from '@/domain/bookings/components/price/useAmountFormat';
import { BookingTags } from '@/domain/bookings/components/status/BookingTags';
import { BookingStatusHelper } from '@/domain/bookings/model/booking/BookingStatus';
import { payoutCaseOf } from '@/domain/bookings/model/price/priceRules';
import { formatLongDate } from '@/i18n/dates/formatDate';
import { IconMibbleSepa } from '@/theme/illustrations/illustrations';
import { Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import { InfoCard } from '@/ui/card/InfoCard';
import { useNow } from '@/ui/hooks/useNow';
import { Column } from '@/ui/layout/Column';
import { Row } from '@/ui/layout/Row';
import { Section } from '@/ui/screen/Section';
import { lacksIban } from '../../payout/lacksIban';
import { useShownBooking } from '../useShownBooking';
import { informationsT as t } from './texts';

export function BookingInformationsSection({ onOpenStripeModal }: { onOpenStripeModal(): void }) {
  const { booking, isHost, side } = useShownBooking();
  const { status, classified: ad, paymentSummary: price } = booking;
  const formatAmount = useAmountFormat(ad?.currency);
  const isExpired = BookingStatusHelper.isExpiredInvitation(booking, useNow());
  const isAskedForIban = useTypedSelector(lacksIban);

  const reason = booking.declineReason?.trim() ?? '';
  // The host may have chosen "other" and written nothing.
  const declineType = booking.declineType === 'other' && !reason ? 'default' : booking.declineType;

  const renderDate = (field: 'startedAt' | 'endedAt') => (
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
          <BookingTags bookingStatus={isExpired ? 'expired' : status} isMyClassified={isHost} isSmall />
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
          {renderDate('startedAt')}
          <View style={styles.rule} />
          {renderDate('endedAt')}
        </Row>
        {isHost && isAskedForIban && price && !!booking.payLandlordAt && payoutCaseOf(booking) === 'payoutWaiting' && (
          <InfoCard
            icon={<IconMibbleSepa size={80} />}
            title={t('ibanCard.title', { payoutAmount: formatAmount(price.deposit) })}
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
});
