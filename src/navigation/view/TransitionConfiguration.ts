import type { StackCardStyleInterpolator, StackNavigationOptions } from '@react-navigation/stack';
import { Easing } from 'react-native';
import { findEntry } from '@/core/entryIn';
import { device } from '@/platform/device/device';
import type { TRANSITION_TYPE } from '../TRANSITION_TYPE';

const timing = { animation: 'timing', config: { duration: 300, easing: Easing.out(Easing.poly(4)) } } as const;

// Each style follows its own screen's progress only, so the screen underneath never moves.
const styles: Record<TRANSITION_TYPE, StackCardStyleInterpolator> = {
  SLIDE_FROM_RIGHT: ({ current: { progress }, layouts: { screen } }) => ({
    cardStyle: {
      transform: [{ translateX: progress.interpolate({ inputRange: [0, 1], outputRange: [screen.width, 0] }) }],
    },
  }),
  SLIDE_FROM_BOTTOM: ({ current: { progress }, layouts: { screen } }) => ({
    cardStyle: {
      transform: [{ translateY: progress.interpolate({ inputRange: [0, 1], outputRange: [screen.height, 0] }) }],
    },
  }),
  FADE: ({ current: { progress } }) => ({ cardStyle: { opacity: progress } }),
};
const noStyle = () => ({});

/** How a screen enters and leaves on iOS, from the `transition` parameter of its route. */
export function TransitionConfiguration(requested: TRANSITION_TYPE = 'SLIDE_FROM_RIGHT'): StackNavigationOptions {
  const transition =
    requested === 'SLIDE_FROM_BOTTOM' && parseInt(device.systemVersion, 10) === 10 ? 'FADE' : requested;
  return {
    animation: 'slide_from_right', // Switches animation on, in the browser too; the rest replaces its looks.
    transitionSpec: { open: timing, close: timing },
    cardStyleInterpolator: findEntry(styles, transition) ?? noStyle,
  };
}
