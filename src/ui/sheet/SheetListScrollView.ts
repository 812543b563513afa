import { BottomSheetScrollView } from '@gorhom/bottom-sheet';
import type { ComponentType } from 'react';
import type { ScrollViewProps } from 'react-native';

/** The `renderScrollComponent` of a recycling list in a `BottomSheet`: at its top, a drag moves the sheet. */
export const SheetListScrollView = BottomSheetScrollView as ComponentType<ScrollViewProps>;
