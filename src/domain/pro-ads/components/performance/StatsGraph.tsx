/*
 * Draws the visit history as a smoothed curve over a gradient, with a tooltip on the point under a
 * finger or a mouse. StatsGraph turns the history into points, measures its width and mounts Chart
 * once that is known. Chart owns the picked index, which gestures and screen reader actions both
 * set, while Plot draws the parts that don't depend on it. Both take their coordinates from
 * scalesOf, so the tooltip lands exactly on the curve.
 */
import { area, curveCatmullRom, line } from 'd3-shape';
import { memo, useId, useMemo, useState } from 'react';
import { StyleSheet, View, type AccessibilityActionEvent } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Svg, { Defs, Line, LinearGradient, Path, Stop } from 'react-native-svg';
import { scheduleOnRN } from 'react-native-worklets';
import { IconMibbleMountains } from '@/theme/illustrations/illustrations';
import { Text } from '@/theme/Text';
import { COLORS } from '@/theme/tokens';
import { TitledBlock } from '@/ui/layout/TitledBlock';
import { graphOf, ticksUpTo, type GraphPoint, type VisitsHistory } from './graphPoints';
import { NothingYet } from './NothingYet';
import { StatGraphTooltip } from './StatGraphTooltip';
import { graphT as t } from './texts';

const FEWEST_ENTRIES = 3;
const HEIGHT = 220;
/** Around the plot, for the labels. */
const PADDING = { bottom: 25, left: 30, right: 54 };
/** Between the plot's edges and its outermost points. */
const PLOT_MARGIN = { top: 30, bottom: 10, left: 2, right: 10 };
const LABEL_SIZE = { width: 64, height: 14 };

const FIRST_X = PADDING.left + PLOT_MARGIN.left;
/**
 * The y of a count of zero: 220 - 25 - 10 = 185. The highest count sits at 30, the plot's top
 * margin.
 */
const ZERO_Y = HEIGHT - PADDING.bottom - PLOT_MARGIN.bottom;

const POINT_ACTIONS = [{ name: 'increment' }, { name: 'decrement' }];

interface Props {
  visitsHistory?: VisitsHistory;
  /** Off while a finger is on the chart. */
  setIsModalScrollEnabled(isEnabled: boolean): void;
}

/** An ad's visitors over time. */
export function StatsGraph({ visitsHistory, setIsModalScrollEnabled }: Props) {
  // Both hooks stay above the early return below, since React needs them called in the same order
  // on each render. The memo also keeps `points` the same array between renders, on which the
  // memos further down rely.
  const graph = useMemo(() => graphOf(visitsHistory ?? []), [visitsHistory]);
  const [width, setWidth] = useState(0);

  // Counts the entries of the history, not the points, which are fewer once days are summed into
  // weeks.
  if ((visitsHistory?.length ?? 0) < FEWEST_ENTRIES) {
    return (
      <NothingYet
        picture={<IconMibbleMountains size={64} />}
        title={t('statsGraph.emptyState.title')}
        text={t('statsGraph.emptyState.description')}
      />
    );
  }

  return (
    <TitledBlock title={t('statsGraph.title')}>
      <View
        testID="stats-graph"
        onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
        style={styles.chart}
      >
        {width > 0 && <Chart {...graph} width={width} onFreeChange={setIsModalScrollEnabled} />}
      </View>
    </TitledBlock>
  );
}

function scalesOf(points: GraphPoint[], width: number) {
  // At least 1, so that a history of zeros lies flat on the base line instead of dividing by zero.
  const top = Math.max(1, ...points.map(({ count }) => count));
  const span = width - PADDING.right - PLOT_MARGIN.right - FIRST_X;
  // A width of 360 leaves a span of 264, so 12 points stand 24 apart. A single point would
  // otherwise divide by zero.
  const spacing = span / Math.max(1, points.length - 1);
  return {
    top,
    span,
    xOf: (index: number) => FIRST_X + index * spacing,
    yOf: (count: number) => ZERO_Y - (count / top) * (ZERO_Y - PLOT_MARGIN.top),
    // The nearest point, not the one before: with that spacing of 24, x 100 gives 68 / 24 = 2.83,
    // hence index 3. A finger beyond either end stays on the outermost point.
    indexAt: (x: number) => Math.max(0, Math.min(points.length - 1, Math.round((x - FIRST_X) / spacing))),
  };
}

interface PlotProps {
  points: GraphPoint[];
  maxLabels: number;
  width: number;
}

