/*
 * Closes the rental page with the common questions and, after them, the button to report the ad
 * with its legal and date notes. The questions are fixed texts. The report needs only the uuid
 * from the navigation, while the notes wait for the details of the stored rental.
 */
import { Fragment } from 'react';
import { StyleSheet } from 'react-native';
import { useDispatch } from 'react-redux';
import { rentalAdT as t } from '@/domain/bookings/model/rental/texts';
import { ConditionsText } from '@/domain/classified/components/conditions/ConditionsText';
import { SupportMessageTopics } from '@/domain/support/model/SupportMessageTopics';
import { formatDate } from '@/i18n/dates/formatDate';
import { navigateToSupportMessageAction } from '@/navigation/destinations/support';
import { Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import { TOUCH } from '@/tracking/TOUCH';
import { trackQvlEvent } from '@/tracking/trackQvlEvent';
import { FullWidthButton } from '@/ui/button/FullWidthButton';
import { Accordion } from '@/ui/carousel/Accordion';
import { Column } from '@/ui/layout/Column';
import { Separator as Rule } from '@/ui/layout/Separator';
import { SectionTitle, Separator } from '../../sectionLayout';
import { useRental } from '../useRental';

/**
 * Each topic names a pair of texts, `faq.<topic>.question` and `faq.<topic>.answer`, and is the
 * React key of its accordion.
 */
const QUESTIONS = ['booking', 'cancellation'] as const;

/**
 * A rule is drawn before each question except the first, so two questions have one rule between
 * them. All accordions send the same event, which doesn't tell the topic.
 */
export function Faq() {
  return (
    <>
      <Column gap={METRICS.SPACING_20}>
        <SectionTitle>{t('faq.title')}</SectionTitle>
        {QUESTIONS.map((topic, index) => (
          <Fragment key={topic}>
            {index > 0 && <Rule style={styles.rule} />}
            <Accordion
              size="regular"
              label={t(`faq.${topic}.question`)}
              enableAutoSizing
              hitSlop={METRICS.SPACING_12}
              onOpened={() => trackQvlEvent('vacation booking - faq detail viewed')}
              contentStyle={styles.answer}
            >
              <ConditionsText style={styles.text}>{t(`faq.${topic}.answer`)}</ConditionsText>
            </Accordion>
          </Fragment>
        ))}
      </Column>
      <Separator />
    </>
  );
}

/**
 * Usable before the rental has loaded: without a record the title and button still show, and only
 * the notes are missing.
 */
export function ClassifiedOthersSection() {
  const dispatch = useDispatch();
  const { uuid, rental } = useRental();
  // The fallback to `{}` lets both fields be read as undefined when the rental or its details are
  // absent.
  const { displayTime, registrationNumber } = rental?.details ?? {};
  // Stays empty without a publication time, so that `formatDate` is never given a missing one. The
  // pattern writes day, full month and year, as in "5 March 2024".
  const date = displayTime && formatDate(displayTime, 'd MMMM y');

  // Opens the support message with the topic and the reported ad already filled in. The id is the
  // navigation's uuid and not the record's, so it doesn't depend on the load.
  function report() {
    trackQvlEvent('vacation booking - report button clicked');
    dispatch(
      navigateToSupportMessageAction({
        defaultTopic: SupportMessageTopics.CLASSIFIED_VACATIONS_RENTAL,
        reportedClassifiedId: uuid,
      }),
    );
  }

  // The `!!` before each note turns an empty string into false, so that React skips it instead of
  // receiving the string itself. Unlike the questions, this section ends without a separator.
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
        {!!registrationNumber && <Note>{t('others.registrationNumber', { registrationNumber })}</Note>}
      </Column>
    </Column>
  );
}

/**
 * Takes a single string, so callers build the whole sentence through the translations first.
 */
const Note = ({ children }: { children: string }) => (
  <Text size="small" style={styles.note}>
    {children}
  </Text>
);

const styles = StyleSheet.create({
  rule: { marginVertical: 0, marginHorizontal: 0 },
  answer: { paddingTop: METRICS.SPACING_12 },
  text: { lineHeight: 24, color: COLORS.BLACK },
  note: { lineHeight: 20, textAlign: 'center', color: COLORS.NEUTRAL_DARK_GRAY },
});
