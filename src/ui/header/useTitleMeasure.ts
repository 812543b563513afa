import { useCallback, useRef, useState } from 'react';
import type { Text, View } from 'react-native';
import { contentViewOf } from '../layout/contentViewOf';
import type { useTitleMotion } from './useTitleMotion';

// One line, as most titles are: the content then stands where it belongs from the first frame.
const LIKELY_ROOM = 40;

/** Finds the large title: in the header's own page, or in the scrollable's content when a screen has put it there. */
export function useTitleMeasure(shared: ReturnType<typeof useTitleMotion>['shared'], hasInPageTitle: boolean) {
  const pageRef = useRef<View>(null);
  const titleRef = useRef<Text>(null);
  const [titleBottom, setTitleBottom] = useState(LIKELY_ROOM);

  const setPageTitleRef = useCallback((element: Text | null) => void (titleRef.current = element), []);
  const measureTitle = useCallback(() => {
    const page = hasInPageTitle ? pageRef.current : contentViewOf(shared.scrollableRef.current);
    if (!page) return;
    titleRef.current?.measureLayout(page, (_x, y, _width, height) => {
      // A browser gives a covered screen no size.
      if (!height) return;
      shared.pageTitleY.set(y);
      shared.pageTitleHeight.set(height);
      setTitleBottom(y + height);
    });
  }, [shared, hasInPageTitle]);

  return { pageRef, titleBottom, setPageTitleRef, measureTitle };
}
