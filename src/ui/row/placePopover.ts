import type { LayoutRectangle } from 'react-native';

/** "auto" is whichever side has more room. */
export type Placement = 'top' | 'bottom' | 'auto';

export const ARROW = 8;
const MARGIN = 10;
// The arrow stays clear of the rounded corners.
const CORNER = 2 * ARROW;

interface Scene {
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
export function placePopover({ anchor, bubble, area, placements, arrowShift = 0 }: Scene) {
  const room = { top: anchor.y - area.y, bottom: area.y + area.height - anchor.y - anchor.height };
  const roomier = room.top >= room.bottom ? 'top' : 'bottom';
  const sides = placements.map((placement) => (placement === 'auto' ? roomier : placement));
  const side = sides.find((one) => room[one] >= bubble.height + ARROW + MARGIN) ?? sides.at(-1) ?? roomier;

  const tip = anchor.x + (anchor.width * (1 + arrowShift)) / 2;
  const left = clamp(tip - bubble.width / 2, area.x + MARGIN, area.x + area.width - MARGIN - bubble.width);
  const top = side === 'top' ? anchor.y - ARROW - bubble.height : anchor.y + anchor.height + ARROW;
  return { side, left, top, arrowAt: clamp(tip - left, CORNER, bubble.width - CORNER) };
}
