import { StyleSheet } from 'react-native';
import { useDispatch } from 'react-redux';
import { bookingDetailT as t } from '@/domain/bookings/texts';
import { elide } from '@/i18n/dates/elide';
import { formatRemainingTime } from '@/i18n/dates/relativeTime';
import { navigateToRLXClassifiedDetailAction } from '@/navigation/destinations/classifiedDetail';
import { IconClockOutline } from '@/theme/icons/icons';
import { IconMibbleHeart } from '@/theme/illustrations/illustrations';
import { Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import { trackQvlEvent } from '@/tracking/trackQvlEvent';
import { Button } from '@/ui/button/Button';
import { FullWidthButton } from '@/ui/button/FullWidthButton';
import { useNow } from '@/ui/hooks/useNow';
import type { Known } from '@/ui/hooks/useKnown';
import { Column } from '@/ui/layout/Column';
import { Row } from '@/ui/layout/Row';
import type { OpenSheet } from './sheets/ModalManager';
import { useApproval } from './useApproval';
import { useShownBooking } from './useShownBooking';

/** The host's two answers to a request, and the time that is left to give one. */
export function HostFooter({ open, payout }: { open: OpenSheet; payout: Known }) {
  const { expiredAt, classified: ad } = useShownBooking().booking;
  const { approve, isApproving, giveUp } = useApproval(open, payout);
  const now = useNow();
  const time = expiredAt && Date.parse(expiredAt) > now && formatRemainingTime(expiredAt, now);

  function decline() {
    trackQvlEvent('vacation booking - decline button clicked');
    giveUp();
    open('decline');
  }

  return (
    <>
      {!!time && ad?.isSecureBookingActivated && (
        <TimeRemainingCard title={elide(t('timeRemainingCard.title', { time }))} text={t('timeRemainingCard.body')} />
      )}
      <Row gap={METRICS.SPACING_12}>
        <Button
          type="secondary"
          text={t('decline')}
          onPress={decline}
          style={styles.decline}
          buttonStyle={styles.answer}
        />
        <Button
          text={t('accept')}
          isLoading={isApproving}
          onPress={approve}
          style={styles.approve}
          buttonStyle={styles.answer}
        />
      </Row>
      {!!time && !ad?.isSecureBookingActivated && (
        <Row align="center" justify="center" gap={METRICS.SPACING_8}>
          <IconClockOutline size={16} color={COLORS.PAPER_1} />
          <Text size={14} style={styles.clock}>
            {t('dates.landlord.expiredAt', { time })}
          </Text>
        </Row>
      )}
    </>
  );
}

function TimeRemainingCard({ title, text }: { title: string; text: string }) {
  return (
    <Row align="center" gap={METRICS.SPACING_12} style={styles.card}>
      <IconMibbleHeart size={60} />
      <Column gap={METRICS.SPACING_4} style={styles.lines}>
        <Text size={14} fontWeight={600} style={styles.text}>
          {title}
        </Text>
        <Text size={14} style={styles.text}>
          {text}
        </Text>
      </Column>
    </Row>
  );
}

export function GuestFooter() {
  const dispatch = useDispatch();
  const { classified: ad } = useShownBooking().booking;
  return (
    <FullWidthButton
      text={t('seeClassified')}
      isDisabled={!ad}
      onPress={() => ad && dispatch(navigateToRLXClassifiedDetailAction({ uuid: ad.uuid, slug: ad.slug }))}
    />
  );
}

const styles = StyleSheet.create({
  decline: { flex: 1 },
  approve: { flex: 2 },
  // Narrow margins leave the label on one line beside its spinner.
  answer: { flexGrow: 1, paddingHorizontal: METRICS.SPACING_4 },
  clock: { flexShrink: 1, lineHeight: 20, color: COLORS.PAPER_1 },
  card: { padding: METRICS.SPACING_16, borderRadius: 4, backgroundColor: COLORS.PAPER_3 },
  lines: { flex: 1 },
  text: { color: COLORS.BLACK },
});
