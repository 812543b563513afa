import { useRef, type RefObject } from 'react';
import type { ScrollView, ScrollViewProps, View } from 'react-native';
import { METRICS } from '@/theme/tokens';
import { contentViewOf } from '../layout/contentViewOf';

// Room for the line that tells what is wrong with the field.
const MARGIN = METRICS.SPACING_32;

type Handlers = Pick<ScrollViewProps, 'onFocus' | 'onBlur' | 'onLayout' | 'onScroll' | 'scrollEventThrottle'>;

/**
 * Props for a scroll view: when it shrinks for the keyboard, it scrolls its focused field back into sight.
 * `coveredHeight` is that of what lies over its foot.
 */
export function useFieldInView(view: RefObject<ScrollView | null>, handlers: Handlers, coveredHeight = 0): Handlers {
  const lastSeen = useRef({ field: null as Partial<View> | null, offset: 0, height: 0 });

  function scrollToField() {
    const content = contentViewOf(view.current);
    if (!content) return;
    lastSeen.current.field?.measureLayout?.(content, (_x, y, _width, fieldHeight) => {
      const neededOffset = y + fieldHeight + MARGIN + coveredHeight - lastSeen.current.height;
      if (neededOffset > lastSeen.current.offset) view.current?.scrollTo({ y: neededOffset, animated: false });
    });
  }

  return {
    scrollEventThrottle: 1,
    onFocus(event) {
      lastSeen.current.field = event.target as Partial<View>;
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
  };
}
