import { StyleSheet } from 'react-native';
import Animated, {
  interpolate,
  interpolateColor,
  useAnimatedStyle,
  useDerivedValue,
  withSpring,
} from 'react-native-reanimated';
import { COLORS, scale } from '@/theme/tokens';

/** White for dark or coloured backgrounds, green for light ones. */
export const DotStyle = { WHITE: 'WHITE', GREEN: 'GREEN' } as const;
export type DotStyle = keyof typeof DotStyle;

const Step = { PREVIOUS: 0, CURRENT: 1, NEXT: 2 };
const STEPS = [Step.PREVIOUS, Step.CURRENT, Step.NEXT];
const SIZE = scale(8);
const SPRING = { damping: 6, mass: 2, stiffness: 100, overshootClamping: true };

// An empty dot is its colour without alpha: on the way to plain "transparent" it would turn grey.
const DOT_COLORS = {
  WHITE: { borderColor: COLORS.WHITE, fills: [COLORS.WHITE, COLORS.WHITE, `${COLORS.WHITE}00`] },
  GREEN: { borderColor: COLORS.BRAND, fills: [`${COLORS.BRAND}00`, COLORS.BRAND, `${COLORS.BRAND}00`] },
};

interface Props {
  isCurrent?: boolean;
  isPassed?: boolean;
  styleMode?: DotStyle;
}

export function Dot({ isCurrent, isPassed, styleMode = DotStyle.WHITE }: Props) {
  const { borderColor, fills } = DOT_COLORS[styleMode];
  const step = isCurrent ? Step.CURRENT : isPassed ? Step.PREVIOUS : Step.NEXT;
  const animatedStep = useDerivedValue(() => withSpring(step, SPRING));
  const stepStyle = useAnimatedStyle(() => ({
    width: interpolate(animatedStep.value, STEPS, [SIZE, 2 * SIZE, SIZE], 'clamp'),
    backgroundColor: interpolateColor(animatedStep.value, STEPS, fills),
  }));
  return <Animated.View style={[styles.dot, { borderColor }, stepStyle]} />;
}

const styles = StyleSheet.create({
  dot: { height: SIZE, marginHorizontal: 3, borderRadius: SIZE / 2, borderWidth: 1 },
});
