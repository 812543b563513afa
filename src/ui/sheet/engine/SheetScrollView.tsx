import { BottomSheetScrollView } from '@gorhom/bottom-sheet';
import { useRef, type ReactNode } from 'react';
import type { ScrollView } from 'react-native';
import { useFieldInView } from '../../screen/useFieldInView';

interface Props {
  isScrollEnabled?: boolean;
  bottomRoom: number;
  children: ReactNode;
}

/** Tells the sheet the height of its content, and scrolls what doesn't fit. */
export function SheetScrollView({ isScrollEnabled, bottomRoom, children }: Props) {
  const view = useRef<ScrollView>(null);
  const watching = useFieldInView(view, {});
  return (
    <BottomSheetScrollView
      {...watching}
      ref={view}
      keyboardShouldPersistTaps="always"
      scrollEnabled={isScrollEnabled}
      contentContainerStyle={{ paddingBottom: bottomRoom }}
    >
      {children}
    </BottomSheetScrollView>
  );
}
