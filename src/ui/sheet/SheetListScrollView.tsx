import { BottomSheetScrollView } from '@gorhom/bottom-sheet';
import type { ScrollViewProps } from 'react-native';
import { dragDismissal } from '@/platform/scrolling/dragDismissal';

/** The `renderScrollComponent` of a recycling list in a `BottomSheet`: at its top, a drag moves the sheet. */
export const SheetListScrollView = ({ keyboardDismissMode, children, ...props }: ScrollViewProps) => (
  <BottomSheetScrollView {...props} {...dragDismissal(keyboardDismissMode)}>
    {children}
  </BottomSheetScrollView>
);
