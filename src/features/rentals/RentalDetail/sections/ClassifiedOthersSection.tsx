import { StyleSheet } from 'react-native';
import { useDispatch } from 'react-redux';
import { rentalAdT as t } from '@/domain/bookings/model/rental/texts';
import { SupportMessageTopics } from '@/domain/support/model/SupportMessageTopics';
import { formatDate } from '@/i18n/dates/formatDate';
import { navigateToSupportMessageAction } from '@/navigation/destinations/support';
import { Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import { TOUCH } from '@/tracking/TOUCH';
import { trackQvlEvent } from '@/tracking/trackQvlEvent';
import { FullWidthButton } from '@/ui/button/FullWidthButton';
import { Column } from '@/ui/layout/Column';
import { SectionTitle } from '../../sectionLayout';
import { useRental } from '../useRental';

/** Seen by nobody: where the line may end, between words that are tied together and wider than a phone. */
const LINE_BREAK = '\u200b';

/** The way to report the ad, its date and its registration number. */
export function ClassifiedOthersSection() {
  const dispatch = useDispatch();
  const { uuid, rental } = useRental();
  const { displayTime, registrationNumber } = rental?.details ?? {};
  const date = displayTime && formatDate(displayTime, 'd MMMM y');

  function report() {
    trackQvlEvent('vacation booking - report button clicked');
    dispatch(
      navigateToSupportMessageAction({
        defaultTopic: SupportMessageTopics.CLASSIFIED_VACATIONS_RENTAL,
        reportedClassifiedId: uuid,
      }),
    );
  }

  return (
    <Column gap={14}>
      <SectionTitle>{t('others.title')}</SectionTitle>
      <FullWidthButton
        type="secondary"
        size="medium"
        hasHaptic
        text={t('others.cta')}
        label={TOUCH.REPORT_CLASSIFIED}
        onPress={report}
      />
      <Column align="center" gap={METRICS.SPACING_12}>
        {!!date && <Note>{t('others.publishedAt', { date })}</Note>}
        {!!registrationNumber && (
          <Note>{t('others.registrationNumber', { registrationNumber: LINE_BREAK + registrationNumber })}</Note>
        )}
      </Column>
    </Column>
  );
}

const Note = ({ children }: { children: string }) => (
  <Text size="small" style={styles.note}>
    {children}
  </Text>
);

const styles = StyleSheet.create({ note: { lineHeight: 20, textAlign: 'center', color: COLORS.NEUTRAL_DARK_GRAY } });
