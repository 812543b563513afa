import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { Easing, useAnimatedProps, useSharedValue, withDelay, withTiming } from 'react-native-reanimated';
import Svg, { Circle } from 'react-native-svg';
import { Text } from '@/theme/Text';
import { COLORS } from '@/theme/tokens';
import { progressBarT } from './texts';

const AnimatedCircle = Animated.createAnimatedComponent(Circle);

const LINE_PROPS = { fill: 'none', strokeLinecap: 'round', strokeLinejoin: 'round' } as const;

interface SegmentProps {
  circle: { cx: number; cy: number; r: number };
  offset: number;
  length: number;
  strokeWidth: number;
  delay: number;
  duration: number;
}

function Segment({ circle, offset, length, strokeWidth, delay, duration }: SegmentProps) {
  const circumference = 2 * Math.PI * circle.r;
  const drawnShare = useSharedValue(0);
  useEffect(() => {
    drawnShare.set(withDelay(delay, withTiming(1, { duration, easing: Easing.linear })));
  }, [drawnShare, delay, duration]);

  const dashProps = useAnimatedProps(() => {
    const drawnLength = drawnShare.get() * length;
    // A dash of no length would still show its round caps.
    return { strokeDasharray: [drawnLength, circumference - drawnLength], strokeWidth: drawnLength ? strokeWidth : 0 };
  });
  return (
    <AnimatedCircle
      {...circle}
      {...LINE_PROPS}
      stroke={COLORS.BRAND}
      strokeDashoffset={offset}
      animatedProps={dashProps}
    />
  );
}

function AnimatedCount({ to, max, step }: { to: number; max: number; step: number }) {
  const [count, setCount] = useState(0);
  useEffect(() => {
    const timers = Array.from({ length: to }, (_, index) => setTimeout(() => setCount(index + 1), step * (index + 1)));
    return () => timers.forEach((timer) => clearTimeout(timer));
  }, [to, step]);

  return (
    <View style={styles.figures}>
      <Text size={22} fontWeight={700} allowFontScaling={false} style={styles.figure}>
        {count}
      </Text>
      <Text size={16} fontWeight={700} allowFontScaling={false} style={styles.figure}>
        /{max}
      </Text>
    </View>
  );
}

interface Props {
  value?: number;
  max: number;
  size: number;
  strokeWidth?: number;
  gapLength?: number;
  /** For all segments together. */
  animationDuration?: number;
}

/** A ring of `max` segments. The first `value` of them fill one after the other, and its centre counts them. */
export function ProgressCircleDashed({
  value = 0,
  max,
  size,
  strokeWidth = 4,
  gapLength = 12,
  animationDuration = 800,
}: Props) {
  const circle = { cx: size / 2, cy: size / 2, r: size / 2 - strokeWidth };
  const circumference = 2 * Math.PI * circle.r;
  const length = circumference / max - gapLength;
  // A circle's line starts at three o'clock; the first segment, half a gap after twelve.
  const start = circumference / 4 - gapLength / 2;
  const filledCount = Math.min(value, max);
  const step = filledCount > 0 ? animationDuration / filledCount : 0;

  return (
    <View
      key={`${filledCount} ${step}`}
      accessible
      role="progressbar"
      aria-label={progressBarT('label')}
      aria-valuemin={0}
      aria-valuemax={max}
      aria-valuenow={filledCount}
      style={[styles.centred, { width: size, height: size }]}
    >
      <Svg width={size} height={size} style={StyleSheet.absoluteFill}>
        <Circle
          {...circle}
          {...LINE_PROPS}
          stroke={COLORS.PAPER_2}
          strokeWidth={strokeWidth}
          strokeDasharray={[length, gapLength]}
          strokeDashoffset={start}
        />
        {Array.from({ length: filledCount }, (_, index) => (
          <Segment
            key={index}
            circle={circle}
            offset={start - (length + gapLength) * index}
            length={length}
            strokeWidth={strokeWidth}
            delay={step * index}
            duration={step}
          />
        ))}
      </Svg>
      <AnimatedCount to={filledCount} max={max} step={step} />
    </View>
  );
}

const styles = StyleSheet.create({
  centred: { alignItems: 'center', justifyContent: 'center' },
  figures: { flexDirection: 'row', alignItems: 'baseline' },
  figure: { color: COLORS.BRAND },
});
