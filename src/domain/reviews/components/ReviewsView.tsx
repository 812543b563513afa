import { StyleSheet, View } from 'react-native';
import { useLanguage } from '@/i18n/useLanguage';
import { IconRatingStar } from '@/theme/icons/IconRatingStar';
import { IconEditOutline } from '@/theme/icons/icons';
import { SlingshotMibble } from '@/theme/illustrations/illustrations';
import { Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import { Button } from '@/ui/button/Button';
import { Column } from '@/ui/layout/Column';
import { Row } from '@/ui/layout/Row';
import type { Review } from '../model/Review';
import { roundToDecimalLocalized } from '../model/reviewFigures';
import { GenuineReviewsInfo } from './GenuineReviewsInfo';
import { ReviewCard, type ReviewCardProps } from './ReviewCard';
import { ReviewQualities } from './ReviewQualities';
import { reviewsViewT as t } from './texts';

type CardPropName = 'recipient' | 'shouldShowAdImage' | 'onReportSuccessCallback' | 'classifiedId';

interface Props extends Pick<ReviewCardProps, CardPropName> {
  /** Those to show, often only the first of `totalReviews`. */
  reviews: readonly Review[];
  totalReviews: number;
  qualities?: readonly string[];
  /** The mean. */
  rating?: number;
  isReviewCreationEnabled: boolean;
  addReviewAction?(): void;
  emptyStateTitle: string;
  emptyStateBody?: string;
  hasTitles?: boolean;
  onReply?(review: Review): void;
}

/** The reviews of a member or of an ad. The section that places it loads them, and leads to the rest. */
export function ReviewsView({
  reviews,
  totalReviews,
  qualities,
  rating,
  isReviewCreationEnabled,
  addReviewAction,
  emptyStateTitle,
  emptyStateBody,
  hasTitles,
  onReply,
  ...forCards
}: Props) {
  const language = useLanguage();
  const addButton = isReviewCreationEnabled && (
    <Button
      type="secondary"
      size={reviews.length ? 'small' : undefined}
      text={t('addReviewButton')}
      icon={<IconEditOutline size={16} color={COLORS.BLACK} />}
      onPress={() => addReviewAction?.()}
    />
  );

  if (!reviews.length) {
    return (
      <Column align="center" gap={METRICS.SPACING_16}>
        <SlingshotMibble width={40} height={40} />
        <Text role="heading" size="h6" fontWeight={600} style={[styles.title, styles.centered]}>
          {emptyStateTitle}
        </Text>
        {!!emptyStateBody && <Text style={[styles.body, styles.centered]}>{emptyStateBody}</Text>}
        {addButton}
      </Column>
    );
  }

  const averageText = typeof rating === 'number' ? `${roundToDecimalLocalized(rating, 1, language)} · ` : '';
  return (
    <Column gap={METRICS.SPACING_24}>
      <Column gap={METRICS.SPACING_12}>
        <View style={styles.header}>
          <Row align="center" gap={METRICS.SPACING_8}>
            {!!averageText && <IconRatingStar size={16} color={COLORS.BRAND} />}
            <Text role="heading" size="h6" fontWeight={600} style={styles.title}>
              {averageText + t('title', { count: totalReviews })}
            </Text>
            <GenuineReviewsInfo />
          </Row>
          {addButton}
        </View>
        {qualities && <ReviewQualities qualities={qualities} />}
      </Column>
      {reviews.map((review) => (
        <ReviewCard
          key={review.id}
          {...forCards}
          review={review}
          hasTitle={hasTitles}
          onReply={() => onReply?.(review)}
        />
      ))}
    </Column>
  );
}

const styles = StyleSheet.create({
  // On a narrow phone the button goes under the count.
  header: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: METRICS.SPACING_8,
  },
  title: { lineHeight: 24, color: COLORS.BLACK },
  body: { lineHeight: 24, color: COLORS.NEUTRAL_400 },
  centered: { textAlign: 'center' },
});
