import { useEffect, useRef, type RefObject } from 'react';
import { View, type ScrollView, type ViewProps } from 'react-native';
import { contentViewOf } from './contentViewOf';

const SETTLING_MS = 500;
const ROOM_ABOVE = 100;

interface Props extends ViewProps {
  scrollViewRef: RefObject<ScrollView | null>;
  /** The screen was opened to show this. */
  isSought: boolean;
}

/** A section that brings itself into view once it lies still: those above load at their own pace, and push it down. */
export function ScrollTarget({ scrollViewRef, isSought, ...rest }: Props) {
  const wrapper = useRef<View>(null);
  const settling = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(settling.current), []);

  function scrollHere() {
    const content = contentViewOf(scrollViewRef.current);
    if (!content) return;
    wrapper.current?.measureLayout(content, (_x, y) =>
      scrollViewRef.current?.scrollTo({ y: y - ROOM_ABOVE, animated: true }),
    );
  }

  function scrollOnceSettled() {
    clearTimeout(settling.current);
    if (isSought) settling.current = setTimeout(scrollHere, SETTLING_MS);
  }

  return <View {...rest} ref={wrapper} collapsable={false} onLayout={scrollOnceSettled} />;
}
