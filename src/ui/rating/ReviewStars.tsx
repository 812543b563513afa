import { METRICS } from '@/theme/tokens';
import { Stars } from './Stars';

/** A mean rating in a line of text, with room for what follows it. */
export function ReviewStars({ value, size = 18 }: { value?: number | null; size?: number }) {
  return <Stars value={value} size={size} gap={size / 8} style={{ marginRight: size / 8 + METRICS.SPACING_8 }} />;
}
