import { useRef, type RefObject } from 'react';
import { View, type ScrollView, type ViewProps } from 'react-native';
import { contentViewOf } from './contentViewOf';
import { useWhenLayoutSettles } from './useWhenLayoutSettles';

const SPACE_ABOVE = 100;

interface Props extends ViewProps {
  scrollViewRef: RefObject<ScrollView | null>;
  /** The screen was opened to show this. */
  isRequested: boolean;
}

/** A section that brings itself into view once it lies still. */
export function ScrollTarget({ scrollViewRef, isRequested, ...rest }: Props) {
  const wrapper = useRef<View>(null);

  function scrollHere() {
    const content = contentViewOf(scrollViewRef.current);
    if (!content) return;
    wrapper.current?.measureLayout(content, (_x, y) =>
      scrollViewRef.current?.scrollTo({ y: y - SPACE_ABOVE, animated: true }),
    );
  }

  const scrollWhenSettled = useWhenLayoutSettles(scrollHere, isRequested);

  return <View {...rest} ref={wrapper} collapsable={false} onLayout={scrollWhenSettled} />;
}
