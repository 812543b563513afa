import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { useEffectEvent } from '@/core/useEffectEvent';
import { memberName } from '@/domain/members/model/memberName';
import { isProProfileLight } from '@/domain/members/model/pro/ProProfile';
import { AdsList } from '@/domain/pro-ads/components/lists/AdsList';
import { BottomActionView } from '@/domain/pros/components/profile/BottomActionView';
import { ProProfileAnswerModal } from '@/domain/pros/components/reviews/ProProfileAnswerModal';
import { ReviewsList } from '@/domain/pros/components/reviews/ReviewsList';
import { useAnswerSheet } from '@/domain/pros/components/reviews/useAnswerSheet';
import { proTracking } from '@/domain/pros/model/proTracking';
import {
  navigateToFindMemberProProfileScreen,
  navigateToProProfileAddReviewScreen,
} from '@/navigation/destinations/professionals';
import { useNavigation } from '@/navigation/useNavigation';
import { METRICS } from '@/theme/tokens';
import { trackQvlEvent } from '@/tracking/trackQvlEvent';
import { FullWidthButton } from '@/ui/button/FullWidthButton';
import { ListLoader } from '@/ui/list/ListLoader';
import { LoadFailure } from '@/ui/screen/LoadFailure';
import { Screen } from '@/ui/screen/Screen';
import { ScreenScrollView } from '@/ui/screen/ScreenScrollView';
import { BarActions } from './BarActions';
import { ProProfileHeader, Credentials } from './ProProfileHeader';
import { PublicDescriptions } from './PublicDescriptions';
import { PublicMap } from './PublicMap';
import { t } from './texts';
import { usePublicProfile } from './usePublicProfile';

/** There is one such screen: another professional arrives as new parameters, and gets a fresh page. */
export default function ProProfilePublicScreen() {
  const { proProfileId = '', trackingOrigin = 'other' } = useNavigation<'PRO_PROFILE_PUBLIC'>().state.params ?? {};
  return <PublicPage key={proProfileId} proProfileId={proProfileId} trackingOrigin={trackingOrigin} />;
}

function PublicPage({ proProfileId, trackingOrigin }: { proProfileId: string; trackingOrigin: string }) {
  const dispatch = useDispatch();
  const { proProfile, owner, isMyProfile, hasReviewed, failure } = usePublicProfile(proProfileId);
  const { answerAction, answerSheet } = useAnswerSheet(proProfileId);

  const category = proProfile?.activityCategory;
  const trackView = useEffectEvent(() =>
    trackQvlEvent('pro - profile page viewed', { button_page_origin: trackingOrigin, ...proTracking(proProfile) }),
  );
  useEffect(() => {
    if (category) trackView();
  }, [category]);

  if (failure) {
    return (
      <Screen header="bar" scrolls={false}>
        <LoadFailure {...failure} />
      </Screen>
    );
  }

  const reviewButton = isMyProfile
    ? { text: t('titleAsking'), onPress: () => dispatch(navigateToFindMemberProProfileScreen(proProfileId)) }
    : {
        text: t(hasReviewed ? 'updateReviewProfile' : 'reviewProfile'),
        onPress: () => dispatch(navigateToProProfileAddReviewScreen(proProfileId)),
      };

  return (
    <Screen
      scrolls={false}
      right={<BarActions {...{ proProfileId, proProfile, owner }} hasHeart={!isMyProfile} />}
      footer={<BottomActionView {...{ proProfileId, isMyProfile }} profile={owner} isProProfilePending={!proProfile} />}
      over={<ProProfileAnswerModal {...answerSheet} />}
    >
      {proProfile && owner ? (
        <ScreenScrollView testID="pro-public-page" contentContainerStyle={styles.page}>
          <View style={styles.block}>
            <ProProfileHeader picture={owner.picture} userName={memberName(owner)} proProfile={proProfile} />
            <Credentials proProfile={proProfile} nbSponsors={owner.nbSponsors} />
          </View>
          <PublicDescriptions proProfile={proProfile} userName={owner.firstName ?? ''} />
          {!isProProfileLight(proProfile) && (
            <View style={styles.block}>
              <ReviewsList {...{ proProfileId, isMyProfile, answerAction }} />
              <FullWidthButton type="secondary" {...reviewButton} />
            </View>
          )}
          {proProfile.location && <PublicMap location={proProfile.location} />}
          <AdsList proProfileId={proProfileId} ownerId={owner.uuid ?? ''} isMyProfile={isMyProfile} />
        </ScreenScrollView>
      ) : (
        <ListLoader />
      )}
    </Screen>
  );
}

const styles = StyleSheet.create({
  page: { gap: METRICS.SPACING_40, paddingTop: 0 },
  block: { gap: METRICS.SPACING_24 },
});
