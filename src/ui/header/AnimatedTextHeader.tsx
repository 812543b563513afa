import { memo, useCallback, useEffect, useMemo, useState, type ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type TextStyle } from 'react-native';
import Animated, { useAnimatedStyle, withTiming, type SharedValue } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { AnimatedTextHeaderBar, type BarProps } from './AnimatedTextHeaderBar';
import { AnimatedTextHeaderContext, type AnimatedTextHeaderContextValue as Value } from './AnimatedTextHeaderContext';
import { HEADER_HEIGHT } from './HeaderBase';
import { InPageHeaderTitle } from './InPageHeaderTitle';
import { useTitleMeasure } from './useTitleMeasure';
import { useTitleMotion } from './useTitleMotion';

interface Props extends BarProps, Pick<Value, 'title' | 'displayTagTheme'> {
  /** False when the screen shows none, or puts `InPageHeaderTitle` into its content itself. */
  hasInPageTitle?: boolean;
  /** The large title moves with the scrollable that fills the page, while there is one. */
  isScrollable?: boolean;
  /** "below" lets the page cover the shadow. */
  shadowMode?: 'above' | 'below';
  /** The page's offset, for a screen that follows it or drives it. For the header's whole life, or not at all. */
  scrollViewY?: SharedValue<number>;
  isScrolling?: SharedValue<boolean>;
  inPageTitleStyle?: StyleProp<TextStyle>;
  children?: ReactNode | ((page: Pick<Value, 'scrollableRef'>) => ReactNode);
}

/** A page under a large title, which slides into the bar as the page scrolls. */
export const AnimatedTextHeader = memo(function AnimatedTextHeader({
  title,
  displayTagTheme,
  hasInPageTitle = true,
  isScrollable = false,
  mode = 'top',
  shadowMode = 'above',
  scrollViewY,
  isScrolling,
  inPageTitleStyle,
  children,
  ...barProps
}: Props) {
  const barHeight = useSafeAreaInsets().top + HEADER_HEIGHT;
  const motion = useTitleMotion({ headerBorder: mode === 'over' ? barHeight : 0, scrollViewY, isScrolling });
  const { sharedValues, scrolled, headerNormalizedProgress } = motion;
  const { pageRef, titleBottom, setPageTitleRef, measureTitle } = useTitleMeasure(sharedValues, hasInPageTitle);

  const [scrollableCount, setScrollableCount] = useState(0);
  const attachScrollable = useCallback(() => {
    setScrollableCount((count) => count + 1);
    return () => setScrollableCount((count) => count - 1);
  }, []);
  // A list gives way to a spinner or an error at times: the title then stands above these, back in its place.
  const isTitleMoving = isScrollable && (scrollableCount > 0 || !!scrollViewY);
  useEffect(() => {
    if (hasInPageTitle && isScrollable && !isTitleMoving) sharedValues.pageOffsetY.set(0);
  }, [hasInPageTitle, isScrollable, isTitleMoving, sharedValues]);

  const titleSpace = title && hasInPageTitle && isTitleMoving ? titleBottom : 0;
  const header = useMemo(() => {
    const callbacks = { attachScrollable, setPageTitleRef, measureTitle };
    return { ...sharedValues, ...callbacks, title, displayTagTheme, hasInPageTitle, isScrollable, titleSpace };
  }, [
    sharedValues,
    attachScrollable,
    setPageTitleRef,
    measureTitle,
    title,
    displayTagTheme,
    hasInPageTitle,
    isScrollable,
    titleSpace,
  ]);

  const { pageTitleHeight, scrollableRef } = sharedValues;
  const followStyle = useAnimatedStyle(() => ({ transform: [{ translateY: isTitleMoving ? -scrolled.value : 0 }] }));
  const fadeInStyle = useAnimatedStyle(() => ({ opacity: pageTitleHeight.value ? withTiming(1) : 0 }));

  return (
    <AnimatedTextHeaderContext value={header}>
      <View style={{ zIndex: mode === 'over' || shadowMode === 'above' ? 2 : 1 }}>
        <AnimatedTextHeaderBar {...barProps} {...{ header, mode, barHeight }} progress={headerNormalizedProgress} />
      </View>
      <View ref={pageRef} collapsable={false} onLayout={measureTitle} style={styles.page}>
        {hasInPageTitle && (
          <Animated.View style={[isTitleMoving && styles.overPage, followStyle, fadeInStyle]}>
            <InPageHeaderTitle style={inPageTitleStyle} />
          </Animated.View>
        )}
        {typeof children === 'function' ? children({ scrollableRef }) : children}
      </View>
    </AnimatedTextHeaderContext>
  );
});

const styles = StyleSheet.create({
  page: { flex: 1, zIndex: 1, overflow: 'hidden' },
  overPage: { position: 'absolute', width: '100%' },
});
