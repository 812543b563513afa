import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedScrollHandler, useSharedValue } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useDispatch } from 'react-redux';
import { CurrentUserSelectors, CurrentUserSlice } from '@/core/member/CurrentUserSlice';
import { NB_MINIMUM_SPONSORS } from '@/core/member/NB_MINIMUM_SPONSORS';
import { useTypedSelector } from '@/core/useTypedSelector';
import { PotentialSponsorsSelectors } from '@/domain/network/store/PotentialSponsorsSlice';
import { ReferralRequestStatsSlice } from '@/domain/network/store/ReferralRequestStatsSlice';
import { SentMotivatedRequestsSlice } from '@/domain/network/store/SentMotivatedRequestsSlice';
import { buildEmailLink } from '@/links/addresses/contactLinks';
import { QVL_EMAILS } from '@/links/addresses/QVL_EMAILS';
import { openOrTell } from '@/links/outside/openOrTell';
import { HighFiveDrawing } from '@/theme/illustrations/illustrations';
import { Text } from '@/theme/Text';
import { COLORS, FONTS, METRICS } from '@/theme/tokens';
import { DEFAULT_HEADER_HEIGHT } from '@/ui/header/Header';
import { HeaderAnimated } from '@/ui/header/HeaderAnimated';
import { useDidFocus } from '@/ui/hooks/useDidFocus';
import { useTrackShown } from '@/ui/hooks/useTrackShown';
import { PAGE_COLUMN } from '@/ui/layout/PAGE_COLUMN';
import { ScreenFrame } from '@/ui/screen/ScreenFrame';
import { hasUsedARequest } from '../onboarding/continueRules';
import { ContinueSection } from '../onboarding/ContinueSection';
import { ImportSection, SearchSection, SuggestionsSection } from './findSponsorSections';
import { SponsorshipExplanations } from './SponsorshipExplanations';
import { TextLink } from './TextLink';
import { t } from './texts';
import { useContactImport } from './useContactImport';

/** A newcomer's home from their sign-up until they have asked someone to sponsor them. */
export default function ImportContactsScreen() {
  const dispatch = useDispatch();
  const member = useTypedSelector(CurrentUserSelectors.currentUser);
  const isLeaving = useTypedSelector(CurrentUserSelectors.isFetching);
  const { top } = useSafeAreaInsets();
  const scrollOffset = useSharedValue(0);
  const onScroll = useAnimatedScrollHandler(({ contentOffset }) => scrollOffset.set(contentOffset.y));

  const onboardingProgress = {
    nb_potential_referrers: useTypedSelector(PotentialSponsorsSelectors.validPotentialSponsor).length,
    is_continue_active: useTypedSelector(hasUsedARequest),
    nb_missing_referrers: Math.max(NB_MINIMUM_SPONSORS - (member?.nbSponsors ?? 0), 0),
  };
  useTrackShown('page viewed - onboarding', { page: 'contact', ...onboardingProgress }, 'focus');
  const { importContacts, showSuggestions } = useContactImport();
  useDidFocus(() => {
    dispatch(ReferralRequestStatsSlice.actions.requestReferralRequestStats());
    dispatch(SentMotivatedRequestsSlice.actions.requestSentMotivatedRequests());
  });

  const logOut = () => isLeaving || dispatch(CurrentUserSlice.actions.logoutRequest());

  return (
    <ScreenFrame statusBar={null} footer={<ContinueSection />}>
      <View style={styles.overscroll} />
      <HeaderAnimated
        animatedValue={scrollOffset}
        scrollHeight={top + DEFAULT_HEADER_HEIGHT}
        smoothness={0.8}
        height={0}
        hasLightBackground
        showBackButton={false}
      />
      <Animated.ScrollView onScroll={onScroll} scrollEventThrottle={1} contentContainerStyle={styles.page}>
        <View style={[styles.top, { paddingTop: top }]}>
          <View style={styles.bar}>
            <TextLink text={t('logoutButton')} onPress={logOut} />
          </View>
          <View style={styles.greeting}>
            <Text size="h6" fontWeight={600} style={styles.welcome}>
              {t('welcome', { name: member?.firstName ?? '' })}
            </Text>
            <Text role="heading" size={32} fontFamily={FONTS.QUINCY_CF} fontWeight={700} style={styles.title}>
              {t('title')}
            </Text>
            <HighFiveDrawing size={120} />
          </View>
        </View>
        <View style={styles.body}>
          <View style={styles.sections}>
            {showSuggestions ? <SuggestionsSection /> : <ImportSection onImport={importContacts} />}
            <SearchSection />
            <SponsorshipExplanations />
            <TextLink text={t('needHelp')} onPress={() => openOrTell(buildEmailLink(QVL_EMAILS.SUPPORT))} />
          </View>
        </View>
      </Animated.ScrollView>
    </ScreenFrame>
  );
}

const styles = StyleSheet.create({
  // Pulled past either end, the page shows the colour of that end.
  overscroll: { position: 'absolute', width: '100%', height: '50%', backgroundColor: COLORS.PAPER_3 },
  page: { flexGrow: 1 },
  top: { backgroundColor: COLORS.PAPER_3 },
  bar: {
    flexDirection: 'row',
    justifyContent: 'flex-end',
    height: DEFAULT_HEADER_HEIGHT,
    paddingHorizontal: METRICS.SPACING_24,
  },
  greeting: {
    ...PAGE_COLUMN,
    alignItems: 'center',
    gap: METRICS.SPACING_8,
    paddingHorizontal: METRICS.SPACING_24,
    paddingBottom: METRICS.SPACING_16,
  },
  welcome: { textAlign: 'center', color: COLORS.PAPER_1 },
  title: { lineHeight: 38, textAlign: 'center', color: COLORS.BLACK },
  body: { flexGrow: 1, backgroundColor: COLORS.WHITE },
  sections: { ...PAGE_COLUMN, gap: METRICS.SPACING_32, padding: METRICS.SPACING_24 },
});
