import type { COLORS } from '../tokens';

/** The props that colour a drawing. */
export type ColorProp = 'color' | 'backgroundColor' | 'bgColor' | 'circleColor' | 'colorFilled';

export type FixedPaint = keyof typeof COLORS | `#${string}` | 'transparent';
export type Paint = ColorProp | FixedPaint;

/** One path. Lines end and turn round unless it says otherwise. */
export interface Shape {
  d: string;
  fill?: Paint;
  stroke?: Paint;
  /** Without it the line follows the icon's `strokeWidth`. */
  strokeWidth?: number;
  strokeLinecap?: 'square' | 'butt';
  strokeDasharray?: number[];
  fillRule?: 'evenodd';
  /** A fixed opacity, or the prop that gives it. */
  fillOpacity?: number | 'fillOpacity';
}

/** A row of the table: the defaults of an icon's props, and what it draws. */
export interface Row extends Partial<Record<ColorProp, FixedPaint>> {
  size: number;
  strokeWidth?: number;
  /** The view box. Without one the drawing is in points and does not scale. */
  box?: string;
  shapes: Shape[];
}
