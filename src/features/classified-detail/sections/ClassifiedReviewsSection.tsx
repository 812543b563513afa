import { ActivityIndicator, StyleSheet } from 'react-native';
import { capitalizeSentence } from '@/core/capitalizeSentence';
import { StatusType } from '@/core/StatusType';
import { useTypedSelector } from '@/core/useTypedSelector';
import { ClassifiedConversationSelectors } from '@/domain/classified/store/details/relatedRecordSlices';
import { useClassifiedContext } from '@/domain/classified-sections/components/ClassifiedContext';
import { classifiedDetailT as t } from '@/domain/classified-sections/components/texts';
import { ReviewsFailure } from '@/domain/reviews/components/ReviewsFailure';
import { ReviewsView } from '@/domain/reviews/components/ReviewsView';
import { useAdReviews } from '@/domain/reviews/components/useAdReviews';
import { ownerProfilePerson } from '@/domain/reviews/model/ownerProfilePerson';
import { COLORS, METRICS } from '@/theme/tokens';
import { trackQvlEvent } from '@/tracking/trackQvlEvent';
import { FullWidthButton } from '@/ui/button/FullWidthButton';
import { Section } from '@/ui/screen/Section';
import { reviewsSectionT } from './texts';

/** The first reviews of the ad. Only a member who has a conversation about it may add one. */
export function ClassifiedReviewsSection() {
  const { classified, newClassified: ad } = useClassifiedContext();
  const owner = ownerProfilePerson(ad?.owner);
  const adId = ad?.uuid ?? '';
  const { status, isLoading, isHeld, hasMoreReviews, preview, load, openList } = useAdReviews(adId, owner.id);
  const isReviewCreationEnabled = useTypedSelector(
    (state) => !!ClassifiedConversationSelectors.conversation(state, adId),
  );

  if (isLoading) return <ActivityIndicator color={COLORS.BRAND} style={styles.spinner} />;
  if (!isHeld) return status === StatusType.REJECTED && <ReviewsFailure onRetry={load} />;

  function seeAll() {
    trackQvlEvent('reviews - see all reviews button clicked', { page: 'ad', ad_category: classified?.category });
    openList();
  }

  // The author's card, just above, hides the name: these texts mustn't give it away.
  const firstName = classified?.isAnonymous ? reviewsSectionT('anonymousAuthor') : owner.firstName;
  const emptyState = isReviewCreationEnabled
    ? { emptyStateTitle: t('reviewsSection.emptyState.canAddReview.notVacations', { firstName }) }
    : {
        emptyStateTitle: capitalizeSentence(
          t('reviewsSection.emptyState.cannotAddReview.notVacations.title', { firstName }),
        ),
        emptyStateBody: t('reviewsSection.emptyState.cannotAddReview.notVacations.body'),
      };

  return (
    <Section style={!preview.totalReviews && styles.empty}>
      <ReviewsView
        {...emptyState}
        {...preview}
        recipient={{ ...owner, firstName }}
        isReviewCreationEnabled={isReviewCreationEnabled}
      />
      {hasMoreReviews && (
        <FullWidthButton
          type="secondary"
          size="medium"
          text={t('reviewsSection.showAllReviewsButton')}
          onPress={seeAll}
          style={styles.all}
        />
      )}
    </Section>
  );
}

const styles = StyleSheet.create({
  spinner: { marginTop: METRICS.SCALED.SPACING_40 },
  // Centred lines among left-aligned sections need a ground of their own.
  empty: { padding: METRICS.SPACING_24, borderRadius: METRICS.GRID_12, backgroundColor: COLORS.PAPER_3 },
  all: { marginTop: METRICS.SPACING_24 },
});
