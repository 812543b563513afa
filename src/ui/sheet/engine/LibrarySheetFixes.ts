import { useBottomSheetInternal } from '@gorhom/bottom-sheet';
import { use, useEffect } from 'react';
import { State } from 'react-native-gesture-handler';
import { useAnimatedReaction } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { IsOnTopContext } from './LayerView';

const ANY_FIELD = -1;

/** Stands inside the library's sheet, for two things that it leaves undone. */
export function LibrarySheetFixes({ onDraggedAway }: { onDraggedAway(): void }) {
  const { animatedKeyboardState, animatedIndex, animatedHandleGestureState, animatedContentGestureState } =
    useBottomSheetInternal();

  // It only rises above the keyboard for a text field of its own make. In the topmost dialog, every field is ours.
  const isOnTop = use(IsOnTopContext);
  useEffect(() => {
    const target = isOnTop ? ANY_FIELD : undefined;
    animatedKeyboardState.modify((state) => {
      'worklet';
      state.target = target;
      return state;
    });
  }, [isOnTop, animatedKeyboardState]);

  // Let go at the very bottom, it has no way left to slide, and so never reports that it closed.
  useAnimatedReaction(
    () => animatedHandleGestureState.get() === State.ACTIVE || animatedContentGestureState.get() === State.ACTIVE,
    (isDragged, wasDragged) => {
      if (wasDragged && !isDragged && animatedIndex.get() <= -1) scheduleOnRN(onDraggedAway);
    },
    [onDraggedAway],
  );

  return null;
}
