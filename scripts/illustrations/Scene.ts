import type { Marks } from './pen/marks';

/** A drawing in any units: it is scaled to its box and centred there before it is inked. */
export interface Scene {
  marks: Marks;
  box: [width: number, height: number];
  /** Drawn one unit to the point, whatever its canvas. */
  isUnscaled?: boolean;
  /** The line's width, in hundredths of the box. Drawings that are shown large take a finer pen. */
  pen?: number;
  /** Left free on each side, in hundredths of the box. */
  margin?: number;
  /** Cut off on each side, in hundredths of the box: the colours of a landscape run off its edges. */
  bleed?: number;
  isLeftAligned?: boolean;
  /** Its own shades of the two common colours. */
  ink?: string;
  green?: string;
}
