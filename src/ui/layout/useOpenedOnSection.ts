import { useRoute } from '@react-navigation/native';
import { useState, type RefObject } from 'react';
import type { ScrollView } from 'react-native';
import { useReaderInput } from '@/platform/scrolling/useReaderInput';

/**
 * For a page that may be opened to show one of its sections: whether it still follows that section while it loads.
 * It stops at the reader's first touch, until the page is opened so again. `readerProps` belong on its scroll view.
 */
export function useOpenedOnSection(scrollViewRef: RefObject<ScrollView | null>, isRequested: boolean | undefined) {
  const { params } = useRoute();
  const [readParams, setReadParams] = useState<object>();
  const isFollowing = !!isRequested && params !== readParams;
  const readerProps = useReaderInput(scrollViewRef, isFollowing ? () => setReadParams(params) : undefined);
  return { isFollowing, readerProps };
}
