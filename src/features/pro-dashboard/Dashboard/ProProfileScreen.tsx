import { StyleSheet, View } from 'react-native';
import Animated, { FadeIn } from 'react-native-reanimated';
import { useDispatch } from 'react-redux';
import { isProProfileLight, type ProProfile } from '@/domain/members/model/pro/ProProfile';
import { AdsList } from '@/domain/pro-ads/components/lists/AdsList';
import { StatsSection } from '@/domain/pro-ads/components/stats/StatsSection';
import { useHasBoosters } from '@/domain/pro-ads/hooks/useHasBoosters';
import { BottomActionView } from '@/domain/pros/components/profile/BottomActionView';
import { DashboardDescriptions } from '@/domain/pros/components/profile/DashboardDescriptions';
import { ProProfileMapModal } from '@/domain/pros/components/profile/locationMaps';
import { ProShareSheet } from '@/domain/pros/components/profile/ProShareSheet';
import { proTracking } from '@/domain/pros/model/proTracking';
import { proT as t } from '@/domain/pros/texts';
import { navigateToClassifiedSelectTypeScreenAction } from '@/navigation/destinations/classifiedManagement';
import { useNavigation } from '@/navigation/useNavigation';
import { IconShare } from '@/theme/icons/icons';
import { COLORS, METRICS } from '@/theme/tokens';
import { TOUCH } from '@/tracking/TOUCH';
import { trackQvlEvent } from '@/tracking/trackQvlEvent';
import { InfoCard } from '@/ui/card/InfoCard';
import { useTrackShown } from '@/ui/hooks/useTrackShown';
import { LoadFailure } from '@/ui/screen/LoadFailure';
import { Screen } from '@/ui/screen/Screen';
import { useSheets } from '@/ui/sheet/useSheets';
import { TrackedPressable } from '@/ui/touch/TrackedPressable';
import { AdPrompts } from '../prompts/AdPrompts';
import { useOnboardingSheet } from '../prompts/useOnboardingSheet';
import { ProProfileOnboardingModal, ProProfileSuccessCreationModal } from '../prompts/welcomeSheets';
import { CompletionSection, EmptyCompletionSection } from './completion/CompletionSection';
import { NewDashboardCard } from './NewDashboardCard';
import { ReactivationSheet } from './ReactivationSheet';
import { RemainingOptions } from './RemainingOptions';
import { SubscriptionSection } from './SubscriptionSection';
import { figureRequests, useDashboardRequests } from './useDashboardRequests';

type Sheet = 'created' | 'map' | 'share';

const FADE_IN_LAST = FadeIn.delay(200);

const hasDescriptions = ({ activityDescription, companyName, companyDescription, website }: ProProfile) =>
  !!(activityDescription || companyName || companyDescription || website);

export default function ProProfileScreen() {
  const dispatch = useDispatch();
  const { state, setParams } = useNavigation<'PRO_PROFILE'>();
  const { proProfileId = '', isCreationSuccessModalFocused, isBuyBoostOpen } = state.params ?? {};
  const { proProfile, owner, hasFailed, retry, hasNoAd } = useDashboardRequests(proProfileId);
  const hasBoosters = useHasBoosters();
  const onboarding = useOnboardingSheet(proProfileId);
  const sheets = useSheets<Sheet>(...(isCreationSuccessModalFocused ? (['created'] as const) : []));
  const sheetProps = (name: Sheet) => ({
    isVisible: sheets.bind(name).isVisible,
    setModalVisible: (isVisible: boolean) => (isVisible ? sheets.open(name) : sheets.close(name)),
  });

  const tracking = { ...proTracking(proProfile), id_pro: proProfileId || undefined, is_owner: true };
  useTrackShown('pro - profile page dashboard viewed', tracking);

  function body() {
    if (!proProfileId) return null;
    if (!proProfile || !owner) return hasFailed ? <LoadFailure onRetry={retry} /> : <EmptyCompletionSection />;
    const { activeSubscriptionId } = proProfile;

    return (
      <>
        <NewDashboardCard />
        <AdPrompts proProfile={proProfile} hasNoAd={hasNoAd} />
        <CompletionSection proProfile={proProfile} />
        <StatsSection
          proProfileId={proProfileId}
          isBuyBoostOpen={isBuyBoostOpen}
          onOpenBuyBoost={() => setParams({ isBuyBoostOpen: true })}
          onCloseBuyBoost={() => setParams({ isBuyBoostOpen: false })}
        />
        {(!!activeSubscriptionId || hasBoosters) && <RemainingOptions {...{ proProfileId, activeSubscriptionId }} />}
        <Animated.View entering={FADE_IN_LAST} style={styles.details}>
          <SubscriptionSection proProfile={proProfile} />
          {hasDescriptions(proProfile) && (
            <DashboardDescriptions proProfileId={proProfileId} setMapModalVisible={sheetProps('map').setModalVisible} />
          )}
          <AdsList
            isMyProfile
            isClassifiedsAlreadyLoaded
            proProfileId={proProfileId}
            ownerId={owner.uuid ?? ''}
            onCreateAdPressed={() => trackQvlEvent('pro - CTA create ad clicked', tracking)}
            onAdChanged={() => dispatch(figureRequests(proProfileId).dashboard)}
          />
        </Animated.View>
      </>
    );
  }

  return (
    <Screen
      title={t('proDashboard')}
      right={
        <TrackedPressable
          aria-label={t('share')}
          label={TOUCH.SHARE}
          hitSlop={METRICS.SPACING_8}
          onPress={() => sheets.open('share')}
          style={styles.share}
        >
          <IconShare size={20} color={COLORS.BLACK} />
        </TrackedPressable>
      }
      footer={!owner && <BottomActionView isMyProfile isProProfilePending={!proProfile} proProfileId={proProfileId} />}
      over={
        <>
          {/* A new profile is congratulated first. */}
          <ProProfileOnboardingModal
            {...onboarding}
            isVisible={onboarding.isVisible && !sheetProps('created').isVisible}
          />
          <ReactivationSheet proProfile={proProfile} />
          <ProProfileSuccessCreationModal
            {...sheetProps('created')}
            navigateToAdCreationAction={() => dispatch(navigateToClassifiedSelectTypeScreenAction())}
          />
          {proProfile?.location && <ProProfileMapModal {...sheetProps('map')} location={proProfile.location} />}
          <ProShareSheet {...sheetProps('share')} {...{ proProfileId, proProfile, owner }} />
        </>
      }
    >
      <View style={styles.sections}>
        {isProProfileLight(proProfile) && <InfoCard text={t('proProfileLightTip')} />}
        {body()}
      </View>
    </Screen>
  );
}

const styles = StyleSheet.create({
  sections: { flexGrow: 1, gap: METRICS.SPACING_24 },
  details: { gap: METRICS.SPACING_32 },
  share: { padding: METRICS.SPACING_12, marginRight: -METRICS.SPACING_12 },
});
