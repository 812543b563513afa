import { useRef, useState } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';

type ScrollEvent = NativeSyntheticEvent<NativeScrollEvent>;

const CLOSES_AFTER = 80;
const OPENS_AFTER = -50;

/** The save button folds as the member drags the list down, and opens on the way back. */
export function useSaveButtonScrollHandler(enabled: boolean) {
  const [isButtonVisible, setIsButtonVisible] = useState(true);
  const start = useRef({ offset: 0, isOfDrag: false });

  function onBeginDrag({ nativeEvent }: ScrollEvent) {
    start.current = { offset: nativeEvent.contentOffset.y, isOfDrag: true };
  }

  function onScroll({ nativeEvent: { contentOffset } }: ScrollEvent) {
    const from = start.current;
    // A wheel begins no drag: it counts from where it turned.
    if (!from.isOfDrag) from.offset = (isButtonVisible ? Math.min : Math.max)(from.offset, contentOffset.y);
    const distance = Math.round(contentOffset.y - from.offset);
    if (enabled && (isButtonVisible ? distance > CLOSES_AFTER : distance < OPENS_AFTER)) {
      setIsButtonVisible(!isButtonVisible);
    }
  }

  return { isButtonVisible, onBeginDrag, onScroll };
}
