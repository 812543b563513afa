import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { Easing, useAnimatedProps, useSharedValue, withTiming } from 'react-native-reanimated';
import Svg, { Path } from 'react-native-svg';
import { proT } from '@/domain/pros/texts';
import { Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import { gaugeT } from './texts';

const AnimatedPath = Animated.createAnimatedComponent(Path);

const STROKE = 22;
const RADIUS = 130;
const WIDTH = 2 * RADIUS + STROKE;
const HEIGHT = RADIUS + STROKE;
const LENGTH = Math.PI * RADIUS;
const HALF_RING = {
  d: `M${STROKE / 2} ${HEIGHT - STROKE / 2}a${RADIUS} ${RADIUS} 0 0 1 ${2 * RADIUS} 0`,
  fill: 'none',
  strokeWidth: STROKE,
  strokeLinecap: 'round',
} as const;

const textOf = (percentage: number) => gaugeT('percentage', { percentage });

/** A half ring that runs up to its figure, a little beyond, and settles. */
export function SemiCircleProgress({ percentage, color = COLORS.BRAND }: { percentage: number; color?: string }) {
  const progress = useSharedValue(0);
  useEffect(() => {
    progress.set(withTiming(percentage, { duration: 1600, easing: Easing.elastic(0.8) }));
  }, [progress, percentage]);

  const progressProps = useAnimatedProps(() => {
    const share = Math.min(progress.get() / 100, 1);
    // A dash of no length would still show its round caps.
    return { strokeDashoffset: LENGTH * (1 - share), strokeOpacity: share > 0 ? 1 : 0 };
  });

  return (
    <View
      accessible
      role="progressbar"
      aria-label={proT('yourProfileCompletion')}
      aria-valuemin={0}
      aria-valuemax={100}
      aria-valuenow={percentage}
      style={styles.gauge}
    >
      <View style={styles.ring}>
        <Svg width="100%" height="100%" viewBox={`0 0 ${WIDTH} ${HEIGHT}`} style={StyleSheet.absoluteFill}>
          <Path {...HALF_RING} stroke={COLORS.GREY_1} />
          <AnimatedPath
            {...HALF_RING}
            stroke={color}
            strokeDasharray={[LENGTH, 2 * LENGTH]}
            animatedProps={progressProps}
          />
        </Svg>
        <Text size={48} fontWeight={600} allowFontScaling={false} style={[styles.figure, { color }]}>
          {textOf(percentage)}
        </Text>
      </View>
      <View style={styles.ends}>
        <Text style={styles.end}>{textOf(0)}</Text>
        <Text style={styles.end}>{textOf(100)}</Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  gauge: { alignSelf: 'center', width: '100%', maxWidth: 2 * RADIUS, gap: METRICS.SPACING_8 },
  ring: { alignItems: 'center', justifyContent: 'flex-end', aspectRatio: WIDTH / HEIGHT },
  // The margin balances the space that ends the text.
  figure: { marginLeft: METRICS.SPACING_12, lineHeight: 56 },
  ends: { flexDirection: 'row', justifyContent: 'space-between', marginRight: -METRICS.SPACING_12 },
  end: { lineHeight: 20, color: COLORS.GREY_3 },
});
