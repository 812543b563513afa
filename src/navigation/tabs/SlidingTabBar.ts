import { createContext, use } from 'react';
import type { SharedValue } from 'react-native-reanimated';
import { useIsInFront } from '@/ui/focus/useIsInFront';
import { useCollapsibleScrollHandler } from '@/ui/hooks/useCollapsibleScrollHandler';

/** A host whose tab bar lies over its lists gives them its height, and the offset by which they slide it away. */
export const SlidingTabBarContext = createContext<{ height: number; offsetY?: SharedValue<number> }>({ height: 0 });

/** The props of a list under that bar. */
export function useListUnderTabBar() {
  const { height, offsetY } = use(SlidingTabBarContext);
  // A list that was left while it still glides must not hold the bar away from the next one.
  const collapsibleOffsetY = useIsInFront() ? offsetY : undefined;
  const { handler } = useCollapsibleScrollHandler({ collapsibleHeight: height, collapsibleOffsetY });
  return { onScroll: handler, progressViewOffset: height, contentContainerStyle: { paddingTop: height } };
}