function Chart({ onFreeChange, ...plot }: PlotProps & { onFreeChange(isFree: boolean): void }) {
  const { points, width } = plot;
  const [pickedIndex, setPickedIndex] = useState<number>();
  // Memoised for the sake of `indexAt`: a new one on each render would rebuild the gesture below
  // whenever the pick changes, even in the middle of a drag.
  const { xOf, yOf, indexAt } = useMemo(() => scalesOf(points, width), [points, width]);

  // The gesture callbacks may run on the UI thread, so state setters and props are reached through
  // scheduleOnRN.
  const gesture = useMemo(() => {
    const pick = (x: number) => setPickedIndex(indexAt(x));
    const clearPick = () => setPickedIndex(undefined);
    const finger = Gesture.Pan()
      // At once, or the sheet would take the move for a drag of its own.
      .minDistance(0)
      .onBegin(({ x }) => {
        scheduleOnRN(onFreeChange, false);
        scheduleOnRN(pick, x);
      })
      .onUpdate(({ x }) => scheduleOnRN(pick, x))
      .onFinalize(() => {
        // Finalize also comes when the gesture is cancelled or fails, so the sheet gets its
        // scrolling back in those cases too.
        scheduleOnRN(onFreeChange, true);
        scheduleOnRN(clearPick);
      });
    // Hovering leaves the sheet's scrolling alone.
    const mouse = Gesture.Hover()
      .onBegin(({ x }) => scheduleOnRN(pick, x))
      .onUpdate(({ x }) => scheduleOnRN(pick, x))
      .onFinalize(() => scheduleOnRN(clearPick));
    return Gesture.Simultaneous(finger, mouse);
  }, [indexAt, onFreeChange]);

  // Compared with undefined because index 0 is a valid pick. An index left over from a longer
  // history finds no datum, and no tooltip is drawn.
  const datum = pickedIndex !== undefined && points[pickedIndex];
  // Without a finger on the chart, a screen reader goes from point to point, starting at the latest.
  const last = points.length - 1;
  // Also brings a leftover index back into range, as `points[currentIndex]` is read below without
  // a check.
  const currentIndex = Math.min(pickedIndex ?? last, last);
  const movePick = ({ nativeEvent }: AccessibilityActionEvent) =>
    setPickedIndex(Math.max(0, Math.min(last, currentIndex + (nativeEvent.actionName === 'increment' ? 1 : -1))));
  return (
    <GestureDetector gesture={gesture}>
      <View
        collapsable={false}
        accessible
        accessibilityRole="adjustable"
        aria-label={t('statsGraph.title')}
        aria-valuemin={0}
        aria-valuemax={last}
        aria-valuenow={currentIndex}
        aria-valuetext={`${points[currentIndex].longDate}, ${t('statsGraph.tooltip.views')} ${points[currentIndex].count}`}
        accessibilityActions={POINT_ACTIONS}
        onAccessibilityAction={movePick}
        style={StyleSheet.absoluteFill}
      >
        <Plot {...plot} />
        {datum && <StatGraphTooltip x={xOf(pickedIndex)} y={yOf(datum.count)} datum={datum} chartWidth={width} />}
      </View>
    </GestureDetector>
  );
}

/**
 * Memoised so that moving the pick redraws the tooltip but not the curve, the grid or the labels.
 */
const Plot = memo(function Plot({ points, maxLabels, width }: PlotProps) {
  // useId may return colons or other signs that don't belong in `url(#…)`. The id differs per
  // chart, so that two on one web page don't share a gradient.
  const gradientId = `visits${useId().replace(/\W/g, '')}`;
  // `span` limits the date labels: 264 has room for floor(264 / 64) + 1 = 5, so 29 points get a
  // label every ceil(29 / 5) = 6, at 0, 6, 12, 18 and 24.
  const { top, span, xOf, yOf } = scalesOf(points, width);
  // Pairs, because d3's line and area read x and y from positions 0 and 1 by default.
  const places = points.map(({ count }, index): [number, number] => [xOf(index), yOf(count)]);
  const ticks = ticksUpTo(top);
  // A narrow phone has room for fewer.
  const labelStep = Math.ceil(points.length / Math.min(maxLabels, Math.floor(span / LABEL_SIZE.width) + 1));

  return (
    <View style={styles.plot}>
      <Svg width={width} height={HEIGHT}>
        <Defs>
          <LinearGradient id={gradientId} x1="0" y1="0" x2="0" y2="1">
            <Stop offset="0%" stopColor={COLORS.INFO} stopOpacity={0.5} />
            <Stop offset="90%" stopColor={COLORS.WHITE} stopOpacity={0.24} />
          </LinearGradient>
        </Defs>
        {ticks.map((tick) => (
          <Line
            key={tick}
            x1={PADDING.left}
            x2={width - PADDING.right}
            y1={yOf(tick)}
            y2={yOf(tick)}
            stroke={COLORS.GREY_3}
            strokeWidth={0.5}
            strokeDasharray="5"
            opacity={0.5}
          />
        ))}
        <Path d={area().y0(ZERO_Y).curve(curveCatmullRom)(places) ?? ''} fill={`url(#${gradientId})`} />
        <Path
          d={line().curve(curveCatmullRom)(places) ?? ''}
          fill="none"
          stroke={COLORS.INFO}
          strokeWidth={3}
          strokeLinecap="round"
          strokeLinejoin="round"
        />
      </Svg>
      {ticks.map((tick) => (
        <Text
          key={tick}
          size="tiny"
          style={[styles.label, styles.countLabel, { top: yOf(tick) - LABEL_SIZE.height / 2 }]}
        >
          {tick}
        </Text>
      ))}
      {points.map(
        ({ date }, index) =>
          index % labelStep === 0 && (
            <Text
              key={index}
              size="tiny"
              style={[styles.label, styles.dateLabel, { left: xOf(index) - LABEL_SIZE.width / 2 }]}
            >
              {date}
            </Text>
          ),
      )}
    </View>
  );
});

/**
 * Count labels start at 30 - 6 - 64 = -40, left of the chart itself, and end 6 short of the grid
 * lines.
 */
const styles = StyleSheet.create({
  chart: { height: HEIGHT },
  plot: { pointerEvents: 'none' },
  label: { position: 'absolute', lineHeight: LABEL_SIZE.height, color: COLORS.GREY_3 },
  // Four figures reach into the sheet's margin.
  countLabel: { left: PADDING.left - 6 - LABEL_SIZE.width, width: LABEL_SIZE.width, textAlign: 'right' },
  dateLabel: { top: HEIGHT - PADDING.bottom, width: LABEL_SIZE.width, textAlign: 'center' },
});
