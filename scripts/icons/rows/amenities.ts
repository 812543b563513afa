/*
 * Builds a table of icon records from SVG path strings while the module loads. Two coordinate
 * systems are in use: 24 units wide with lines of 1.2, through `amenity` and `dotted`, and 256
 * units wide with lines of 12, through `fine` and `LARGE`. A path has to stay with the constants
 * of its own system, or it comes out wrong by a factor of about ten.
 */
import { exact, fill, gridded, lined, stroke, type Options } from '../compose';
import { circle, rect } from '../figures';
import * as S from '../symbols';
import { outline } from '../tabler';

const LINE = 1.2;
/**
 * Spread first by the helpers below, so an entry's own options replace these one key at a time.
 * Parking passes just `box: [25, 24]` and keeps size 24 and zoom 0.92.
 */
const AMENITY = { size: 24, box: 24, zoom: 0.92 };
const amenity = (d: string, options?: Options) => lined(d, { ...AMENITY, line: LINE, ...options });
/**
 * Lines and dots come as two strings because one is stroked and the other filled. The dots are
 * listed second, so they lie over the lines.
 */
const dotted = (d: string, dots: string, options?: Options) =>
  gridded([stroke(d, LINE), fill(dots)], { ...AMENITY, ...options });
/**
 * A width of 12 in a box of 256 shown at 24 comes to 12 × 24 / 256 = 1.125, close to the 1.2 of
 * `LINE`, so both kinds look alike side by side.
 */
const fine = (d: string) => stroke(d, 12);
const LARGE = { size: 24, box: 256 };

/** The equipment and services of a holiday rental. */
export const AMENITIES = {
  Balcony: exact(
    [
      fine(
        'M68 140V88a60 60 0 0 1 120 0v52M128 28v112M68 92h120M24 140h208M24 224h208' +
          [38, 68, 98, 128, 158, 188, 218].map((x) => `M${x} 140v84`).join(''),
      ),
    ],
    LARGE,
  ),
  Bedding: exact(
    [
      fine(
        'M208 48H68a40 40 0 0 0 0 80h140a20 20 0 0 0 0-40H76M208 48a20 20 0 0 1 0 40M68 128a40 40 0 0 0 0 80h140a20 20 0 0 0 0-40H76M208 128a20 20 0 0 1 0 40',
      ),
    ],
    LARGE,
  ),
  ClockMorning: exact([stroke(circle(12, 12, 9), LINE)], AMENITY),
  Dog: dotted(S.DOG + S.DOG_CHIN, S.DOG_FACE),
  Dryer: exact(
    [
      fine(
        rect(36, 32, 184, 192, 8) +
          circle(128, 136, 62) +
          [102, 128, 154].map((x) => `M${x} 110c-14 18 14 34 0 52`).join(''),
      ),
      fill(circle(190, 62, 10)),
    ],
    LARGE,
  ),
  Parking: amenity(
    'M3.5 11l2.4-5.6A1.5 1.5 0 0 1 7.3 4.5h9.4a1.5 1.5 0 0 1 1.4.9l2.4 5.6v8a1 1 0 0 1-1 1h-1.7a1 1 0 0 1-1-1v-1.5H7.2V19a1 1 0 0 1-1 1H4.5a1 1 0 0 1-1-1zM3.5 11h17M3.7 10.5 1.5 9.7M20.3 10.5l2.2-.8M6.3 14.2H8M16 14.2h1.7',
    { box: [25, 24] },
  ),
  Plant: amenity(outline('seedling'), { zoom: 1 }),
  ResidenceType: amenity(S.HOUSE, { box: [25, 24] }),
  SprayBottle: amenity(
    'M8 2.5h9a3 3 0 0 1 3 3H6.5V4A1.5 1.5 0 0 1 8 2.5zM9 5.5v2.7c0 2.8-3.5 3.3-3.5 7.3v5a1 1 0 0 0 1 1h9a1 1 0 0 0 1-1v-3c0-4-3.5-6.5-3.5-9.5V5.5M15.7 5.5c0 1.6.8 3 2.3 3.8M5.6 15h10.4',
  ),
  SwimmingPool: amenity(
    'M8 14.5V5a2 2 0 0 1 4 0M15 14.5V5a2 2 0 0 1 4 0M8 8.5h7M8 12h7M2.5 17q2.4-1.6 4.75 0t4.75 0 4.75 0 4.75 0M2.5 20.7q2.4-1.6 4.75 0t4.75 0 4.75 0 4.75 0',
  ),
  ThermometerSimple: dotted('M9.3 13.6V5a2.7 2.7 0 0 1 5.4 0v8.6a4.5 4.5 0 1 1-5.4 0zM12 8v8', circle(12, 17.2, 1.9)),
  Towel: amenity(
    'M2.5 5.5H6M18 5.5h3.5M8 3h8a2 2 0 0 1 2 2v12.5h-3M8 3a2 2 0 0 0-2 2v16.5h9V5c0-1.2.4-2 1.3-2M6 16h9M6 18.7h9',
    { box: [25, 26] },
  ),
  WashingMachine: dotted(
    `${rect(4, 2.5, 16, 19, 1.3)}${circle(12, 13.5, 5)}M7 13.5q2.5-1.8 5 0t5 0`,
    circle(17, 5.5, 0.9) + circle(14, 5.5, 0.9),
  ),
  WheelChair: amenity(`${circle(10, 4, 2)}M10 6v8h7l2.5 5.5 2.3-.8M10 9.7h5.5M7.2 9.9a6 6 0 1 0 8.2 7`),
  WifiHigh: dotted(
    'M2 8.5a15.5 15.5 0 0 1 20 0M5.1 12.1a10.7 10.7 0 0 1 13.8 0M8.3 15.7a6 6 0 0 1 7.4 0',
    circle(12, 19.2, 1.2),
  ),
};
