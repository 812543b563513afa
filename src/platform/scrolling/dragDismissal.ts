import type { ScrollViewProps } from 'react-native';

/** The props by which a scroll view puts the keyboard away in this mode. */
export const dragDismissal = (keyboardDismissMode: ScrollViewProps['keyboardDismissMode']): ScrollViewProps => ({
  keyboardDismissMode,
});
