import { StyleSheet } from 'react-native';
import { bookingDetailT as t } from '@/domain/bookings/texts';
import { formatDate } from '@/i18n/dates/formatDate';
import { buildEmailLink } from '@/links/addresses/contactLinks';
import { QVL_EMAILS } from '@/links/addresses/QVL_EMAILS';
import { openOrTell } from '@/links/outside/openOrTell';
import { Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import { Column } from '@/ui/layout/Column';
import { Section } from '@/ui/screen/Section';
import { TouchableView } from '@/ui/touch/TouchableView';
import { useShownBooking } from '../useShownBooking';

/** When the request was sent and what became of it, then the way to the support. */
export function BookingDatesSection() {
  const { booking, side, isAccepted } = useShownBooking();
  const { status } = booking;
  const lines = [
    ['createdAt', booking.createdAt],
    ['acceptedAt', isAccepted && booking.approvedAt],
    ['canceledAt', (status === 'canceled' || status === 'expired') && (booking.canceledAt ?? booking.expiredAt)],
    ['declinedAt', status === 'declined' && booking.declinedAt],
  ] as const;

  return (
    <Section style={styles.dates}>
      <Column gap={METRICS.SPACING_4} align="flex-start">
        {lines.map(
          ([key, date]) =>
            !!date && (
              <Text key={key} style={styles.text}>
                {t(`dates.${side}.${key}`, { date: formatDate(date, 'P') })}
              </Text>
            ),
        )}
        <TouchableView role="link" onPress={() => openOrTell(buildEmailLink(QVL_EMAILS.SUPPORT))} style={styles.help}>
          <Text fontWeight={600} style={styles.link}>
            {t('help')}
          </Text>
        </TouchableView>
      </Column>
    </Section>
  );
}

const styles = StyleSheet.create({
  text: { lineHeight: 24, color: COLORS.BLACK },
  dates: { marginTop: METRICS.SPACING_24 },
  help: { paddingVertical: METRICS.SPACING_12 },
  link: { color: COLORS.BRAND },
});
