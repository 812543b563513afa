import type { DimensionValue, StyleProp, ViewStyle } from 'react-native';
import { METRICS } from '@/theme/tokens';
import { SkeletonDrawing, type SkeletonShape } from '@/ui/skeleton/SkeletonDrawing';

const BOX = [587, 180] as const;

const FULL_SHAPES: SkeletonShape[] = [
  { cx: 94, cy: 78, r: 60 },
  { x: 190, y: 0, width: 300, height: 30 },
  { x: 190, y: 40, width: 350, height: 50 },
  { x: 190, y: 100, width: 350, height: 30 },
  { x: 190, y: 140, width: 280, height: 30 },
];

const SHORT_SHAPES: SkeletonShape[] = [
  { cx: 94, cy: 60, r: 60 },
  { x: 190, y: 10, width: 300, height: 30 },
  { x: 190, y: 50, width: 350, height: 50 },
];

interface Props {
  width?: DimensionValue;
  height?: number;
  /** When false, without the lines of the address and the stars. */
  isComplete?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** Stands in for a professional's card while it loads. */
export const EmptyProProfileCard = ({ width = 300, height = 300, isComplete = true, style }: Props) => (
  <SkeletonDrawing
    shapes={isComplete ? FULL_SHAPES : SHORT_SHAPES}
    box={BOX}
    height={height}
    style={[{ width, marginTop: METRICS.SCALED.SPACING_16 }, style]}
  />
);
