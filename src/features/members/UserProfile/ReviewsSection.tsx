import { useEffect, type RefObject } from 'react';
import { ActivityIndicator, StyleSheet, View, type ScrollView } from 'react-native';
import { useDispatch } from 'react-redux';
import { CurrentUserSelectors } from '@/core/member/CurrentUserSlice';
import { normalizePerson } from '@/core/member/normalizePerson';
import type { User } from '@/core/member/User';
import { StatusType } from '@/core/StatusType';
import { useEffectEvent } from '@/core/useEffectEvent';
import { useTypedSelector } from '@/core/useTypedSelector';
import { SeeMoreButton } from '@/domain/members/components/SeeMoreButton';
import { ReviewsFailure } from '@/domain/reviews/components/ReviewsFailure';
import { ReviewsView } from '@/domain/reviews/components/ReviewsView';
import { reviewsViewT } from '@/domain/reviews/components/texts';
import { useFreshReviews } from '@/domain/reviews/components/useFreshReviews';
import { ReviewsSelectors, ReviewsSlice } from '@/domain/reviews/store/ReviewsSlice';
import {
  navigateToListReviewScreen,
  navigateToMemberReviewWebview,
  navigateToReplyReviewScreen,
} from '@/navigation/destinations/reviews';
import { COLORS, METRICS } from '@/theme/tokens';
import { trackQvlEvent } from '@/tracking/trackQvlEvent';
import { ScrollTarget } from '@/ui/layout/ScrollTarget';
import { userProfileScreenT as t } from './texts';

const PREVIEW_SIZE = 3;

const Spinner = () => <ActivityIndicator color={COLORS.BRAND} style={styles.block} />;

function Reviews({ user, memberId }: { user: Partial<User>; memberId: string }) {
  const dispatch = useDispatch();
  const recipientKey = { memberToId: memberId };
  const reviews = useTypedSelector((state) => ReviewsSelectors.memberReviews(state, recipientKey));
  const qualities = useTypedSelector((state) => ReviewsSelectors.memberQualities(state, recipientKey));
  const status = useTypedSelector((state) => ReviewsSelectors.requestMemberReviewsStatus(state, recipientKey));
  const isOwn = useTypedSelector(CurrentUserSelectors.userUuid) === memberId;

  const load = () => void dispatch(ReviewsSlice.actions.requestMemberReviews(recipientKey));
  const loadOnce = useEffectEvent(() => status !== StatusType.RESOLVED && load());
  useEffect(() => void loadOnce(), [memberId]);
  useFreshReviews((state) => ReviewsSelectors.memberReviewList(state, recipientKey), load);

  if (!status || (status === StatusType.PENDING && !reviews?.length)) return <Spinner />;
  if (!reviews) {
    return (
      <View style={styles.block}>
        <ReviewsFailure onRetry={load} />
      </View>
    );
  }

  function seeAll() {
    trackQvlEvent('reviews - see all reviews button clicked', { page: 'profile' });
    dispatch(navigateToListReviewScreen({ type: 'member', memberId }));
  }

  const recipient = normalizePerson({ user });
  const invitation = t('reviewsSection.emptyState', { firstName: recipient.firstName });
  return (
    <View style={styles.block}>
      <ReviewsView
        reviews={reviews.slice(0, PREVIEW_SIZE)}
        totalReviews={reviews.length}
        qualities={qualities?.length ? qualities.slice(0, PREVIEW_SIZE) : undefined}
        emptyStateTitle={isOwn ? t('reviewsSection.ownProfileEmptyState.title') : invitation}
        emptyStateBody={isOwn ? t('reviewsSection.ownProfileEmptyState.body') : undefined}
        isReviewCreationEnabled={!isOwn}
        addReviewAction={() => dispatch(navigateToMemberReviewWebview({ memberId }))}
        recipient={recipient}
        onReply={(review) => dispatch(navigateToReplyReviewScreen({ review, ...recipientKey }))}
        onReportSuccessCallback={load}
      />
      {reviews.length > PREVIEW_SIZE && (
        <SeeMoreButton label="readAllReviewsButton" text={reviewsViewT('readAllReviewsButton')} action={seeAll} />
      )}
    </View>
  );
}

interface Props {
  user: Partial<User>;
  scrollViewRef: RefObject<ScrollView | null>;
  shouldScrollToReviews: boolean;
}

/** The first reviews that the member received. */
export function ReviewsSection({ user, scrollViewRef, shouldScrollToReviews }: Props) {
  return (
    <ScrollTarget testID="profile_reviews" scrollViewRef={scrollViewRef} isRequested={shouldScrollToReviews}>
      {user.uuid ? <Reviews user={user} memberId={user.uuid} /> : <Spinner />}
    </ScrollTarget>
  );
}

const styles = StyleSheet.create({
  block: { marginHorizontal: METRICS.SCALED.SPACING_16, marginBottom: METRICS.SCALED.SPACING_40 },
});
