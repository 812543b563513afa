/*
 * Draws a halo with a dot at the given point, and next to it a black box with the date and the
 * count. The box's size is unknown until it has been laid out, so it first renders transparent;
 * onLayout then stores the size and a second render places it. That placement also settles which
 * edge the arrow sits on and how far along, so its tip stays on the point when the box is pushed
 * sideways.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import type { GraphPoint } from './graphPoints';
import { graphT as t } from './texts';

const TOOLTIP_GAP = 20;
const ARROW_SIZE = { width: 36, height: 9 };
const HALO_SIZE = 16;
const DOT_SIZE = 8;

interface Props {
  x: number;
  y: number;
  datum: GraphPoint;
  chartWidth: number;
}

/** Marks a point and gives its figure. The box stays inside the chart: below a point that leaves no room above. */
export function StatGraphTooltip({ x, y, datum, chartWidth }: Props) {
  const [{ width, height }, setSize] = useState({ width: 0, height: 0 });
  // In a chart 320 wide, a box of 100 for a point at x 300 would start at 250 and stick out. It is
  // held at 220, and the arrow's tip then lies 80 into the box.
  const left = Math.max(0, Math.min(x - width / 2, chartWidth - width));
  // At y 60, a box 50 high would start at 60 - 20 - 50 = -10, so it goes below the point instead,
  // at 80.
  const isAbove = y - TOOLTIP_GAP - height >= 0;
  const top = isAbove ? y - TOOLTIP_GAP - height : y + TOOLTIP_GAP;

  return (
    <View style={styles.layer}>
      <View style={[styles.halo, { left: x - HALO_SIZE / 2, top: y - HALO_SIZE / 2 }]}>
        <View style={styles.dot} />
      </View>
      <View
        testID="stats-tooltip"
        onLayout={({ nativeEvent }) => setSize(nativeEvent.layout)}
        style={[styles.box, { opacity: width ? 1 : 0, transform: [{ translateX: left }, { translateY: top }] }]}
      >
        <Text size="tiny" style={styles.date}>
          {datum.longDate}
        </Text>
        <View style={styles.row}>
          <Text size="tiny" style={styles.white}>
            {t('statsGraph.tooltip.views')}
          </Text>
          <Text size="tiny" fontWeight={600} style={styles.white}>
            {datum.count}
          </Text>
        </View>
        <TooltipArrow orientation={isAbove ? 'bottom' : 'top'} tipAt={x - left} />
      </View>
    </View>
  );
}

/**
 * The path is drawn pointing down, for a box above its point; the `top` style turns it round.
 */
function TooltipArrow({ orientation, tipAt }: { orientation: 'top' | 'bottom'; tipAt: number }) {
  return (
    <View style={[styles.arrow, styles[orientation], { left: tipAt - ARROW_SIZE.width / 2 }]}>
      <Svg {...ARROW_SIZE}>
        <Path d="M0 0c6 0 9 1.5 12 4.5l3.5 3.4q2.5 2.2 5 0L24 4.5c3-3 6-4.5 12-4.5z" fill={COLORS.BLACK} />
      </Svg>
    </View>
  );
}

/**
 * The halo's `33` is an alpha of 20% appended to INFO, which works only while that token is a
 * six-digit hex colour.
 */
const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
  halo: {
    position: 'absolute',
    width: HALO_SIZE,
    height: HALO_SIZE,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: HALO_SIZE / 2,
    backgroundColor: `${COLORS.INFO}33`,
  },
  dot: { width: DOT_SIZE, height: DOT_SIZE, borderRadius: DOT_SIZE / 2, backgroundColor: COLORS.INFO },
  box: {
    position: 'absolute',
    left: 0,
    top: 0,
    alignItems: 'center',
    gap: METRICS.SPACING_4,
    padding: METRICS.SPACING_8,
    borderRadius: 8,
    backgroundColor: COLORS.BLACK,
  },
  row: { flexDirection: 'row', gap: METRICS.SPACING_8 },
  date: { lineHeight: 16, textAlign: 'center', color: COLORS.GREY_3 },
  white: { lineHeight: 16, color: COLORS.WHITE },
  arrow: { position: 'absolute' },
  // Half a point under the box, or a hairline shows between them.
  bottom: { bottom: 0.5 - ARROW_SIZE.height },
  top: { top: 0.5 - ARROW_SIZE.height, transform: [{ rotate: '180deg' }] },
});
