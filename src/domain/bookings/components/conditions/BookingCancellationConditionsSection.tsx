/*
 * Shows the cancellation conditions of the current booking, worded for the side that is looking at
 * it, with a button to cancel where that is possible. The text depends on the deposit case for a
 * tenant and on the payout case for a landlord. The section disappears when there is neither a
 * text to show nor a right to cancel.
 */
import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';
import { ConditionsText } from '@/domain/classified/components/conditions/ConditionsText';
import { cancellationConditionsT as t } from '@/domain/classified/components/conditions/texts';
import { formatDate } from '@/i18n/dates/formatDate';
import { COLORS, METRICS } from '@/theme/tokens';
import { FullWidthButton } from '@/ui/button/FullWidthButton';
import { Section } from '@/ui/screen/Section';
import { approvalTimeOf } from '../../model/booking/approvalTimeOf';
import type { Booking } from '../../model/booking/Booking';
import { BookingStatusHelper } from '../../model/booking/BookingStatus';
import { depositCaseOf, payoutCaseOf, payoutDayOf } from '../../model/price/priceRules';
import { useBookingContext, useBookingSide } from '../BookingContext';
import { answerTimeT } from './texts';

/**
 * In seconds, as is the approval time it divides: 5400 gives 1.5 hours.
 */
const HOUR = 3600;

function descriptionOf(booking: Booking, side: 'landlord' | 'tenant') {
  // An empty text tells the section that there are no conditions left to state.
  if (BookingStatusHelper.isFinished(booking.status) || BookingStatusHelper.isExpiredInvitation(booking)) return '';
  // Conditions state the delay exactly: an hour and a half isn't rounded to two.
  const hours = approvalTimeOf(booking.classified) / HOUR;
  const approvalTime = answerTimeT('hours', { count: hours });
  if (side === 'tenant') return t(`tenantDescription.${depositCaseOf(booking)}`, { approvalTime });
  return t(`landlordDescription.${payoutCaseOf(booking)}`, {
    approvalTime,
    date: formatDate(payoutDayOf(booking), 'P'),
  });
}

interface Props extends Omit<ComponentProps<typeof Section>, 'children'> {
  /** Without it there is no button. */
  onCancel?(): void;
}

export function BookingCancellationConditionsSection({ onCancel, ...section }: Props) {
  const { booking } = useBookingContext();
  const side = useBookingSide(booking);
  // Comes after both hooks, which must run on every render, even before there is a booking.
  if (!booking || !side) return null;

  const description = descriptionOf(booking, side);
  // A tenant whose request has only been sent may withdraw it, and the button then says that it
  // costs nothing. A landlord sees no button at that stage unless the status also counts as
  // upcoming.
  const isFree = booking.status === 'sent' && side === 'tenant';
  const canCancel = isFree || BookingStatusHelper.isUpcoming(booking.status);
  if (!description && !canCancel) return null;

  return (
    <Section title={t('title')} {...section}>
      <ConditionsText style={styles.text}>{description}</ConditionsText>
      {canCancel && onCancel && (
        <FullWidthButton
          type="secondary"
          size="medium"
          text={t(isFree ? 'cancelWithoutFees' : 'cancel')}
          onPress={() => onCancel()}
          style={styles.cancel}
        />
      )}
    </Section>
  );
}

const styles = StyleSheet.create({
  text: { lineHeight: 24, color: COLORS.BLACK },
  cancel: { marginTop: METRICS.SPACING_24 },
});
