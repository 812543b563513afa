import type { TextProps } from 'react-native';
import type * as phone from './textLongPress';

const LONG_PRESS_MS = 500;

let timer: ReturnType<typeof setTimeout> | undefined;
const cancelLongPress = () => clearTimeout(timer);

// A browser's text knows no long press, so the pointer is timed.
export const textLongPress: typeof phone.textLongPress = (onLongPress) =>
  ({
    onPointerDown() {
      cancelLongPress();
      timer = setTimeout(onLongPress, LONG_PRESS_MS);
    },
    onPointerUp: cancelLongPress,
    onPointerLeave: cancelLongPress,
    onPointerCancel: cancelLongPress,
  }) as TextProps;
