import { memo } from 'react';
import { Drawing } from './Drawing';
import { DRAWINGS } from './drawings';
import type { IconProps } from './icon';
import type { Shape } from './shapes';

interface Props extends IconProps {
  hour?: number;
  minutes?: number;
}

/** `turns` clockwise from twelve o'clock. */
function clockHand(turns: number): Shape {
  const angle = turns * 2 * Math.PI;
  const tip = [12 + 5 * Math.sin(angle), 12 - 5 * Math.cos(angle)].map((value) => +value.toFixed(2));
  return { d: `M12 12L${tip.join(' ')}`, stroke: 'color', strokeWidth: 1.2 };
}

/** A clock that shows a time. Its hour hand does not move with the minutes. */
export const IconClockMorning = memo(function IconClockMorning({ hour = 0, minutes = 15, ...props }: Props) {
  const face = DRAWINGS.ClockMorning();
  return (
    <Drawing row={{ ...face, shapes: [...face.shapes, clockHand(hour / 12), clockHand(minutes / 60)] }} {...props} />
  );
});
