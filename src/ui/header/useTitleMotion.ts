/*
 * Turns the scroll offset and the title's measured place into the progress values of an animated
 * header. The offset becomes a distance from the top, then the hidden share of the title, then a
 * yes or no at half way, which starts a timed run between 0 and 1. Title position and height start
 * at 0, and progress stays 0 until a height is set.
 */
import { useMemo } from 'react';
import type { ScrollView } from 'react-native';
import { useAnimatedRef, useDerivedValue, useSharedValue, withTiming, type SharedValue } from 'react-native-reanimated';
import { isTitleInBar, scrolledFromTop, titleProgress } from './titleProgress';

interface Options {
  headerBorder: number;
  scrollViewY?: SharedValue<number>;
  isScrolling?: SharedValue<boolean>;
}

/** All that moves in an animated header, as values of the UI thread: scrolling draws no component again. */
export function useTitleMotion({ headerBorder, scrollViewY, isScrolling }: Options) {
  const scrollableRef = useAnimatedRef<ScrollView>();
  // Made even when `scrollViewY` is given, since hooks can't be called conditionally.
  const ownOffsetY = useSharedValue(0);
  const ownIsScrolling = useSharedValue(false);
  const pageOffsetY = scrollViewY ?? ownOffsetY;
  const isScrollableScrolling = isScrolling ?? ownIsScrolling;
  const pageTitleY = useSharedValue(0);
  const pageTitleHeight = useSharedValue(0);
  const isInverted = useSharedValue(false);
  const scrollableHeight = useSharedValue(0);
  const scrollableContentHeight = useSharedValue(0);

  // Content of 900 in a list 300 high shows its top at offset 600. `undefined` makes
  // `scrolledFromTop` take the offset as it is.
  const invertedTop = useDerivedValue(() =>
    isInverted.value ? scrollableContentHeight.value - scrollableHeight.value : undefined,
  );
  const scrolled = useDerivedValue(() => scrolledFromTop(pageOffsetY.value, invertedTop.value));
  const headerNormalizedProgress = useDerivedValue(() =>
    titleProgress({
      scrolled: scrolled.value,
      titleY: pageTitleY.value,
      titleHeight: pageTitleHeight.value,
      headerBorder,
    }),
  );
  // A value of its own, so that the timing below starts when the title crosses half way and not at
  // each scrolled point.
  const isInBar = useDerivedValue(() => isTitleInBar(headerNormalizedProgress.value));
  const animationProgress = useDerivedValue<number>(() => withTiming(isInBar.value ? 1 : 0));

  // Keeps its identity between renders, on which `measureTitle` in `useTitleMeasure` depends.
  const sharedValues = useMemo(
    () => ({
      scrollableRef,
      pageOffsetY,
      isScrollableScrolling,
      pageTitleY,
      pageTitleHeight,
      isInverted,
      scrollableHeight,
      scrollableContentHeight,
      animationProgress,
    }),
    // oxlint-disable-next-line react-hooks/exhaustive-deps -- the others live as long as the header
    [pageOffsetY, isScrollableScrolling],
  );

  return { sharedValues, scrolled, headerNormalizedProgress };
}
