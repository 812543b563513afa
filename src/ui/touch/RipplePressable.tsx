import type { ReactNode, Ref } from 'react';
import {
  Pressable,
  type GestureResponderEvent,
  type PressableProps,
  type StyleProp,
  type View,
  type ViewStyle,
} from 'react-native';
import { isAndroid } from '@/core/flavour';
import { canDrawRipple } from '@/platform/input/canDrawRipple';
import { haptics, type HapticKind } from '@/platform/input/haptics';
import { BackgroundRippleColor } from './BackgroundRippleColor';
import { useInnerControls } from './useInnerControls';

export interface RipplePressableProps extends Omit<PressableProps, 'style' | 'children'> {
  haptic?: HapticKind;
  backgroundRippleColor?: string;
  /** While pressed, where there is no ripple. */
  activeOpacity?: number;
  pressedStyle?: StyleProp<ViewStyle>;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
  ref?: Ref<View>;
}

// A finger that only starts a scroll lights nothing up.
const PRESS_DELAY = 100;

/**
 * A surface that ripples on Android and fades elsewhere; `android_ripple={null}` turns the ripple off.
 * Its role is "button". One that holds other buttons takes `role="link"`: a browser can't nest them, and VoiceOver gets
 * them as the link's own actions.
 */
export function RipplePressable({
  role = 'button',
  onPress,
  haptic,
  backgroundRippleColor = BackgroundRippleColor.GREEN,
  android_ripple: ripple,
  activeOpacity = 0.2,
  pressedStyle,
  style,
  ...rest
}: RipplePressableProps) {
  const fadesOnPress = !isAndroid() || (ripple !== null && !canDrawRipple);

  function press(event: GestureResponderEvent) {
    if (haptic && onPress) haptics.trigger(haptic);
    onPress?.(event);
  }

  const { props, wrap } = useInnerControls({ role, ...rest }, press);
  return wrap(
    <Pressable
      role={role}
      android_ripple={ripple === null ? null : { color: backgroundRippleColor, ...ripple }}
      unstable_pressDelay={PRESS_DELAY}
      style={({ pressed }) => (pressed ? [style, pressedStyle, fadesOnPress && { opacity: activeOpacity }] : style)}
      {...rest}
      {...props}
      onPress={press}
    />,
  );
}
