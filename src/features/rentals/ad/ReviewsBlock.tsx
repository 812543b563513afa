import type { ReactNode } from 'react';
import { ActivityIndicator, StyleSheet } from 'react-native';
import { rentalAdT as t } from '@/domain/bookings/model/rental/texts';
import { COLORS, METRICS } from '@/theme/tokens';
import { FullWidthButton } from '@/ui/button/FullWidthButton';
import { Column } from '@/ui/layout/Column';
import { t as screenT } from '@/ui/screen/texts';
import { SectionTitle } from '../sectionLayout';

/** A rental's first reviews under their title and, when there are more, the way to all of them. */
export function ReviewsBlock({ onSeeAll, children }: { onSeeAll: false | (() => unknown); children: ReactNode }) {
  return (
    <Column gap={METRICS.SPACING_24}>
      <SectionTitle>{t('reviewsSection.title')}</SectionTitle>
      {children}
      {onSeeAll && (
        <FullWidthButton
          type="secondary"
          size="medium"
          text={t('reviewsSection.showAllReviewsButton')}
          onPress={onSeeAll}
        />
      )}
    </Column>
  );
}

export const ReviewsSpinner = () => (
  <ActivityIndicator color={COLORS.BRAND} accessibilityLabel={screenT('loading')} style={styles.spinner} />
);

const styles = StyleSheet.create({ spinner: { marginBottom: METRICS.SPACING_32 } });
