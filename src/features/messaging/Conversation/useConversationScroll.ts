import { useMemo } from 'react';
import type { FlatList, LayoutChangeEvent } from 'react-native';
import {
  clamp,
  useAnimatedRef,
  useAnimatedScrollHandler,
  useDerivedValue,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { titleProgress } from '@/ui/header/titleProgress';
import type { MessageRow } from './messageRows';

const TITLE_SWITCH = 0.1;

export type ConversationScroll = ReturnType<typeof useConversationScroll>;

/** Where the upside-down list of messages stands, as values of the UI thread: scrolling draws nothing again. */
export function useConversationScroll() {
  const listRef = useAnimatedRef<FlatList<MessageRow>>();
  /** 0 at the newest message. */
  const offset = useSharedValue(0);
  const listHeight = useSharedValue(0);
  const contentHeight = useSharedValue(0);
  const titleHeight = useSharedValue(0);
  const onScroll = useAnimatedScrollHandler(({ contentOffset }) => offset.set(contentOffset.y));

  /** How much of the oldest end has passed under the bar. */
  const scrolled = useDerivedValue(() =>
    listHeight.value ? contentHeight.value - listHeight.value - offset.value : 0,
  );
  const isTitleInBar = useDerivedValue(
    () =>
      titleProgress({ scrolled: scrolled.value, titleY: 0, titleHeight: titleHeight.value, headerBorder: 0 }) >=
      TITLE_SWITCH,
  );
  const titleInBar = useDerivedValue<number>(() => withTiming(isTitleInBar.value ? 1 : 0));
  /** From 0 to 1 over the first points that pass under the band, which stands right below the title. */
  const pastTitle = useDerivedValue(() => clamp((scrolled.value - titleHeight.value) / 24, 0, 1));

  return useMemo(
    () => ({
      offset,
      titleInBar,
      pastTitle,
      measureTitle: ({ nativeEvent }: LayoutChangeEvent) => titleHeight.set(nativeEvent.layout.height),
      scrollToNewest: () => listRef.current?.scrollToOffset({ offset: 0, animated: true }),
      listProps: {
        ref: listRef,
        onScroll,
        onLayout: ({ nativeEvent }: LayoutChangeEvent) => listHeight.set(nativeEvent.layout.height),
        onContentSizeChange: (_width: number, height: number) => contentHeight.set(height),
      },
    }),
    [offset, titleInBar, pastTitle, titleHeight, listRef, onScroll, listHeight, contentHeight],
  );
}
