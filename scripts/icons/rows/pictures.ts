/*
 * Composes larger pictures from several layers, listed from the bottom up: patches first, then
 * outlines, then details. `backdrop` shifts a copy of an outline to lie beneath it, while `inked`
 * fills and outlines a shape in place. Groups drawn around the origin, such as the rocket and the
 * sold-out sign, are turned and moved as a whole by `moveAll` and `placeAll`. The stamp's edge is
 * one side repeated at four right angles; that side is 5 × 5.4 = 27 long, from -13.5 to 13.5, so
 * the corners meet.
 */
import type { FixedPaint, Paint } from '@/theme/icons/shapes';
import { exact, fill, gridded, moveAll, PLAIN_ENDS, placeAll, SQUARE_ENDS, stroke } from '../compose';
import { circle, rect } from '../figures';
import { move, place } from '../geometry';
import * as S from '../symbols';

/** A patch of colour that misses its outline, down and to the right. */
const backdrop = (d: string, offset: number, paint: Paint = 'backgroundColor') =>
  fill(move(d, { x: offset, y: offset }), paint);
/**
 * Takes the fill before the width, the reverse of `stroke`, where the width comes first. Because
 * fill and line belong to one shape, a later shape hides what lies under it: in `Rocket` the flame
 * and fins come before the hull, which covers their inner ends.
 */
const inked = (d: string, paint: FixedPaint, width: number) => stroke(d, width, 'BLACK', { fill: paint });
/**
 * Supplies both names that the layers refer to: `backgroundColor`, the default paint of
 * `backdrop`, and `color` for the lines. `TrashFilled` puts its own `backgroundColor` after the
 * spread, so `'transparent'` wins and `PAPER_1` stays; in the reverse order `PAPER_3` would come
 * back.
 */
const PAPER = { color: 'PAPER_1', backgroundColor: 'PAPER_3' } as const;

/**
 * Reaches about x = 56.5 and y = 52, so its patch, shifted by 3.5, ends near 60 and 55.5, within
 * the box of 61 by 58. The inner line that `Folder` adds stops at (50, 21), exactly where this
 * outline turns out to the flap.
 */
const FOLDER =
  'M2 49V6a3 3 0 0 1 3-3h13l6 7h23a3 3 0 0 1 3 3v8h4a2.5 2.5 0 0 1 2.4 3.2l-7.2 25.6A3 3 0 0 1 46.3 52H5a3 3 0 0 1-3-3z';
/**
 * Left open along the top, from (13, 16) to (49, 16). `TrashFilled` closes it with `z` for the
 * patch but not for the line, where the lid drawn at y = 16 spans the gap.
 */
const BIN = 'M13 16l2 38a5 5 0 0 0 5 4.7h22a5 5 0 0 0 5-4.7l2-38';
/**
 * Stands on the lid, with both feet at y = 16. It starts with its own `M`, so it can be appended
 * to `BIN` whether or not that was closed.
 */
const BIN_HANDLE = 'M23 16V8a3 3 0 0 1 3-3h10a3 3 0 0 1 3 3v8';
/**
 * Open at the neck, where `Erlenmeyer` draws a rim across y = 3. The liquid starts at (6.8, 14)
 * because the left wall, falling from (9.5, 9.5) to (4, 18.7), passes x = 6.8 at that height. A
 * new slope needs a new liquid edge.
 */
const FLASK = 'M9.5 3v6.5L4 18.7A1.5 1.5 0 0 0 5.3 21h13.4a1.5 1.5 0 0 0 1.3-2.3l-5.5-9.2V3';
/**
 * Covers y from 7.5 to 11 + 6.5 = 17.5. The prongs end at the upper edge and the cable starts at
 * (12, 17.5), so both follow if the body is resized.
 */
const PLUG = 'M5.5 7.5h13V11a6.5 6.5 0 0 1-13 0z';

/** One side of a stamp, perforated. */
const perforation = (angle: number) => move(`M-13.5-13.5${'q1.35 2 2.7 0t2.7 0'.repeat(5)}`, { angle, x: 16, y: 17.5 });

