import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { CurrentUserSelectors } from '@/core/member/CurrentUserSlice';
import { useTypedSelector } from '@/core/useTypedSelector';
import { useMemberList } from '@/domain/members/components/useMemberList';
import { UsersList } from '@/domain/members/components/UsersList';
import { ProProfileAnswerModal } from '@/domain/pros/components/reviews/ProProfileAnswerModal';
import { ReviewList } from '@/domain/pros/components/reviews/ReviewList';
import { useAnswerSheet } from '@/domain/pros/components/reviews/useAnswerSheet';
import { profileProSelectors } from '@/domain/pros/store/profile/profileProSelectors';
import {
  navigateToFindMemberProProfileScreen,
  navigateToProProfileAllRelativesList,
  navigateToProProfileAllReviewList,
} from '@/navigation/destinations/professionals';
import { useNavigationParam } from '@/navigation/useNavigationParam';
import { failureText } from '@/services/answers/failureText';
import { Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import { FullWidthButton } from '@/ui/button/FullWidthButton';
import { useTrackShown } from '@/ui/hooks/useTrackShown';
import { SearchBar } from '@/ui/input/SearchBar';
import { Column } from '@/ui/layout/Column';
import { ListLoader } from '@/ui/list/ListLoader';
import { ProProfileRatings } from '@/ui/rating/ProProfileRatings';
import { LoadFailure } from '@/ui/screen/LoadFailure';
import { Screen } from '@/ui/screen/Screen';
import { ProProfileAskingModal } from '../reviewRequests/ProProfileAskingModal';
import { SponsorRow } from '../reviewRequests/SponsorRow';
import { useReviewRequests } from '../reviewRequests/useReviewRequests';
import { useProReviews } from '../useProReviews';
import { ProProfileSharing } from './ProProfileSharing';
import { t } from './texts';

const REVIEWS_SHOWN = 3;
const SPONSORS_SHOWN = 5;

const Title = ({ children }: { children: string }) => (
  <Text role="heading" size="h4" fontWeight={600} style={styles.title}>
    {children}
  </Text>
);

/** A professional's own page for their reviews: those received, and three ways to ask for more. */
export default function ProProfileManageReviewsScreen() {
  const dispatch = useDispatch();
  const proProfileId = useNavigationParam('PRO_PROFILE_MANAGE_REVIEW', 'proProfileId') ?? '';
  const vanity = useTypedSelector(CurrentUserSelectors.userVanity) ?? '';
  // One more than is shown tells whether there are others.
  const { items: sponsors = [] } = useMemberList('sponsors', vanity, SPONSORS_SHOWN + 1).list;
  const { rowPropsOf, askingSheet } = useReviewRequests(proProfileId);
  const { answerAction, answerSheet } = useAnswerSheet(proProfileId);
  const { proProfile, profileStatus, reviews, status, load } = useProReviews(proProfileId);
  const error = useTypedSelector((state) => profileProSelectors.reviewsError(state, proProfileId));

  useTrackShown('pro - review hub viewed', {
    button_page_origin: 'see all',
    id_pro: proProfileId,
    activity_category: proProfile?.activityCategory,
  });

  const searchMembers = () => dispatch(navigateToFindMemberProProfileScreen(proProfileId));
  const seeAllSponsors = () => dispatch(navigateToProProfileAllRelativesList(proProfileId));

  function receivedReviews() {
    const isLoading = (!reviews?.length && status === 'PENDING') || (!proProfile && profileStatus === 'PENDING');
    if (isLoading) return <ListLoader />;
    if (!proProfile || (!reviews?.length && status === 'REJECTED')) {
      return <LoadFailure text={failureText(error, 'detail')} onRetry={load} />;
    }
    if (!reviews?.length) return null;
    const { averageRating, total } = proProfile.reviewStats ?? {};
    return (
      <Column gap={METRICS.SPACING_24}>
        <ProProfileRatings value={averageRating} nbRatings={total} isOwnedByCurrentUser />
        <ReviewList
          reviews={reviews}
          postLimit={REVIEWS_SHOWN}
          isMyProfile
          answerAction={answerAction}
          seeMoreAction={() => dispatch(navigateToProProfileAllReviewList(proProfileId))}
          actionParameters={{ label: t('seeMoreRatings') }}
        />
      </Column>
    );
  }

  return (
    <Screen
      title={t('reviewManagement')}
      displayTagTheme="QVL_PRO"
      footer={<FullWidthButton text={t('ask')} label="PROPROFILESCREEN_UPDATE_PROFILE" onPress={searchMembers} />}
      over={
        <>
          <ProProfileAnswerModal {...answerSheet} />
          <ProProfileAskingModal {...askingSheet} />
        </>
      }
    >
      <Column gap={METRICS.SPACING_48}>
        {receivedReviews()}
        <Column gap={METRICS.SPACING_16}>
          <Title>{t('directory')}</Title>
          <Text style={styles.text}>{t('directoryText')}</Text>
          <SearchBar placeholder={t('lookFor')} onPress={searchMembers} />
        </Column>
        {sponsors.length > 0 && (
          <View>
            <Title>{t('yourRelatives')}</Title>
            <UsersList
              users={sponsors}
              userCardViewComponent={(user) => <SponsorRow {...rowPropsOf(user)} />}
              nbItemToFirstShow={SPONSORS_SHOWN}
              shouldDisplaySeparator={false}
              bottomActionFunction={sponsors.length > SPONSORS_SHOWN ? seeAllSponsors : undefined}
              bottomActionLabel="PROPROFILE_MANAGE_REVIEW_MORE_RELATIVES"
              bottomActionText={t('seeMoreRelatives')}
            />
          </View>
        )}
        <ProProfileSharing proProfileId={proProfileId} proProfile={proProfile} />
      </Column>
    </Screen>
  );
}

const styles = StyleSheet.create({ title: { color: COLORS.BLACK }, text: { lineHeight: 24, color: COLORS.BLACK } });
