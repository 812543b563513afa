/*
 * Builds a table of icon records in which shapes are filled rather than drawn in line. An icon in
 * one paint passes a single string to `solid`, and a sign inside a disc is simply appended to the
 * disc's path, as in `Information` and `Remove`. Where a second paint is needed, `exact` or
 * `gridded` takes a list, with the upper shapes last. Some paints are names of options, not
 * colours: `LocationPin` fills its dot with `'circleColor'` and gives that key the value `WHITE`
 * beside it.
 */
import { exact, fill, gridded, HOLES, solid, stroke } from '../compose';
import { circle, rect } from '../figures';
import { move, place } from '../geometry';
import * as S from '../symbols';
import { filled } from '../tabler';

/** A disc that fills its box, with a sign cut out. */
const FULL = { zoom: 2 };
/**
 * One list serves both `Lock` and `Security`, which differ in size and box, so an edit here
 * reaches the two of them. The body uses `HOLES` so that inner contours can stay open. The shackle
 * is filled and also stroked in the same paint, which thickens it by half the line, 0.1 on either
 * side. Both parts take `'color'`, so the padlock is recoloured as one piece.
 */
const padlock = [fill(S.PADLOCK, 'color', HOLES), stroke(S.SHACKLE, 0.2, 'color', { fill: 'color' })];
/**
 * Bars stand on y = 0 and grow upwards, since y runs downwards in SVG: a height of 11 becomes a
 * rectangle from -11 to 0. They start 5.3 apart and are 3.2 wide, which leaves gaps of 2.1, and
 * four of them span 3 × 5.3 + 3.2 = 19.1. The radius of 1.6 is half the width and rounds the ends
 * fully, so change those two together. The drawing lies above the origin, and placing it in the
 * box is left to `solid`.
 */
const bars = (heights: number[]) =>
  solid(heights.map((height, index) => rect(index * 5.3, -height, 3.2, height, 1.6)).join(''));
/**
 * Fills a path and strokes it in the same paint, so the silhouette grows by half the line, 0.5 on
 * its outer side. Allow for that when drawing parts that must stay apart: in `Member` the head
 * ends at y = 11 and the shoulders begin at 21 - 6.5 = 14.5, so the gap of 3.5 shrinks to 2.5.
 * `Message` gets its solid form this way from the plain bubble path, without a second drawing.
 */
const outlined = (d: string) => [stroke(d, 1, 'color', { fill: 'color' })];

