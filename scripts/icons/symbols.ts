/*
 * Holds path data as plain strings and leaves it to the user whether they are filled or stroked.
 * The paths written here start with an absolute `M`, so strings can be joined without shifting
 * each other. Parts of one picture, such as `BELL` and `CLAPPER`, share their coordinates and must
 * be placed and scaled together.
 */
import { around, circle, polygon, rect, star } from './figures';
import { move } from './geometry';
import { outline } from './tabler';

// What several icons show. All on the grid of 24, but for the logo.

/** A ring and a leaf that make a Q, in a box of 30 by 33. */
export const LOGO = [
  'M12.48 28.86A14.5 14.5 0 1 1 29 14.5a2.6 2.6 0 0 1-5.2 0A9.3 9.3 0 1 0 13.21 23.71a2.6 2.6 0 0 1-.73 5.15z',
  'M15 17c9 .6 14.4 6.6 15 16-9-.6-14.4-6.6-15-16z',
].join('');

export const BELL =
  'M12 3a6 6 0 0 1 6 6c0 3.6.8 5.6 1.8 7a1 1 0 0 1-.8 1.5H5a1 1 0 0 1-.8-1.5C5.2 14.6 6 12.6 6 9a6 6 0 0 1 6-6z';
/**
 * Starts at y 19.5, two units under the bell's rim at 17.5.
 */
export const CLAPPER = 'M9.3 19.5h5.4a2.8 2.8 0 0 1-5.4 0z';
export const BUBBLE = 'M4.5 4h15A1.5 1.5 0 0 1 21 5.5v10a1.5 1.5 0 0 1-1.5 1.5H7.5L3 21V5.5A1.5 1.5 0 0 1 4.5 4z';
/** Eight teeth, each of two points, with a hole. */
export const COG =
  move(
    polygon(
      around(0, 0, 32, (index) => (index % 4 < 2 ? 10 : 7.4)),
      () => 0.25,
    ),
    { angle: -5.6 },
  ) + circle(0, 0, 3.3);
/**
 * The centres are 7.5 apart, which leaves 3.5 between two dots, and the row reaches from 2.5 to
 * 21.5, even about 12.
 */
export const DOTS = circle(4.5, 12, 2) + circle(12, 12, 2) + circle(19.5, 12, 2);
export const DOWNLOAD = 'M12 4v12M7 11l5 5 5-5M4.5 20.5h15';
/**
 * Only the two cuffs are closed. The hands are open lines for a stroke; a fill would close each
 * with a straight edge.
 */
export const HANDSHAKE =
  'M4.8 5.5 1.5 12l2.8 1.4 3.3-6.5zM19.2 5.5l3.3 6.5-2.8 1.4-3.3-6.5z' +
  'M16.7 7.5H13L9.3 11c-.9 1 .3 2.2 1.9 2 .9-.1 1.8-.6 2.5-1.3l4 3.5 2-1.8' +
  'M7.4 7.4l3.7-1 3.5 1.1M17.7 15.2l-3.7 3.6-5.3-1.3-4.4-4.1M14 18.8l-2.6-2.2M15.9 17l-2.5-2.2';
export const HEART =
  'M12 20.5C7 17.6 2.5 13.8 2.5 8.8a5.2 5.2 0 0 1 9.5-2.9 5.2 5.2 0 0 1 9.5 2.9c0 5-4.5 8.8-9.5 11.7z';
/**
 * The walls start at y 9.3 because the roof passes there at x 5: 11.5 - 2.5 * 8.5 / 9.5 is about
 * 9.26. A new slope needs new wall tops.
 */
export const HOUSE =
  'M2.5 11.5 12 3l9.5 8.5M5 9.3V20a1 1 0 0 0 1 1h12a1 1 0 0 0 1-1V9.3M9.5 21v-5.5a1 1 0 0 1 1-1h3a1 1 0 0 1 1 1V21';
export const MEGAPHONE = 'M20 3.5c-3 2.7-6.5 4-10.5 4H6.2a3.5 3.5 0 0 0 0 7h3.3c4 0 7.5 1.3 10.5 4z';
/**
 * Its top edge lies on the horn's lower edge, y 14.5, from x 6 to 9.5.
 */
export const MEGAPHONE_HANDLE = 'M6 14.5l1.2 5.2a1.6 1.6 0 0 0 3.1-.6l-.8-4.6z';
export const PIN = 'M12 2.5a7.8 7.8 0 0 1 7.8 7.8c0 5-4.6 9.2-7.8 11.7-3.2-2.5-7.8-6.7-7.8-11.7A7.8 7.8 0 0 1 12 2.5z';
export const SHEET = rect(4, 2.5, 16, 19, 2);
export const SHEET_CONTENT = `${rect(7.5, 6.5, 4.5, 4.5, 0.3)}M15 6.5h1.5M15 11h1.5M7.5 14.5h9M7.5 17.8h9`;
export const STAR = star(12, 12, 12);
export const TAG =
  'M3 4.5A1.5 1.5 0 0 1 4.5 3h6.7a2 2 0 0 1 1.4.6l8.3 8.3a2 2 0 0 1 0 2.8l-6.2 6.2a2 2 0 0 1-2.8 0l-8.3-8.3a2 2 0 0 1-.6-1.4z';
