import { LinearTransition, useReducedMotion } from 'react-native-reanimated';
import { METRICS } from '@/theme/tokens';

export const GLIDE = LinearTransition.duration(METRICS.ANIMATE_MEDIUM);

/**
 * For the `layout` of an animated view. Whoever wants no motion gets none: a phone drops the last step of a transition, and
 * would leave the view where it was if that is the only one.
 */
export const useLayoutTransition = <Transition>(transition: Transition) =>
  useReducedMotion() ? undefined : transition;
