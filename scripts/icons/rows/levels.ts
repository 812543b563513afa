/*
 * Draws the levels twice from one set of symbols: as marks of size 12, and as shields of size 40
 * made by `badge`. An edit to a symbol such as `BOLT` or `CROWN` therefore shows in both.
 * `PowerUserBadge` stands apart, with a star-shaped ground of its own in place of the shield.
 */
import type { FixedPaint, Paint, Shape } from '@/theme/icons/shapes';
import { exact, fill, gridded, HOLES, lined, moveAll, placeAll, solid, stroke } from '../compose';
import { around, circle, polygon, rect } from '../figures';
import { place } from '../geometry';
import { CLOCK, GEM, STAR } from '../symbols';

/**
 * Spans x from 4.5 to 35.5, so its middle is x = 20, which is where `badge` centres the symbol.
 */
const SHIELD =
  'M19.2 1.9a1.5 1.5 0 0 1 1.6 0c4 2.5 8.5 4 13.3 4.5a1.5 1.5 0 0 1 1.4 1.5V19c0 8.7-5.6 15.4-14.9 19.3a1.5 1.5 0 0 1-1.2 0C10.1 34.4 4.5 27.7 4.5 19V7.9a1.5 1.5 0 0 1 1.4-1.5c4.8-.5 9.3-2 13.3-4.5z';
/**
 * The last three corners are the first three turned half round the point (12, 12): (15, 1) gives
 * (9, 23). Move a corner together with its partner to keep the bolt balanced.
 */
const BOLT = polygon(
  [
    [15, 1],
    [13.3, 10],
    [19.5, 10],
    [9, 23],
    [10.7, 14],
    [4.5, 14],
  ],
  () => 0.08,
);
/**
 * The three balls sit on the tips of the zigzag, at x = 3.3, 12 and 20.7, so tip and ball have to
 * move together.
 */
const CROWN = `M3.3 8.5 8.5 12 12 5.5l3.5 6.5 5.2-3.5-1.9 8.7H5.2z${rect(5.2, 18.4, 13.6, 2, 0.8)}${circle(3.3, 8, 1.8)}${circle(12, 5, 1.9)}${circle(20.7, 8, 1.8)}`;

/** A bear cub's head. */
const CUB =
  'M9.3 5.5a10 10 0 0 1 5.4 0 3.5 3.5 0 1 1 5.2 4.4c.7 1.1 1.1 2.3 1.1 3.6 0 4.5-4 7.5-9 7.5s-9-3-9-7.5c0-1.3.4-2.5 1.1-3.6a3.5 3.5 0 1 1 5.2-4.4z';
const CUB_FACE = `${circle(8.3, 12, 1.3)}${circle(15.7, 12, 1.3)}M10.7 14.5h2.6c1 0 1.2.9.6 1.6l-1.1 1.1a1.1 1.1 0 0 1-1.6 0l-1.1-1.1c-.6-.7-.4-1.6.6-1.6z`;
/**
 * Head and face share one paint, so the face can show only as gaps, hence one joined path with
 * `HOLES`. The thin stroke follows the head alone and leaves eyes and muzzle as they are.
 */
const cub = (paint: Paint) => [fill(CUB + CUB_FACE, paint, HOLES), stroke(CUB, 0.5, paint)];

/**
 * The shield is listed first so that the symbol lies on it. A wider box shifts both by half the
 * excess: Captain's 41 gives (41 - 40) / 2 = 0.5.
 */
function badge(paint: FixedPaint, symbol: Shape[], length: number, width = 40) {
  const shapes = [stroke(SHIELD, 1.5, 'WHITE', { fill: paint }), ...placeAll(symbol, 20, 19, length)];
  return exact(moveAll(shapes, { x: (width - 40) / 2 }), { size: 40, box: [width, 40] });
}

/**
 * `as const` keeps `'WHITE'` a literal type instead of widening it to `string`. Ambassador
 * overrides the colour after the spread.
 */
const MARK = { size: 12, color: 'WHITE', zoom: 2 } as const;
/**
 * Fills a ground of 24 points whose radius is 21 at even indexes and 16.5 at odd ones, which makes
 * a star of twelve tips.
 */
const PLUM = '#8a3f6d';

/** Each level of member has a small mark, and a shield that holds it. */
export const LEVELS = {
  Ambassador: lined(GEM, { ...MARK, color: 'BLACK', line: 0.75 }),
  Applicant: lined(CLOCK, { ...MARK, line: 1.3 }),
  Beginner: gridded(cub('color'), MARK),
  Captain: solid(BOLT, { ...MARK, box: [10, 16] }),
  Confirmed: solid(STAR, { ...MARK, box: [16, 14] }),
  Prince: gridded([fill(CROWN)], MARK),
  BadgeAmbassador: badge('AMBASSADEUR', [stroke(GEM, 0.75, 'WHITE')], 18),
  BadgeApplicant: badge('EN_ATTENTE', [stroke(CLOCK, 1.5, 'WHITE')], 16),
  BadgeBeginner: badge('#5EC091', cub('WHITE'), 17),
  BadgeCaptain: badge('CAPITAINE', [fill(BOLT, 'WHITE')], 20, 41),
  BadgeConfirmed: badge('CONFIRME', [fill(STAR, 'WHITE')], 18),
  BadgePrince: badge('PRINCE', [fill(CROWN, 'WHITE')], 19),
  PowerUserBadge: exact(
    [
      fill(
        polygon(
          around(20, 20, 24, (index) => (index % 2 ? 16.5 : 21)),
          () => 0.4,
        ),
        PLUM,
      ),
      stroke(circle(20, 20, 13), 1, 'WHITE_OPACITY'),
      fill(place(STAR, 20, 19.3, 17), 'PRINCE'),
    ],
    { size: 26, box: 40 },
  ),
};
