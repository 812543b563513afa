import { useRef, type RefObject } from 'react';
import type { ScrollView, ScrollViewProps, View } from 'react-native';
import { METRICS } from '@/theme/tokens';
import { contentViewOf } from '../layout/contentViewOf';

// Room for the line that tells what is wrong with the field.
const MARGIN = METRICS.SPACING_32;

type Handlers = Pick<ScrollViewProps, 'onFocus' | 'onBlur' | 'onLayout' | 'onScroll' | 'scrollEventThrottle'>;

/**
 * Props for a scroll view: when it shrinks for the keyboard, it scrolls its focused field back into sight.
 * `covered` is the height of what lies over its foot.
 */
export function useFieldInView(view: RefObject<ScrollView | null>, own: Handlers, covered = 0): Handlers {
  const seen = useRef({ field: null as Partial<View> | null, offset: 0, height: 0 });

  function reveal() {
    const content = contentViewOf(view.current);
    if (!content) return;
    seen.current.field?.measureLayout?.(content, (_x, y, _width, fieldHeight) => {
      const needed = y + fieldHeight + MARGIN + covered - seen.current.height;
      if (needed > seen.current.offset) view.current?.scrollTo({ y: needed, animated: false });
    });
  }

  return {
    scrollEventThrottle: 1,
    onFocus(event) {
      seen.current.field = event.target as Partial<View>;
      own.onFocus?.(event);
    },
    onBlur(event) {
      if (seen.current.field === event.target) seen.current.field = null;
      own.onBlur?.(event);
    },
    onScroll(event) {
      seen.current.offset = event.nativeEvent.contentOffset.y;
      own.onScroll?.(event);
    },
    onLayout(event) {
      const { height } = event.nativeEvent.layout;
      const hasShrunk = height < seen.current.height;
      seen.current.height = height;
      if (hasShrunk) reveal();
      own.onLayout?.(event);
    },
  };
}
