import { useEffect, useMemo } from 'react';
import { StyleSheet } from 'react-native';
import { useDispatch } from 'react-redux';
import { CurrentUserSelectors } from '@/core/member/CurrentUserSlice';
import { useTypedSelector } from '@/core/useTypedSelector';
import { ProProfileAnswerModal } from '@/domain/pros/components/reviews/ProProfileAnswerModal';
import { ReviewItem } from '@/domain/pros/components/reviews/ReviewItem';
import { useAnswerSheet } from '@/domain/pros/components/reviews/useAnswerSheet';
import { proTracking } from '@/domain/pros/model/proTracking';
import { profileProSelectors } from '@/domain/pros/store/profile/profileProSelectors';
import { requestReviewPage } from '@/domain/pros/store/profile/requestReviewPage';
import { navigateToFindMemberProProfileScreen } from '@/navigation/destinations/professionals';
import { useNavigationParam } from '@/navigation/useNavigationParam';
import { failureText } from '@/services/answers/failureText';
import { METRICS } from '@/theme/tokens';
import { trackQvlEvent } from '@/tracking/trackQvlEvent';
import { FullWidthButton } from '@/ui/button/FullWidthButton';
import { PagedList } from '@/ui/list/PagedList';
import { ProProfileRatings } from '@/ui/rating/ProProfileRatings';
import { Loaded } from '@/ui/screen/Loaded';
import { LoadFailure } from '@/ui/screen/LoadFailure';
import { Screen } from '@/ui/screen/Screen';
import { useProReviews } from '../useProReviews';
import { t } from './texts';

/** All the published reviews of a professional, who can answer them here. */
export default function ProProfileAllReviewList() {
  const dispatch = useDispatch();
  const proProfileId = useNavigationParam('PRO_PROFILE_ALL_REVIEW_LIST', 'proProfileId') ?? '';
  const { proProfile, profileStatus, owner, reviews, status = 'IDLE', load } = useProReviews(proProfileId);
  const nextStatus = useTypedSelector((state) => profileProSelectors.reviewsNextPageStatusType(state, proProfileId));
  const page = useTypedSelector((state) => profileProSelectors.reviewsCurrentPage(state, proProfileId)) ?? 0;
  const nextPage = useTypedSelector((state) => profileProSelectors.reviewsNextPage(state, proProfileId)) ?? 0;
  const error = useTypedSelector((state) => profileProSelectors.reviewsError(state, proProfileId));
  const memberUuid = useTypedSelector(CurrentUserSelectors.userUuid);
  // By the profile, not by its owner's record: that one may come later, or never.
  const isOwner = !!memberUuid && proProfile?.memberId === memberUuid;
  const { answerAction, answerSheet } = useAnswerSheet(proProfileId);

  useEffect(() => {
    if (!proProfile) return;
    const { id_pro, activity_category, ...trade } = proTracking(proProfile);
    if (isOwner) trackQvlEvent('pro - review hub viewed', { id_pro, activity_category, button_page_origin: 'see all' });
    else trackQvlEvent('pro - public reviews page viewed', { is_owner: false, id_pro, activity_category, ...trade });
  }, [proProfile, isOwner]);

  const hasNext = page < nextPage;
  // Reviews that are held stay, whatever becomes of a later reading.
  const failure = error && !reviews?.length ? failureText(error, 'detail') : undefined;
  const list = useMemo(
    () => ({ items: reviews, status, nextStatus, hasNext, error: failure }),
    [reviews, status, nextStatus, hasNext, failure],
  );

  const { averageRating, total } = proProfile?.reviewStats ?? {};
  const ratings = (
    <ProProfileRatings value={averageRating} nbRatings={total} isOwnedByCurrentUser={isOwner} style={styles.ratings} />
  );
  const askButton = (
    <FullWidthButton
      text={t('askReview')}
      label="PROPROFILESCREEN_UPDATE_PROFILE"
      onPress={() => dispatch(navigateToFindMemberProProfileScreen(proProfileId))}
    />
  );

  return (
    <Screen
      title={t('reviewTitle')}
      scrolls={false}
      footer={isOwner ? askButton : undefined}
      over={<ProProfileAnswerModal {...answerSheet} />}
    >
      <Loaded value={proProfile} status={profileStatus} missing={<LoadFailure onRetry={load} />}>
        {() =>
          total ? (
            <PagedList
              list={list}
              load={(which) => dispatch(requestReviewPage(proProfileId, which === 'next' ? page + 1 : 1))}
              keyOf={({ id }) => id}
              header={ratings}
              row={(review) => (
                <ReviewItem
                  review={review}
                  shouldDisplayFullReview
                  canAnswer={isOwner}
                  answerAction={answerAction}
                  proUserName={owner?.fullName}
                  style={styles.row}
                />
              )}
            />
          ) : (
            ratings
          )
        }
      </Loaded>
    </Screen>
  );
}

const styles = StyleSheet.create({
  ratings: { padding: METRICS.SPACING_24 },
  row: { paddingHorizontal: METRICS.SPACING_24, paddingBottom: METRICS.SPACING_28 },
});
