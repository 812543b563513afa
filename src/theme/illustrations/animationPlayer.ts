import { lottiePlayer } from '@/platform/drawing/lottiePlayer';
import heart from './drawings/heartAnimation.json';
import heartBox from './drawings/heartBoxAnimation.json';
import highFive from './drawings/highFiveAnimation.json';

const ANIMATIONS = {
  heart: () => heart,
  heartBox: () => heartBox,
  // Cut short rather than driven by `progress`, which a browser's player ignores.
  heartBoxOpening: () => ({ ...heartBox, op: 70 }),
  highFive: () => highFive,
};

export type AnimationName = keyof typeof ANIMATIONS;

/** The player and the documents, in one module so that they arrive as one file. */
export const animationPlayer = async (name: AnimationName) => ({
  default: { Player: await lottiePlayer(), source: ANIMATIONS[name]() },
});
