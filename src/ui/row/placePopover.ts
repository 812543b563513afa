import type { LayoutRectangle } from 'react-native';

/** "auto" is whichever side has more room. */
export type Placement = 'top' | 'bottom' | 'auto';

export const ARROW_HEIGHT = 8;
const MARGIN = 10;
// The arrow stays clear of the rounded corners.
const MIN_ARROW_INSET = 2 * ARROW_HEIGHT;

interface PopoverGeometry {
  anchor: LayoutRectangle;
  bubble: { width: number; height: number };
  /** Where the bubble may lie. */
  area: LayoutRectangle;
  placements: readonly Placement[];
  /** From -1 to 1: moves the arrow from the middle of the anchor to its left or right edge. */
  arrowShift?: number;
}

const clamp = (value: number, least: number, most: number) => Math.max(least, Math.min(value, most));

/** The first side asked for on which the bubble fits, else the last; and there the places of bubble and arrow. */
export function placePopover({ anchor, bubble, area, placements, arrowShift = 0 }: PopoverGeometry) {
  const space = { top: anchor.y - area.y, bottom: area.y + area.height - anchor.y - anchor.height };
  const widerSide = space.top >= space.bottom ? 'top' : 'bottom';
  const sides = placements.map((placement) => (placement === 'auto' ? widerSide : placement));
  const side = sides.find((one) => space[one] >= bubble.height + ARROW_HEIGHT + MARGIN) ?? sides.at(-1) ?? widerSide;

  const arrowTipX = anchor.x + (anchor.width * (1 + arrowShift)) / 2;
  const left = clamp(arrowTipX - bubble.width / 2, area.x + MARGIN, area.x + area.width - MARGIN - bubble.width);
  const top = side === 'top' ? anchor.y - ARROW_HEIGHT - bubble.height : anchor.y + anchor.height + ARROW_HEIGHT;
  return { side, left, top, arrowAt: clamp(arrowTipX - left, MIN_ARROW_INSET, bubble.width - MIN_ARROW_INSET) };
}
