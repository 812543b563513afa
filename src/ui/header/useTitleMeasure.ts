import { useCallback, useRef, useState } from 'react';
import type { Text, View } from 'react-native';
import { contentViewOf } from '../layout/contentViewOf';
import type { useTitleMotion } from './useTitleMotion';

// One line, as most titles are: the content then stands where it belongs from the first frame.
const ONE_LINE_HEIGHT = 40;

/** Finds the large title: in the header's own page, or in the scrollable's content when a screen has put it there. */
export function useTitleMeasure(
  sharedValues: ReturnType<typeof useTitleMotion>['sharedValues'],
  hasInPageTitle: boolean,
) {
  const pageRef = useRef<View>(null);
  const titleRef = useRef<Text>(null);
  const [titleBottom, setTitleBottom] = useState(ONE_LINE_HEIGHT);

  const setPageTitleRef = useCallback((element: Text | null) => void (titleRef.current = element), []);
  const measureTitle = useCallback(() => {
    const page = hasInPageTitle ? pageRef.current : contentViewOf(sharedValues.scrollableRef.current);
    if (!page) return;
    titleRef.current?.measureLayout(page, (_x, y, _width, height) => {
      // A browser gives a covered screen no size.
      if (!height) return;
      sharedValues.pageTitleY.set(y);
      sharedValues.pageTitleHeight.set(height);
      setTitleBottom(y + height);
    });
  }, [sharedValues, hasInPageTitle]);

  return { pageRef, titleBottom, setPageTitleRef, measureTitle };
}
