import { useEffect } from 'react';
import { ActivityIndicator, StyleSheet } from 'react-native';
import { useDispatch } from 'react-redux';
import { capitalizeSentence } from '@/core/capitalizeSentence';
import { StatusType } from '@/core/StatusType';
import { useEffectEvent } from '@/core/useEffectEvent';
import { useTypedSelector } from '@/core/useTypedSelector';
import { useClassifiedContext } from '@/domain/classified-sections/components/ClassifiedContext';
import { classifiedDetailT as t } from '@/domain/classified-sections/components/texts';
import { ClassifiedConversationSelectors } from '@/domain/classified/store/details/relatedRecordSlices';
import { ReviewsView } from '@/domain/reviews/components/ReviewsView';
import { ownerProfilePerson } from '@/domain/reviews/model/ownerProfilePerson';
import { ReviewsSelectors, ReviewsSlice } from '@/domain/reviews/store/ReviewsSlice';
import {
  navigateToClassifiedReviewWebview,
  navigateToListReviewScreen,
  navigateToReplyReviewScreen,
} from '@/navigation/destinations/reviews';
import { COLORS, METRICS } from '@/theme/tokens';
import { trackQvlEvent } from '@/tracking/trackQvlEvent';
import { FullWidthButton } from '@/ui/button/FullWidthButton';
import { Section } from '@/ui/screen/Section';
import { reviewsSectionT } from './texts';

const PREVIEW_SIZE = 3;

/** The first reviews of the ad. Only a member who has a conversation about it may add one. */
export function ClassifiedReviewsSection() {
  const dispatch = useDispatch();
  const { classified, newClassified: ad } = useClassifiedContext();
  const owner = ownerProfilePerson(ad?.owner);
  const adOwnerId = owner.id;
  const adId = ad?.uuid ?? '';
  const reviews = useTypedSelector((state) => ReviewsSelectors.adReviews(state, { adId }));
  const status = useTypedSelector((state) => ReviewsSelectors.requestAdReviewsStatus(state, { adId }));
  const qualities = useTypedSelector((state) => ReviewsSelectors.houseQualities(state, { adId }));
  const rating = useTypedSelector((state) => ReviewsSelectors.adRating(state, { adId }));
  const isReviewCreationEnabled = useTypedSelector(
    (state) => !!ClassifiedConversationSelectors.conversation(state, adId),
  );

  const load = () => void dispatch(ReviewsSlice.actions.requestAdReviews({ adOwnerId, adId }));
  const loadOnce = useEffectEvent(() => adId && status !== StatusType.RESOLVED && load());
  useEffect(() => void loadOnce(), [adId, adOwnerId]);

  if (status === StatusType.PENDING) return <ActivityIndicator color={COLORS.BRAND} style={styles.spinner} />;
  if (!reviews) return null;

  function seeAll() {
    trackQvlEvent('reviews - see all reviews button clicked', { page: 'ad', ad_category: classified?.category });
    dispatch(navigateToListReviewScreen({ type: 'ad', adOwnerId, adId }));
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
    <Section style={!reviews.length && styles.empty}>
      <ReviewsView
        {...emptyState}
        reviews={reviews.slice(0, PREVIEW_SIZE)}
        totalReviews={reviews.length}
        qualities={qualities?.length ? qualities.slice(0, PREVIEW_SIZE) : undefined}
        rating={rating}
        hasTitles={false}
        shouldShowAdImage={false}
        recipient={{ ...owner, firstName }}
        isReviewCreationEnabled={isReviewCreationEnabled}
        addReviewAction={() =>
          dispatch(navigateToClassifiedReviewWebview({ classifiedOwnerId: adOwnerId, classifiedId: adId }))
        }
        onReply={(review) => dispatch(navigateToReplyReviewScreen({ review, memberToId: adOwnerId }))}
        onReportSuccessCallback={load}
      />
      {reviews.length > PREVIEW_SIZE && (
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