/** Icons in several colours, for sheets and empty screens. */
export const PICTURES = {
  CalendarIllustrated: exact(
    [
      backdrop(rect(5, 9, 50, 48, 5), 4),
      stroke(
        `${rect(5, 9, 50, 48, 5)}M18 3v12M42 3v12M5 23h50${[15, 27, 39].map((x) => `M${x} 34h6M${x} 45h6`).join('')}`,
        2,
      ),
    ],
    { size: 48, box: 64, ...PAPER },
  ),
  CheckCircle: exact(
    [backdrop(circle(23, 23, 21), 3), stroke(`${circle(23, 23, 21)}M14 24l6 6 12.5-13`, 2, 'color', SQUARE_ENDS)],
    { size: 48, box: 48, color: 'BRAND', backgroundColor: 'WHITE' },
  ),
  CheckList: exact(
    [
      backdrop(rect(4, 2, 49, 57, 5), 4, 'PAPER_3'),
      stroke(
        `${rect(4, 2, 49, 57, 5)}M12 16l3.5 3.5L22 13M12 30l3.5 3.5L22 27${circle(16.5, 45, 3.7)}M28 17h17M28 31h17M28 45h17`,
        2,
        'PAPER_1',
      ),
    ],
    { size: 65, box: [61, 65] },
  ),
  Classified: gridded([backdrop(S.SHEET, 1.2, 'PAPER_3'), stroke(S.SHEET + S.SHEET_CONTENT)], {
    size: 64,
    box: 64,
    strokeWidth: 2,
    zoom: 0.95, // Room for its lines at twice the width.
  }),
  Contract: exact(
    [
      inked('M10 3h17a3 3 0 0 1 3 3v1.5h-5V23a2 2 0 0 1-2 2H9a2 2 0 0 1-2-2V6a3 3 0 0 1 3-3z', 'WHITE', 1),
      stroke(
        'M25 7.5V5.5A2.4 2.4 0 0 1 27 3M10.5 8h11M10.5 11h11M10.5 14h7M10 21c1.5-4.5 2.7-3.7 2.2-.5 1.3-1.7 1.8-1.5 2.2-.2.8.5 1.5.2 2.4-.3',
        1,
        'BLACK',
      ),
      inked(circle(23.5, 20.5, 3.7), 'BRAND', 1),
      ...moveAll([inked('M4 0h16a1.4 1.4 0 0 1 0 2.8H4z', 'BRAND', 1), inked('M4 0v2.8L0 1.4z', '#F4D17A', 1)], {
        x: 7.5,
        y: 30,
        angle: -6,
      }),
      stroke('M1.5 8l2.3 1M1 14.5h2.5M1.5 21l2.3-1M34.5 11l-2.3 1M35 17.5h-2.5M34.5 24l-2.3-1', 1, 'BLACK'),
    ],
    { size: 36, box: [36, 34] },
  ),
  ElectricPlug: gridded(
    [
      backdrop(PLUG, 0.8, 'BRAND'),
      stroke(
        `${PLUG}M4 7.5h16M9 7.5V3M15 7.5V3M12 17.5V19a3 3 0 0 0 3 3h4M12.6 9.8l-1.9 2.7h2.6l-1.9 2.7`,
        1.5,
        'BLACK',
      ),
    ],
    { size: 40, box: 40 },
  ),
  Erlenmeyer: gridded(
    [
      fill('M6.8 14h10.4l3 5-1 2H4.8l-1-2z', 'GREEN_FLUO'),
      stroke(`${FLASK}M8 3h8M6.8 14h10.4`, 1, 'BLACK'),
      fill(circle(10, 17.8, 1) + circle(14, 16.8, 0.7), 'WHITE'),
    ],
    { size: 20, box: 20 },
  ),
  Folder: exact([backdrop(FOLDER, 3.5), stroke(`${FOLDER}M2.5 50.5l8-27.4a3 3 0 0 1 2.9-2.1H50`, 2)], {
    size: 40,
    box: [61, 58],
    ...PAPER,
  }),
  MibbleStamp: exact(
    [
      stroke([0, 90, 180, 270].map(perforation).join(''), 1.2),
      stroke(
        `${place(S.HEART, 16, 17, 19)}M13 18q3 3.2 6 0${[27, 31.5, 36].map((y) => `M22.5 ${y}q2-2 4 0t4 0 4 0 4 0`).join('')}`,
        1.2,
      ),
      fill(circle(13, 14.7, 1) + circle(19, 14.7, 1)),
    ],
    { size: 40, box: 40, color: 'NEUTRAL_LIGHT_GRAY' },
  ),
  NoClassified: exact(
    [
      fill('M118 4c47-6 92 20 106 62s-2 88-42 111-99 26-139 2S-6 104 14 64 71 10 118 4z', '#F2F8F9'),
      fill(rect(61, 29, 110, 142, 12), '#DDEBEF'),
      fill(circle(116, 73, 26), '#F85843'),
      stroke('M107 64l18 18M125 64l-18 18', 5, 'WHITE'),
      fill(rect(79, 113, 74, 7, 3.5) + rect(91, 126, 50, 7, 3.5), '#97B2B8'),
      fill(rect(79, 144, 74, 13, 6.5), 'WHITE'),
    ],
    { size: 231, box: [231, 199] },
  ),
  NotificationBell: gridded(
    [stroke(S.BELL, 2, 'color', { fill: 'PAPER_3' }), stroke('M9.3 19.5a2.8 2.8 0 0 0 5.4 0M12 1.5V3', 2)],
    { size: 64, box: 64, color: 'PAPER_1' },
  ),
  Pdf: exact(
    [
      stroke(
        'M11 3h13l9 9v22a3 3 0 0 1-3 3H11a3 3 0 0 1-3-3V6a3 3 0 0 1 3-3zM24 3v6.5a2.5 2.5 0 0 0 2.5 2.5H33',
        1.5,
        'PAPER_1',
        { fill: 'WHITE' },
      ),
      fill(rect(4, 18, 25, 13, 2.5), 'ERROR'),
      stroke(
        'M8 27.5v-6h2a1.9 1.9 0 0 1 0 3.8H8M14.6 21.5v6h1.2a3 3 0 0 0 0-6zM21.7 27.5v-6h3.6M21.7 24.6h2.8',
        1.4,
        'WHITE',
      ),
    ],
    { size: 40, box: 40 },
  ),
  Rocket: exact(
    placeAll(
      moveAll(
        [
          inked('M-7 22c-3 9 2 14 7 22 5-8 10-13 7-22z', '#FFAB80', 2),
          inked('M-12 2l-10 12v13l13-8zM12 2l10 12v13L9 19z', '#6A9A80', 2),
          inked('M0-42c15 13 18 36 9 64H-9c-9-28-6-51 9-64z', '#6A9A80', 2),
          inked(circle(0, -11, 6.5), 'WHITE', 2),
          stroke('M-9.6-29q9.6 4 19.2 0M0 8v14M-15 33v10M15 33v10M-28 22v10M28 22v10', 2, 'BLACK'),
        ],
        { angle: 45 },
      ),
      44.5,
      44.5,
      82,
    ),
    { size: 89, box: 89 },
  ),
  SoldOut: exact(
    moveAll(
      [
        stroke(`M-14.5-9a17 17 0 0 1 29 0M-14.5 9a17 17 0 0 0 29 0`, 1.5, 'ERROR'),
        fill(rect(-18.5, -6.5, 37, 13, 2) + place(S.STAR, 0, -11.5, 5) + place(S.STAR, 0, 11.5, 5), 'ERROR'),
        stroke('M-3-3l6 6M3-3l-6 6M-14 0h6.5M7.5 0H14', 1.8, 'WHITE'),
      ],
      { angle: -15, x: 20, y: 20 },
    ),
    { size: 40, box: 40 },
  ),
  StarPlus: exact(
    [
      stroke(place(S.STAR, 30, 29, 55), 2, 'color', PLAIN_ENDS),
      fill(circle(48, 48, 15), 'WHITE'),
      stroke(circle(48, 48, 13), 2, 'WHITE', { fill: 'color' }),
      stroke('M48 42.5v11M42.5 48h11', 2, 'WHITE'),
    ],
    { size: 64, box: 64, color: 'PAPER_1' },
  ),
  TrashFilled: exact(
    [backdrop(`${BIN}z${BIN_HANDLE}z`, 2), stroke(`${BIN}${BIN_HANDLE}M7 16h48M25.5 27v21M36.5 27v21`, 4)],
    { size: 50, box: 64, ...PAPER, backgroundColor: 'transparent' },
  ),
  Validate: exact(
    [
      fill(circle(26.5, 26.5, 21.5), '#14B876', { fillOpacity: 0.14 }),
      stroke(`${circle(24, 24, 22)}M14.5 25l6.5 6.5L34 18`, 2, '#14B876', SQUARE_ENDS),
    ],
    { size: 48, box: 48 },
  ),
  WarningOutline: exact(
    [
      { ...backdrop(circle(15, 15, 14), 2.5), fillOpacity: 'fillOpacity' },
      stroke(`${circle(15, 15, 14)}M15 8.5v8`, 2, 'color', SQUARE_ENDS),
      fill(circle(15, 21.5, 1.5)),
    ],
    { box: 32, color: 'ERROR', backgroundColor: 'ERROR_LIGHT' },
  ),
  WavingHand: gridded(
    moveAll([stroke(S.WAVING_HAND, 1.4, 'color', { fill: 'BRAND_LIGHTER' }), stroke(S.WAVES, 1.4)], { angle: -15 }),
    { size: 24, box: 24, color: 'BRAND' },
  ),
};
