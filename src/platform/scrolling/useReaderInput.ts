import type { RefObject } from 'react';
import type { ScrollView, ScrollViewProps } from 'react-native';

/**
 * Hears each touch, drag or press of a reader in a scroll view, and no scroll that code has begun.
 * The props that it answers belong on that view.
 */
export function useReaderInput(
  _scrollViewRef: RefObject<ScrollView | null>,
  onInput: (() => void) | undefined,
): ScrollViewProps {
  // A track pad drags without a touch, TalkBack presses without one, and an iPhone's status bar scrolls to the top.
  const props = {
    onTouchStart: onInput,
    onScrollBeginDrag: onInput,
    onScrollToTop: onInput,
    onClickCapture: onInput,
  };
  return props;
}
