import { useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';
import type Animated from 'react-native-reanimated';
import { useAnimatedReaction, useAnimatedRef, useAnimatedScrollHandler, useSharedValue } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { createLayoutReader } from '@/platform/scrolling/createLayoutReader';
import { METRICS } from '@/theme/tokens';

interface VisibleEffect {
  /** At each scroll step at which the section is the first in sight, in the order of registration. */
  callback(): void;
  /** Until the section is laid out again. */
  once?: boolean;
}

/** Lets a screen scroll to its sections by name, and hear when one comes into sight. Nothing here causes a render. */
export function useScrollEffects<Name extends string = string>() {
  const scrollViewRef = useAnimatedRef<Animated.ScrollView>();
  const scrollY = useSharedValue(0);
  const scrollHandler = useAnimatedScrollHandler(({ contentOffset }) => scrollY.set(contentOffset.y));

  const [{ runVisibleEffect, ...sections }] = useState(() => {
    const layouts = new Map<Name, ReturnType<typeof createLayoutReader>>();
    const effects = new Map<Name, VisibleEffect>();
    return {
      /** The `onLayout` of a section. Its place counts from the top of its parent. */
      registerLayout: (name: Name, options?: { visibleEffect: VisibleEffect }) => (event: LayoutChangeEvent) => {
        layouts.set(name, createLayoutReader(event));
        if (options) effects.set(name, options.visibleEffect);
      },
      scrollToElement(name: Name) {
        const layout = layouts.get(name)?.();
        if (layout) scrollViewRef.current?.scrollTo({ y: layout.y, animated: true });
      },
      runVisibleEffect(offset: number) {
        for (const [name, layoutOf] of layouts) {
          const { y, height } = layoutOf();
          if (y > offset + METRICS.HEIGHT || y + height < offset) continue;
          const effect = effects.get(name);
          if (effect?.once) effects.delete(name);
          return effect?.callback();
        }
      },
    };
  });

  useAnimatedReaction(
    () => scrollY.get(),
    (offset, previous) => {
      if (previous !== null && offset !== previous) scheduleOnRN(runVisibleEffect, offset);
    },
  );

  return { ...sections, scrollViewRef, scrollHandler, scrollY };
}