/**
 * The bites are half circles of radius 2.5, from y 9.5 to 14.5. Their sweep flag is 0 where the
 * corners have 1, which turns them inwards.
 */
export const TICKET =
  'M3.5 5.5h17A1.5 1.5 0 0 1 22 7v2.5a2.5 2.5 0 0 0 0 5V17a1.5 1.5 0 0 1-1.5 1.5h-17A1.5 1.5 0 0 1 2 17v-2.5a2.5 2.5 0 0 0 0-5V7a1.5 1.5 0 0 1 1.5-1.5z';
export const ISLAND = 'M3.5 21.5c2.2-2.3 5-3.3 8.5-3.3s6.3 1 8.5 3.3z';
export const FRONDS = 'M12 8C11 2 4.5 1 2.5 6zM12 8c1-6 7.5-7 9.5-2zM12 8C6 6.5 3 11 5 14.5zM12 8c6-1.5 9 3 7 6.5z';
/**
 * The trunk starts on the island's top at y 18.2 and ends at 11.5 + 0.5 and 18.2 - 10.2, which is
 * (12, 8), the point from which all the fronds spring.
 */
export const PALM = `${ISLAND}M11.5 18.2c1-3.4 1.1-6.7.5-10.2${FRONDS}`;
export const DOG =
  'M8.5 4.3h7M8.5 4.3 3.5 5l-1.2 6.5c-.2 1.5 1.6 2.2 2.5 1zM15.5 4.3l5 .7 1.2 6.5c.2 1.5-1.6 2.2-2.5 1z' +
  'M5.2 11.8v5.2a3.5 3.5 0 0 0 3.5 3.5h6.6a3.5 3.5 0 0 0 3.5-3.5v-5.2';
export const DOG_FACE = `${circle(9, 12.3, 1)}${circle(15, 12.3, 1)}M10.6 15.2h2.8c.8 0 .9.7.5 1.2l-1.2 1.2a1 1 0 0 1-1.4 0l-1.2-1.2c-.4-.5-.3-1.2.5-1.2z`;
/**
 * Ends on the lower edge of `DOG`, at 11.8 + 5.2 + 3.5 = 20.5.
 */
export const DOG_CHIN = 'M12 17.8v2.7';
/**
 * Between fingers the pen goes down and back up the same line, as in `V11.5V4.4`. A stroke shows
 * that as a crease; a fill doesn't show it.
 */
export const WAVING_HAND =
  'M8.5 13V6.2a1.4 1.4 0 0 1 2.8 0V11.5V4.4a1.4 1.4 0 0 1 2.8 0v7.1V5.6a1.4 1.4 0 0 1 2.8 0V12 8.4a1.4 1.4 0 0 1 2.8 0V15a6.5 6.5 0 0 1-6.5 6.5c-3 0-4.6-1.3-5.9-3.4l-2.7-4.5a1.5 1.5 0 0 1 2.4-1.7l1.5 2.1z';
export const WAVES = 'M3.3 8.2A6 6 0 0 1 6 3.2M22.7 17.2a7 7 0 0 1-3.2 4.5';
export const SHARE_TRAY =
  'M12 15V2.5M8 6.5l4-4 4 4M8 10H6a1.5 1.5 0 0 0-1.5 1.5V20A1.5 1.5 0 0 0 6 21.5h12a1.5 1.5 0 0 0 1.5-1.5v-8.5A1.5 1.5 0 0 0 18 10h-2';
/**
 * Takes only the first piece of the Tabler icon and adds its own facets.
 */
export const GEM = outline('diamond', 0) + 'M3 10h18M9.5 5l-1.3 5 3.8 9.5 3.8-9.5-1.3-5';
export const CLOCK = `${circle(12, 12, 9.3)}M12 6.8V12l3.5 2.2`;

/** With a round body; its keyhole is a hole. */
export const PADLOCK = `${circle(12, 15, 7.3)}M11.1 14.9a1.8 1.8 0 1 1 1.8 0v2.4a.9.9 0 0 1-1.8 0z`;
/**
 * A closed band 1.8 wide, between radii of 4.8 and 3. Its legs end at y 10.5, inside the lock's
 * disc, so no gap shows.
 */
export const SHACKLE = 'M7.2 10.5V6.8a4.8 4.8 0 0 1 9.6 0v3.7H15V6.8a3 3 0 0 0-6 0v3.7z';
