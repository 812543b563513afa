import type { Action } from '@reduxjs/toolkit';
import { memo, useEffect, useRef } from 'react';
import { StyleSheet, View, type LayoutChangeEvent, type ScrollView } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, type SharedValue } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useDispatch } from 'react-redux';
import { CurrentUserSelectors } from '@/core/member/CurrentUserSlice';
import { useTypedSelector } from '@/core/useTypedSelector';
import { NewFeaturesEnum } from '@/flags/NewFeaturesEnum';
import { useLanguage } from '@/i18n/useLanguage';
import { navigateToHomeClassifiedsList, navigateToHomeProList } from '@/navigation/destinations/classifieds';
import { navigateToProProfileSearch, navigateToSearchClassifiedsAction } from '@/navigation/destinations/search';
import { haptics } from '@/platform/input/haptics';
import { IconLogo, IconWavingHand } from '@/theme/icons/icons';
import { MAX_TIGHT_FONT_SCALE, Text } from '@/theme/Text';
import { COLORS, FONTS, METRICS } from '@/theme/tokens';
import { useAndroidBackButton } from '@/ui/hooks/useAndroidBackButton';
import { SearchBar } from '@/ui/input/SearchBar';
import { useHomeSwitch } from '../HomeSwitchHost';
import { HOME_COLUMN } from '../tabs/homeLayout';
import { homeScreenT as t } from '../texts';
import { useBabysitting } from '../useBabysitting';
import { AnimatedHeader } from './AnimatedHeader';
import { AnimatedTabSwitch, type TabButton } from './AnimatedTabSwitch';

const PROS_TAB_INDEX = 1;

function scrollAllToTop(views: Iterable<ScrollView>) {
  for (const view of views) {
    try {
      // The first move makes a list that is already at its top report it.
      view.scrollTo({ x: 1, y: 0, animated: false });
      view.scrollTo({ x: 0, y: 0, animated: false });
    } catch {
      // A list that is on its way out must not hold back the others.
    }
  }
}

const saveHeightIn =
  (value: SharedValue<number>) =>
  ({ nativeEvent: { layout } }: LayoutChangeEvent) =>
    layout.height && value.set(layout.height);

/** The home's header, which is also its tab bar. A scroll leaves only its search bar. */
export const AnimatedHomeSwitch = memo(function AnimatedHomeSwitch({ tabIndex }: { tabIndex: number }) {
  const dispatch = useDispatch();
  const { scrollViewRefs, headerScrollAnimatedValue, headerHeightAnimatedValue } = useHomeSwitch()!;
  const firstName = useTypedSelector((state) => CurrentUserSelectors.currentUser(state)?.firstName);
  const babysitting = useBabysitting(NewFeaturesEnum.BABYSITTING__HOME_TOP_BAR_ACCESS);
  useLanguage();

  const { top } = useSafeAreaInsets();
  const height = useRef(0);
  useEffect(() => {
    if (height.current) headerHeightAnimatedValue.set(height.current + top);
  }, [headerHeightAnimatedValue, top]);

  function measureHeader({ nativeEvent: { layout } }: LayoutChangeEvent) {
    height.current = layout.height;
    headerHeightAnimatedValue.set(layout.height + top);
  }

  const contentHeight = useSharedValue(0);
  const minimumHeight = useSharedValue(0);
  const fadingStyle = useAnimatedStyle(() => ({
    opacity: contentHeight.get() ? 1 - headerScrollAnimatedValue.get() / contentHeight.get() : 1,
  }));

  useAndroidBackButton(() => {
    scrollAllToTop(scrollViewRefs.values());
    return false;
  });

  function showTab(destination: Action) {
    haptics.trigger('impactLight');
    dispatch(destination);
    scrollAllToTop(scrollViewRefs.values());
    // A tab that opens for the first time has no list yet to bring the header back.
    headerScrollAnimatedValue.set(0);
  }

  function openBabysitting() {
    haptics.trigger('impactLight');
    babysitting.open();
  }

  const buttons: TabButton[] = [
    { text: t('adButton'), action: () => showTab(navigateToHomeClassifiedsList()) },
    { text: t('proProfileButton'), action: () => showTab(navigateToHomeProList()) },
    ...(babysitting.isOffered ? [{ text: t('babysittingButton'), action: openBabysitting }] : []),
  ];
  const isOnPros = tabIndex === PROS_TAB_INDEX;

  return (
    <AnimatedHeader contentOffsetY={headerScrollAnimatedValue} minimumHeight={minimumHeight} onLayout={measureHeader}>
      <Animated.View testID="home-greeting" onLayout={saveHeightIn(contentHeight)} style={[styles.fading, fadingStyle]}>
        <View style={styles.welcome}>
          <IconLogo size={METRICS.GRID_36} color={COLORS.BRAND} />
          <View style={styles.greeting}>
            <Text
              role="heading"
              size={30}
              fontFamily={FONTS.QUINCY_CF}
              numberOfLines={2}
              maxFontSizeMultiplier={MAX_TIGHT_FONT_SCALE}
              style={styles.hello}
            >
              {t('hello', { name: firstName ?? '' }).trim()}
            </Text>
            <IconWavingHand size={METRICS.GRID_28} color={COLORS.BRAND} />
          </View>
        </View>
        <AnimatedTabSwitch buttonsData={buttons} currentTabIndex={tabIndex} />
      </Animated.View>
      <View onLayout={saveHeightIn(minimumHeight)} style={styles.search}>
        <SearchBar
          editable={false}
          placeholder={t(isOnPros ? 'searchbar_placeholderPro' : 'searchbar_placeholder')}
          onPress={() => dispatch(isOnPros ? navigateToProProfileSearch() : navigateToSearchClassifiedsAction())}
        />
      </View>
    </AnimatedHeader>
  );
});

const styles = StyleSheet.create({
  fading: { ...HOME_COLUMN, gap: METRICS.SPACING_16, paddingTop: METRICS.SPACING_20, paddingBottom: METRICS.SPACING_4 },
  welcome: { gap: METRICS.SPACING_8, paddingHorizontal: METRICS.SPACING_24 },
  greeting: { flexDirection: 'row', alignItems: 'center', gap: METRICS.SPACING_8 },
  hello: { flexShrink: 1, lineHeight: 40, color: COLORS.BLACK },
  search: { ...HOME_COLUMN, paddingVertical: METRICS.SPACING_12, paddingHorizontal: METRICS.SPACING_24 },
});
