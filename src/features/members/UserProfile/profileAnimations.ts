import { Extrapolation, interpolate } from 'react-native-reanimated';
import { DEFAULT_HEADER_HEIGHT } from '@/ui/header/Header';

/** The scroll that takes the avatar from the card's edge into the header. */
export const TRAVEL = 100;
// Without a status bar the header would have no distance over which to fade in.
const SHORTEST_FADE = 20;

const { CLAMP, EXTEND } = Extrapolation;
const FOLLOWS_PULL = { extrapolateLeft: EXTEND, extrapolateRight: CLAMP };

/** How each layer of a profile looks at the offset `y`, which is negative during a pull. `top` is the safe inset. */
export function profileAnimations(y: number, top: number) {
  'worklet';
  const headerFadeStart = TRAVEL - Math.max(top, SHORTEST_FADE);
  const avatarYInHeader = top - DEFAULT_HEADER_HEIGHT / 2;
  const blur = interpolate(y, [-TRAVEL, 0], [0, 1], CLAMP);
  return {
    headerStyle: { opacity: interpolate(y, [headerFadeStart, TRAVEL], [0, 1], CLAMP) },
    userImageStyle: {
      transform: [
        { translateY: interpolate(y, [-TRAVEL, 0, TRAVEL], [2 * TRAVEL, TRAVEL, avatarYInHeader], FOLLOWS_PULL) },
        { scale: interpolate(y, [0, headerFadeStart], [1, 0.4], CLAMP) },
      ],
    },
    blurredImageWrapperStyle: {
      opacity: interpolate(y, [0, headerFadeStart], [1, 0], CLAMP),
      transform: [{ scale: interpolate(y, [-TRAVEL, 0], [1.05, 1], FOLLOWS_PULL) }],
    },
    darkOverlayStyle: { opacity: 0.4 * blur },
    blurredImageStyle: { opacity: blur },
    isStatusBarDark: y > headerFadeStart,
  };
}
