import { useMemo } from 'react';
import { useWindowDimensions } from 'react-native';
import { Gesture } from 'react-native-gesture-handler';
import { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

const SHARE_OF_WINDOW = 0.3;
/** Points per second. */
const FLICK_SPEED = 1000;
/** A finger that trembles on the cross or on a link still presses it. */
const DRAG_THRESHOLD = 10;

/** The view follows the finger sideways. Far or fast enough, it leaves the window and `onDismiss` is called. */
export function useSwipeToDismiss(testID: string, onDismiss: () => void) {
  const { width } = useWindowDimensions();
  const offset = useSharedValue(0);

  const gesture = useMemo(
    () =>
      Gesture.Pan()
        .withTestId(testID)
        .activeOffsetX([-DRAG_THRESHOLD, DRAG_THRESHOLD])
        .onUpdate(({ translationX }) => offset.set(translationX))
        .onEnd(({ translationX, velocityX }, isLifted) => {
          const isThrown = Math.abs(translationX) > SHARE_OF_WINDOW * width || Math.abs(velocityX) > FLICK_SPEED;
          if (!isLifted || !isThrown) return offset.set(withTiming(0));
          offset.set(
            withTiming(translationX > 0 ? width : -width, undefined, (isFinished) => {
              if (isFinished) scheduleOnRN(onDismiss);
            }),
          );
        }),
    [testID, offset, width, onDismiss],
  );

  return { gesture, swipeStyle: useAnimatedStyle(() => ({ transform: [{ translateX: offset.get() }] })) };
}
