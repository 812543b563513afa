import { clamp, useAnimatedScrollHandler, useSharedValue, type SharedValue } from 'react-native-reanimated';

interface Options {
  collapsibleHeight: number;
  /** The offset to drive, when several lists lie under one bar. */
  collapsibleOffsetY?: SharedValue<number>;
}

/**
 * For a bar over a list: it leaves as the list scrolls down, and comes back as soon as it scrolls up.
 * `handler` is the list's `onScroll`; the bar is translated by minus `collapsibleOffsetY`.
 */
export function useCollapsibleScrollHandler({ collapsibleHeight, collapsibleOffsetY: givenOffsetY }: Options) {
  const ownOffsetY = useSharedValue(0);
  const collapsibleOffsetY = givenOffsetY ?? ownOffsetY;
  const scrollY = useSharedValue(0);
  /** Where the list stood when the bar was last whole. */
  const collapsibleStartScrollY = useSharedValue(0);

  const handler = useAnimatedScrollHandler(({ contentOffset, contentSize, layoutMeasurement }) => {
    const end = Math.max(contentSize.height - layoutMeasurement.height, 0);
    // The bounce at either end is no scroll.
    const y = clamp(contentOffset.y, 0, end);
    // Nor is the step back of a list that gets shorter while it stands at its end.
    const previousY = Math.min(scrollY.get(), end);
    // Never further than the list itself, or a gap would open under the bar.
    const offset = clamp(collapsibleOffsetY.get() + y - previousY, 0, Math.min(collapsibleHeight, y));
    collapsibleOffsetY.set(offset);
    scrollY.set(y);
    if (offset === 0) collapsibleStartScrollY.set(y);
  });

  return { handler, collapsibleOffsetY, collapsibleStartScrollY, scrollY };
}
