import { useRef, type RefObject } from 'react';
import type { ScrollView, ScrollViewProps, View } from 'react-native';
import { isIos } from '@/core/flavour';
import { METRICS } from '@/theme/tokens';
import { contentViewOf } from '../layout/contentViewOf';

// Room for the line that tells what is wrong with the field.
const MARGIN = METRICS.SPACING_32;

type Handlers = Pick<
  ScrollViewProps,
  'onFocus' | 'onBlur' | 'onLayout' | 'onContentSizeChange' | 'onScroll' | 'scrollEventThrottle'
>;

/**
 * Props for a scroll view: when it shrinks for the keyboard, it scrolls its focused field back into sight, and it follows
 * the foot of a text that grows as it is typed, which an iPhone leaves behind the keyboard. `coveredHeight` is that of what
 * lies over its foot.
 */
export function useFieldInView(view: RefObject<ScrollView | null>, handlers: Handlers, coveredHeight = 0): Handlers {
  const lastSeen = useRef({ field: null as Partial<View> | null, fieldHeight: 0, offset: 0, height: 0 });

  /** With `isFollowing`, only if the field has grown since the last time, and its foot was in sight before. */
  function scrollToField(isFollowing = false) {
    const content = contentViewOf(view.current);
    if (!content) return;
    lastSeen.current.field?.measureLayout?.(content, (_x, y, _width, fieldHeight) => {
      const { offset, height } = lastSeen.current;
      const growth = fieldHeight - lastSeen.current.fieldHeight;
      lastSeen.current.fieldHeight = fieldHeight;
      const neededOffset = y + fieldHeight + coveredHeight - height;
      if (isFollowing && (growth <= 0 || neededOffset - growth > offset)) return;
      if (neededOffset + MARGIN > offset) view.current?.scrollTo({ y: neededOffset + MARGIN, animated: false });
    });
  }

  return {
    scrollEventThrottle: 1,
    onFocus(event) {
      lastSeen.current.field = event.target as Partial<View>;
      // Only measures it, for the growth to come.
      lastSeen.current.fieldHeight = Infinity;
      scrollToField(true);
      handlers.onFocus?.(event);
    },
    onBlur(event) {
      if (lastSeen.current.field === event.target) lastSeen.current.field = null;
      handlers.onBlur?.(event);
    },
    onScroll(event) {
      lastSeen.current.offset = event.nativeEvent.contentOffset.y;
      handlers.onScroll?.(event);
    },
    onLayout(event) {
      const { height } = event.nativeEvent.layout;
      const hasShrunk = height < lastSeen.current.height;
      lastSeen.current.height = height;
      if (hasShrunk) scrollToField();
      handlers.onLayout?.(event);
    },
    onContentSizeChange(width, height) {
      if (isIos()) scrollToField(true);
      handlers.onContentSizeChange?.(width, height);
    },
  };
}
