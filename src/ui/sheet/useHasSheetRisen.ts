import { useBottomSheet } from '@gorhom/bottom-sheet';
import { useState } from 'react';
import { useAnimatedReaction } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

/** Whether the sheet around the caller has ended its way up. Until then it holds its list at the top. */
export function useHasSheetRisen() {
  const { animatedIndex } = useBottomSheet();
  const [hasRisen, setHasRisen] = useState(false);
  useAnimatedReaction(
    () => animatedIndex.get() >= 0,
    (isUp) => {
      if (isUp) scheduleOnRN(setHasRisen, true);
    },
  );
  return hasRisen;
}
