import { BottomSheetScrollView } from '@gorhom/bottom-sheet';
import type { ScrollViewProps } from 'react-native';
import { dragDismissal } from '@/platform/scrolling/dragDismissal';
import { useScrollAnswers } from './engine/useScrollAnswers';

/**
 * What scrolls in a `BottomSheet` that isn't sized to its content, and the `renderScrollComponent` of a recycling list
 * there: at its top, a drag moves the sheet.
 */
export const SheetListScrollView = ({ keyboardDismissMode, children, ...props }: ScrollViewProps) => (
  <BottomSheetScrollView {...props} {...dragDismissal(keyboardDismissMode)} scrollEventsHandlersHook={useScrollAnswers}>
    {children}
  </BottomSheetScrollView>
);