/** Everyday icons drawn as filled shapes. */
export const SOLIDS = {
  Analytics: bars([11, 19, 8, 15]),
  Camera: solid(
    `M4.5 6.5H7l1.4-2.3a1.5 1.5 0 0 1 1.3-.7h4.6a1.5 1.5 0 0 1 1.3.7L17 6.5h2.5A2.5 2.5 0 0 1 22 9v9a2.5 2.5 0 0 1-2.5 2.5h-15A2.5 2.5 0 0 1 2 18V9a2.5 2.5 0 0 1 2.5-2.5z${circle(12, 13, 4.7)}${circle(12, 13, 2.9)}`,
    { size: 40 },
  ),
  CheckActive: exact([fill(rect(0, 0, 18, 18, 2)), stroke('M4.5 9.3l3 3 6-6.3', 2, 'WHITE')], {
    size: 18,
    box: 18,
    color: 'BRAND',
  }),
  Checked: solid(
    `${circle(12, 12, 10)}M6.7 13a1.1 1.1 0 0 1 1.6-1.6l2.3 2.3 5.1-5.3a1.1 1.1 0 0 1 1.6 1.6l-5.9 6a1.1 1.1 0 0 1-1.6 0z`,
    { ...FULL, color: 'BRAND' },
  ),
  CircleRemove: exact([stroke(circle(12, 12, 11), 2, 'WHITE', { fill: 'color' }), stroke('M7.5 12h9', 2, 'WHITE')], {
    size: 24,
    box: 24,
    color: 'ERROR',
  }),
  Confetti: exact([fill('M1 4.5Q5 1.5 8 3.5T15 3v8.5q-4 4.5-7 .5T1 13z')], { color: 'BRAND' }),
  Clock: solid(filled('clock'), { ...FULL, size: 20, box: 12 }),
  Contact: gridded(
    [
      fill(
        `${rect(3, 2.5, 16, 19, 2.5)}${circle(11, 9.5, 2.7)}M6.3 16.5c.6-2 2.4-3 4.7-3s4.1 1 4.7 3a.8.8 0 0 1-.8 1H7.1a.8.8 0 0 1-.8-1z${rect(20, 6, 1.8, 5, 0.9)}${rect(20, 13, 1.8, 5, 0.9)}`,
        'color',
        HOLES,
      ),
    ],
    { size: 24, box: 24, color: 'BRAND' },
  ),
  Delete: solid(
    circle(0, 0, 10) +
      move(
        'M-1.1-1.1v-3.6a1.1 1.1 0 0 1 2.2 0v3.6h3.6a1.1 1.1 0 0 1 0 2.2H1.1v3.6a1.1 1.1 0 0 1-2.2 0V1.1h-3.6a1.1 1.1 0 0 1 0-2.2z',
        { angle: 45 },
      ),
    { ...FULL, size: 17, box: [17, 16], color: 'WHITE' },
  ),
  DragDrop: solid([5, 12, 19].map((y) => circle(8.5, y, 2) + circle(15.5, y, 2)).join(''), { color: 'GREY_3' }),
  Dumbbell: solid(filled('barbell'), { box: [24, 19], zoom: 1.05 }),
  Edit: solid(
    'M3 21l.9-4.7a1.5 1.5 0 0 1 .4-.8l9.4-9.4 4.2 4.2-9.4 9.4a1.5 1.5 0 0 1-.8.4zM14.9 4.9l1.4-1.4a1.8 1.8 0 0 1 2.5 0l1.7 1.7a1.8 1.8 0 0 1 0 2.5l-1.4 1.4z',
  ),
  Email: solid(filled('mail')),
  Eye: solid(
    `M1.7 11.3C4.2 7 7.6 4.8 12 4.8S19.8 7 22.3 11.3a1.4 1.4 0 0 1 0 1.4C19.8 17 16.4 19.2 12 19.2S4.2 17 1.7 12.7a1.4 1.4 0 0 1 0-1.4z${circle(12, 12, 3.5)}`,
  ),
  Flag: gridded([fill(`${rect(3.5, 2.5, 2.2, 19, 1.1)}M7 3.5h13a.6.6 0 0 1 .5 1L17 9l3.5 4.5a.6.6 0 0 1-.5 1H7z`)]),
  Geolocation: gridded(
    [stroke(`${circle(12, 12, 7)}M12 2.5V5M12 19v2.5M2.5 12H5M19 12h2.5`, 2), fill(circle(12, 12, 3.6))],
    { size: 24, box: 24, color: 'WHITE' },
  ),
  Heart: gridded([stroke(S.HEART, undefined, 'color', { fill: 'backgroundColor' })], {
    size: 50,
    box: 24,
    color: 'ERROR',
    backgroundColor: 'ERROR',
    strokeWidth: 1.5,
  }),
  House: solid(
    'M11 2.9a1.5 1.5 0 0 1 2 0l8 7.2a1.5 1.5 0 0 1 .5 1.1V20a1.5 1.5 0 0 1-1.5 1.5h-5.3v-6a1 1 0 0 0-1-1h-3.4a1 1 0 0 0-1 1v6H4A1.5 1.5 0 0 1 2.5 20v-8.8a1.5 1.5 0 0 1 .5-1.1z',
  ),
  Information: solid(circle(12, 12, 10) + circle(12, 7.5, 1.4) + rect(10.85, 10.4, 2.3, 7.3, 1.15), {
    ...FULL,
    color: 'BRAND',
  }),
  LocationPin: exact([fill(place(S.PIN, 8, 8, 16)), fill(circle(8, 6.4, 2.665), 'circleColor')], {
    size: 20,
    circleColor: 'WHITE',
  }),
  Lock: gridded(padlock, { size: 20, box: [21, 20] }),
  Member: gridded(outlined(`${circle(12, 7, 4)}M4 21a8 6.5 0 0 1 16 0z`)),
  Message: gridded(outlined(S.BUBBLE), { size: 24, color: 'GREY_3' }),
  MibbleRatingStar: exact([
    fill(place(S.STAR, 8.5, 8.5, 14.5)),
    stroke(place(S.STAR, 7.7, 7.7, 14), 0.9, 'NEUTRAL_DARK_GRAY'),
  ]),
  More: solid(S.DOTS, { zoom: 0.9 }),
  Options: solid(S.DOTS, { size: 24 }),
  OptionsVertical: solid(move(S.DOTS, { angle: 90 }), { size: 24 }),
  PaperPlane: solid(
    'M21 2.1a.8.8 0 0 1 1 1l-5.9 18.2a.9.9 0 0 1-1.7.1l-3.3-7 6.2-7.6-7.7 6.1-6.9-3.2a.9.9 0 0 1 .1-1.7z',
  ),
  Pause: exact([fill(rect(0, 0, 3.2, 16, 1) + rect(6.4, 0, 3.2, 16, 1))], { box: [10, 16], color: 'WHITE' }),
  Phone: exact([fill(place(filled('phone'), 10, 10, 20))], { size: 24, box: 24, color: 'GREY_3' }),
  PhoneAlt: solid(filled('phone'), { color: 'WHITE' }),
  RatingStar: solid(S.STAR, { ...FULL, size: 41, box: [41, 39], color: 'GREY_1' }),
  Remove: solid(circle(12, 12, 10) + rect(6.5, 10.85, 11, 2.3, 1.15), FULL),
  Security: gridded(padlock, { size: 8 }),
  Settings: solid(S.COG),
  Share: gridded(
    [stroke('M18 5 6 12l12 7', 1.5), fill(circle(18, 5, 3.3) + circle(6, 12, 3.3) + circle(18, 19, 3.3))],
    { size: 20, box: [19, 20] },
  ),
  Shield: solid(filled('shield') + rect(8.7, 8, 2.3, 7.5, 0.8) + rect(13, 8, 2.3, 7.5, 0.8), { size: 8, box: 32 }),
  Snap: exact([fill(circle(33, 33, 25)), stroke(circle(33, 33, 30), 6)], { size: 66, box: 66 }),
  Stat: bars([8, 14, 11, 19]),
  Verified: solid(filled('rosette-discount-check'), { ...FULL, color: 'GREY_2' }),
  Warning: solid(circle(12, 12, 10) + circle(12, 16.5, 1.4) + rect(10.85, 6.3, 2.3, 7.3, 1.15), FULL),
  WarningTriangle: solid(filled('alert-triangle')),
};
