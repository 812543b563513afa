import { StyleSheet, View, type ViewProps } from 'react-native';
import { METRICS } from '@/theme/tokens';
import { SkeletonDrawing, type SkeletonShape } from '@/ui/skeleton/SkeletonDrawing';
import { IMAGE_HEIGHT, IMAGE_RADIUS } from './card/cardSizes';

const SHAPES: SkeletonShape[] = [
  { cx: METRICS.GRID_12, cy: METRICS.GRID_12, r: METRICS.GRID_12 },
  { x: METRICS.SPACING_32, y: 5, width: '60%', height: 14, radius: 0 },
  { y: 28, height: IMAGE_HEIGHT, radius: IMAGE_RADIUS },
  { y: 230, height: 14, radius: 0 },
  { y: 254, width: '80%', height: 14, radius: 0 },
  { y: 278, width: '40%', height: 14, radius: 0 },
  { y: 298, width: 78, height: 24, radius: 3 },
  { y: 330, width: '80%', height: 12, radius: 0 },
  { y: 346, width: '80%', height: 12, radius: 0 },
];
const HEIGHT = 358;

/** Stands in for an ad's card. A `style` that makes it lower cuts its last lines off. */
export function EmptyClassifiedCardView({ style, ...rest }: ViewProps) {
  return (
    <View {...rest} style={[styles.card, style]}>
      <SkeletonDrawing shapes={SHAPES} height={HEIGHT} />
    </View>
  );
}

const styles = StyleSheet.create({ card: { overflow: 'hidden' } });
