/*
 * Composes the brand's own logo in four arrangements and the signs of outside services. The first
 * group places one `LOGO` path at different centres and lengths, alone, with the stroked name, or
 * on a pin. The second group either uses a sign bare or sets it on a coloured disc through
 * `round`.
 */
import type { FixedPaint, Shape } from '@/theme/icons/shapes';
import { exact, fill, gridded, HOLES, lined, moveAll, placeAll, solid, stroke } from '../compose';
import { circle } from '../figures';
import { place } from '../geometry';
import { DOTS, LOGO } from '../symbols';
import { filled, outline } from '../tabler';

/** The name in one line, as round and as heavy as the ring of the logo. Its small letters are 20 high. */
const NAME = [
  `${circle(10, 10, 10)}M20 0v30`,
  'M29 0v11.5a8.5 8.5 0 0 0 17 0V0',
  circle(64.5, 10, 10),
  'M83 20V0M83 9.5A9.5 9.5 0 0 1 93 0',
  'M100 0l8.5 20L117 0',
  'M122.5 10h20a10 10 0 1 0-2.7 6.8',
  'M151-10v25a5 5 0 0 0 5 5',
].join('');

/**
 * Its head is a circle of radius 22.5 around (22.5, 22.5), which makes it as wide as the box of
 * 45. `LocationPinQVL` centres the logo close to that point, at a length of 26.
 */
const PIN =
  'M22.5 0A22.5 22.5 0 0 1 45 22.5C45 37 31.5 50 24.2 68.8a1.8 1.8 0 0 1-3.4 0C13.5 50 0 37 0 22.5A22.5 22.5 0 0 1 22.5 0z';

/**
 * The disc has radius 20 and so fills the box of 40 edge to edge. `size` changes how large the
 * result is shown, not these coordinates: `FacebookCircle` has size 16 and still gives its letter
 * a length of 27 out of 40.
 */
const round = (paint: FixedPaint, symbol: Shape[], length: number, size = 40) =>
  exact([fill(circle(20, 20, 20), paint), ...placeAll(symbol, 20, 20, length)], { size, box: 40 });
/**
 * Returns a list because `round` expects one. Signs made of lines, such as Gmail's, pass their own
 * strokes instead.
 */
const white = (d: string) => [fill(d, 'WHITE', HOLES)];

const LETTER_F =
  'M9.5 22v-8.8h-3V9.7h3V6.9C9.5 3.7 11.3 2 14.2 2l3 .2v3.2h-1.9c-1.6 0-2 .8-2 1.9v2.4H17l-.5 3.5h-3.2V22z';

/**
 * The pieces meet at shared corners, so a seam opens if one is moved alone. Red and yellow share
 * (3.05, 7.5) and (6.4, 10.1); green and blue share (18.6, 19.5) and (15.4, 16.85).
 */
const FOUR_COLOURS = [
  fill('M18.9 4.75A10 10 0 0 0 3.05 7.5L6.4 10.1A5.9 5.9 0 0 1 16.05 7.7z', '#EA4335'),
  fill('M3.05 7.5a10 10 0 0 0 0 9l3.35-2.6a5.9 5.9 0 0 1 0-3.8z', '#FBBC05'),
  fill('M3.05 16.5a10 10 0 0 0 15.55 3l-3.2-2.65A5.9 5.9 0 0 1 6.4 13.9z', '#34A853'),
  fill('M18.6 19.5a10 10 0 0 0 3.2-9.4H12V14h5.55a5.9 5.9 0 0 1-2.15 2.85z', '#4285F4'),
];

/** Our own logo, and the signs of the services one signs in or shares with. */
export const LOGOS = {
  Logo: exact([fill(LOGO)], { size: 33, box: [30, 33], color: 'BRAND' }),
  LogoText: exact([fill(place(LOGO, 95, 66, 84)), stroke(place(NAME, 95, 147, 156), 4.6)], {
    size: 190,
    box: 190,
    color: 'BRAND',
  }),
  LogoTextOneLine: exact([fill(place(LOGO, 21, 24, 44)), ...moveAll([stroke(NAME, 4.6)], { x: 56, y: 14 })], {
    size: 180,
    box: [216, 48],
    color: 'BRAND',
  }),
  LocationPinQVL: exact([fill(PIN), fill(place(LOGO, 22.8, 23.5, 26), 'WHITE')], {
    size: 70,
    box: [45, 70],
    color: 'BRAND',
  }),

  Apple: solid(filled('brand-apple'), { box: [1000, 1187.198], color: 'WHITE', zoom: 2 }),
  Facebook: solid(LETTER_F, { color: 'FACEBOOK' }),
  FacebookCircle: round('#1877F2', white(LETTER_F), 27, 16),
  FacebookSecondary: round('FACEBOOK', white(LETTER_F), 21),
  GmailSecondary: round('GREY_1', [stroke('M3.5 18.5v-13L12 12l8.5-6.5v13', 3.2, '#EA4335')], 19),
  Google: gridded(FOUR_COLOURS, { zoom: 2 }),
  GoogleSecondary: round('GREY_1', FOUR_COLOURS, 21),
  InstagramSecondary: round('#D6337C', [stroke(outline('brand-instagram'), 2, 'WHITE')], 19),
  MessengerSecondary: round('#0084FF', white(filled('brand-messenger')), 22),
  OtherSocial: round('PAPER_4', [fill(DOTS, 'PAPER_1')], 19),
  Outlook: round(
    '#0F6CBD',
    [
      stroke('M14 7h8v10.5h-8M14 13l2.3 1.4L22 10', 1.5, 'WHITE'),
      fill(`M2 5l12-2.5v19L2 19z${circle(8, 12, 3.7)}${circle(8, 12, 1.9)}`, 'WHITE', HOLES),
    ],
    21,
  ),
  TwitterSecondary: round('#1DA1F2', white(filled('brand-twitter')), 21),
  Whatsapp: lined(outline('brand-whatsapp'), { line: 1.2 }),
  WhatsappSecondary: round('#25D366', white(filled('brand-whatsapp')), 22),
};
