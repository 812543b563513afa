/*
 * Shows a professional's rating summary and, below it, at most one of three things: a loader, a
 * failure notice with a retry, or the first three reviews. All of it is read from the store under
 * `proProfileId`. The first page is not requested here; only the retry button dispatches
 * `requestReviewPage`, and its result comes back through the same selectors. Answering and seeing
 * all the reviews are passed on, to the caller's `answerAction` and to a navigation action.
 */
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { useTypedSelector } from '@/core/useTypedSelector';
import { navigateToProProfileAllReviewList } from '@/navigation/destinations/professionals';
import { failureText } from '@/services/answers/failureText';
import { METRICS } from '@/theme/tokens';
import { ErrorMessageWithRetryButton } from '@/ui/list/ErrorMessageWithRetryButton';
import { ListLoader } from '@/ui/list/ListLoader';
import { ProProfileRatings } from '@/ui/rating/ProProfileRatings';
import { profileProSelectors } from '../../store/profile/profileProSelectors';
import { requestReviewPage } from '../../store/profile/requestReviewPage';
import { proT as t } from '../../texts';
import { ProSectionTitle } from '../ProSectionTitle';
import type { ReviewToAnswer } from './ReviewItem';
import { ReviewList } from './ReviewList';

interface Props {
  proProfileId: string;
  isMyProfile: boolean;
  /**
   * Handed on untouched to `ReviewList`; the one made by `useAnswerSheet` stores the chosen review
   * and opens the sheet on it.
   */
  answerAction(review: ReviewToAnswer): void;
}

/** The reviews on a professional's public page, which loads them. */
export function ReviewsList({ proProfileId, isMyProfile, answerAction }: Props) {
  const dispatch = useDispatch();
  const { proProfile, profile } = useTypedSelector((state) =>
    profileProSelectors.completeProProfileByProfileId(state, proProfileId),
  );
  const reviews = useTypedSelector((state) => profileProSelectors.reviews(state, proProfileId));
  const status = useTypedSelector((state) => profileProSelectors.reviewsStatusType(state, proProfileId));
  const error = useTypedSelector((state) => profileProSelectors.reviewsError(state, proProfileId));
  const stats = proProfile?.reviewStats;
  // A total of 4 with no list in the store counts as awaited, so the status picks the loader or
  // the retry. With a total of 0 or no stats neither appears. A list already held, even an empty
  // one, keeps a later failure off the screen.
  const isAwaited = !reviews && !!stats?.total;

  return (
    <View style={styles.section}>
      <ProSectionTitle>{t('reviewsTitle')}</ProSectionTitle>
      <ProProfileRatings value={stats?.averageRating} nbRatings={stats?.total} isOwnedByCurrentUser={isMyProfile} />
      {isAwaited && status === 'PENDING' && <ListLoader />}
      {isAwaited && status === 'REJECTED' && (
        <ErrorMessageWithRetryButton onRetryPress={() => dispatch(requestReviewPage(proProfileId))}>
          {failureText(error, 'detail')}
        </ErrorMessageWithRetryButton>
      )}
      {!!reviews?.length && (
        <ReviewList
          reviews={reviews}
          isMyProfile={isMyProfile}
          answerAction={answerAction}
          postLimit={3}
          proUserName={profile?.fullName}
          seeMoreAction={() => dispatch(navigateToProProfileAllReviewList(proProfileId))}
          actionParameters={{ label: t('seeAll'), style: styles.link }}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ section: { gap: METRICS.SPACING_24 }, link: { textAlign: 'right' } });
