import type { Paint } from '@/platform/map/MapProps';
import { COLORS } from '@/theme/tokens';

/** Of the circle or the outline around a place. */
export const AREA_PAINT: Paint = { fillColor: COLORS.BRAND_OPACITY_20, strokeColor: COLORS.BRAND, strokeWidth: 1 };
