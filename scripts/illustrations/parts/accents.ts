import { step } from '../pen/geometry';
import { line, patch, place } from '../pen/marks';
import { INK } from './palette';

/** Short dashes around a point, at these angles (degrees, clockwise from the top). */
export const shine = (x: number, y: number, radius: number, angles: number[], length = 5) =>
  angles.map((degrees) => {
    const angle = ((degrees - 90) * Math.PI) / 180;
    return line([step([x, y], angle, radius), step([x, y], angle, radius + length)], 0.85);
  });

export const sparkle = (x: number, y: number, radius: number, fill = INK) =>
  place(
    x,
    y,
    { scale: radius / 10 },
    patch('M0 -10 Q1.5 -1.5 9 0 Q1.5 1.5 0 10 Q-1.5 1.5 -9 0 Q-1.5 -1.5 0 -10Z', fill),
  );

/** Lines of writing, one under the other. */
export const writing = (x: number, y: number, lengths: number[], gap = 8) =>
  lengths.map((length, row) => line(`M${x} ${y + row * gap} L${x + length} ${y + row * gap}`, 0.8));
