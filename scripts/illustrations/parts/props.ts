/*
 * Holds small objects as marks, or as functions that return marks where the colour or the place
 * varies. They are drawn near the origin, so a scene puts them in position with `place`, which
 * leaves the pen's thickness alone. Within a list the later opaque shapes hide the lines of the
 * earlier ones, so the order is part of the drawing.
 */
import { line, merged, patch, place, printed, shape } from '../pen/marks';
import { box, oval, rounded, tube } from '../pen/outlines';
import { INK, WHITE, YELLOW } from './palette';

// Things that more than one scene shows, each around the origin.

export const SHEET = [
  shape(rounded(3, -22, -29, 9, -29, 22, -16, 22, 29, -22, 29), WHITE),
  line('M8 -28.5 L8 -15 L21.5 -15', 0.8),
];

export const TICK = line('M-7 0 L-2 5.5 L8 -6', 1.25);

/**
 * A bare path, not a mark: whoever draws it picks the colour and the kind of mark. The tip is at
 * (0, 30).
 */
export const PIN = 'M0 30 C-9 20 -22 8 -22 -7 C-22 -20 -12 -29 0 -29 C12 -29 22 -20 22 -7 C22 8 9 20 0 30Z';

/** It hangs from its ring. */
export const KEY = merged(
  shape(oval(0, 0, 15), YELLOW),
  shape(tube('M0 8 L0 62', 8.5), YELLOW),
  [46, 57].map((y) => shape(box(0, y - 3, 14, 6.5, 2), YELLOW)),
);

export const KEYHOLE = [patch(oval(0, -2, 4), INK), patch(rounded(1.5, -1.5, 0, 1.5, 0, 3, 9, -3, 9), INK)];

/**
 * Without a fill it lays no colour, yet as a `shape` it still hides the lines drawn before it.
 */
export const shackle = (fill?: string) => shape(tube('M-13 8 L-13 -9 C-13 -27 13 -27 13 -9 L13 8', 7.5), fill);

/**
 * At the default weight of 0 it is colour alone, with no ink line around it.
 */
export const exclamation = (fill: string, weight = 0) => [
  shape(tube('M0 -9 L0 2', 6, 3.8), fill, weight),
  shape(oval(0, 10.5, 2.9), fill, weight),
];

export const QUESTION = [line('M-6 -5 C-6 -13 7 -13 6.5 -5 C6 -1 0 -1 0 4', 1.15), patch(oval(0, 10, 2.1), INK)];

/** Its point is on the left, with the hole for a string at (-15, 0). */
export const label = (fill: string) => [
  shape(rounded(4, -26, 0, -12, -16, 24, -16, 24, 16, -12, 16), fill),
  patch(oval(-15, 0, 2.3), INK),
];

/**
 * The roof comes last because it hides the foot of the chimney and the top of the wall.
 */
export const house = (roof: string) => [
  shape(box(11, -29, 8, 18, 1.5), WHITE),
  shape(rounded(2, -22, -5, 0, -24, 22, -5, 22, 27, -22, 27), WHITE),
  shape(rounded(3, -32, -4, 0, -33, 32, -4, 26, 2.5, 0, -20, -26, 2.5), roof),
];

/**
 * Drawn 20 long, growing up from its base, so a length of 30 gives a scale of 1.5. The base lands
 * on (x, y), and the leaf turns about it.
 */
export const leaf = (x: number, y: number, length: number, turn: number, fill: string) =>
  place(x, y, { scale: length / 20, turn }, shape('M0 0 C-8 -5 -7 -15 0 -20 C7 -15 8 -5 0 0Z', fill, 0.85));

/** Its tail points down to the left. */
export const bubble = (fill: string) =>
  printed(
    'M-9 -16 L9 -16 C19 -16 24 -10 24 -1 C24 8 19 14 9 14 L-3 14 Q-9 21 -17 22 Q-13 18 -13 13.5 C-20 12 -24 7 -24 -1 C-24 -10 -19 -16 -9 -16Z',
    fill,
  );
