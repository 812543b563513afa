/*
 * Draws one winter landscape and lays a title and a button over it for each language. The scene is
 * composed in about the same units as the banner's pixels, 348 by 176, and its figures stand
 * toward the right because the words cover the left. The drawing is made once and shared, so a
 * change to it shows in both banners.
 */
import { cloud, home } from '../parts/landscape';
import { arm } from '../parts/limbs';
import { mascot } from '../parts/mascot';
import { BLUE, BROWN, CORAL, GREEN, INK, WHITE, YELLOW } from '../parts/palette';
import { line, merged, patch, place, shape } from '../pen/marks';
import { box, oval, rounded, tube } from '../pen/outlines';
import { type Picture, svgOf, WHOLE } from './Picture';

/**
 * (x, y) is the foot of the trunk. The three tiers narrow upward, with half widths of 13, 10 and
 * 7, and overlap, so they are merged to get one outline.
 */
const fir = (x: number, y: number, scale: number) =>
  place(x, y, { scale }, [
    line('M0 0 L0 -8', 1.1),
    merged(
      [0, 1, 2].map((n) =>
        shape(rounded(1.5, 3 * n - 13, -6 - n * 10, 0, -26 - n * 8, 13 - 3 * n, -6 - n * 10), GREEN, 0.85),
      ),
    ),
  ]);

/**
 * (x, y) is the summit, not the base, which lies 120 * scale below it.
 */
const peak = (x: number, y: number, scale: number) =>
  place(x, y, { scale }, [
    shape(rounded(3, -78, 120, 0, 0, 78, 120), BLUE),
    shape('M0 1.5 L19.5 30 L10 37 L2 28 L-8 38 L-19.5 30Z', WHITE, 0.8),
  ]);

/**
 * The wrists are set on the poles: the right pole passes x = 39.75 at y = 6, and that arm ends at
 * (39, 6). The mascot comes last, to cover the arms where they leave the body.
 */
const SKIER = [
  [-9, 11].map((x, n) =>
    shape(
      tube(`M${x - 30} ${49 - n * 5} L${x + 22} ${49 - n * 5} Q${x + 31} ${49 - n * 5} ${x + 34} ${42 - n * 5}`, 5),
      YELLOW,
      0.8,
    ),
  ),
  line('M-38 10 L-56 40', 0.8),
  line('M43 -4 L30 36', 0.8),
  arm('M-22 4 Q-32 6 -37 11', 'grip'),
  arm('M20 10 Q34 14 39 6', 'grip'),
  mascot(0, 0, { mood: 'joy', look: [4, 0], fill: CORAL }),
];

/**
 * From back to front: the white slope follows the peaks because it hides their flat bases. The
 * skier is mirrored before being turned, so -12 degrees lowers the tips of the skis and sends him
 * downhill to the left.
 */
const SNOW = svgOf(
  {
    box: [1090, 550],
    pen: 0.45,
    margin: 0.2,
    bleed: 1.8,
    marks: [
      patch(box(0, 0, 348, 176, 0.1), '#E3EFF6'),
      patch(oval(306, 40, 17), YELLOW),
      cloud(206, 30, 0.6),
      peak(300, 62, 0.6),
      peak(252, 34, 0.85),
      shape('M0 164 C90 160 150 146 200 122 C250 100 300 112 348 124 L348 176 L0 176Z', WHITE, 0),
      fir(313, 130, 0.85),
      place(284, 132, { scale: 0.68 }, home(34, BROWN, CORAL)),
      place(230, 128, { scale: 0.56, turn: -12, isMirrored: true }, SKIER),
    ],
  },
  WHOLE,
);

// A phone crops a little off either side, or off the top and the bottom.
const banner = (title: string, action: string): Picture => ({
  size: [349, 176],
  html: `${SNOW}
    <div style="position:absolute;left:26px;top:22px;font:21px/24px Display;white-space:pre">${title}</div>
    <div style="position:absolute;left:26px;top:106px;padding:7px 12px;border-radius:14px;background:${INK};color:${WHITE};font:9.5px/13px Bold">${action}</div>`,
});

/**
 * The titles break just where `\n` stands, as the text does not wrap. Three lines of 24px from
 * 22px end at 94px, above the button at 106px, while a fourth would run into it.
 */
export const homeBanners = {
  homeBannerFr: banner('Vos plus beaux\nsouvenirs sont\ndevant vous', 'Voir nos locations de vacances'),
  homeBannerEn: banner('Your best\nmemories are\nin front of you', 'Discover our vacation rentals'),
};
