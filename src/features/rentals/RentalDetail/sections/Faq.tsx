/*
 * Renders a fixed set of questions as accordions under one title, with the words looked up in the
 * translations by topic. Opening an accordion sends the same tracking event whichever question it
 * is. The section reads nothing of the rental, so it has no loading or failed state.
 */
import { Fragment } from 'react';
import { StyleSheet } from 'react-native';
import { rentalAdT as t } from '@/domain/bookings/model/rental/texts';
import { ConditionsText } from '@/domain/classified/components/conditions/ConditionsText';
import { COLORS, METRICS } from '@/theme/tokens';
import { trackQvlEvent } from '@/tracking/trackQvlEvent';
import { Accordion } from '@/ui/carousel/Accordion';
import { Column } from '@/ui/layout/Column';
import { Separator as Rule } from '@/ui/layout/Separator';
import { SectionTitle, Separator } from '../../sectionLayout';

/**
 * Each topic is both a React key, and so must be unique, and a part of the text keys: a new one
 * needs its `faq.<topic>.question` and `faq.<topic>.answer`.
 */
const QUESTIONS = ['booking', 'cancellation'] as const;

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
 * The rule has no margins because the column's gap already spaces it from the questions.
 */
const styles = StyleSheet.create({
  rule: { marginVertical: 0, marginHorizontal: 0 },
  answer: { paddingTop: METRICS.SPACING_12 },
  text: { lineHeight: 24, color: COLORS.BLACK },
});
