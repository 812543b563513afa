import type { ScrollView, View } from 'react-native';

/** The view that holds a scroll view's content: places measured in it don't depend on the offset. The types omit it. */
export const contentViewOf = (scrollView: ScrollView | null) =>
  (scrollView as { getInnerViewRef?(): View | null } | null)?.getInnerViewRef?.();
