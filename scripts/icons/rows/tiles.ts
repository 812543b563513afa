/*
 * Sets symbols on coloured grounds. Most entries go through `tile`, which gets the ground's
 * colour, the shapes, a length and options. The others go to `exact` and list the ground as their
 * first shape, so that the symbol lies over it. The symbols are shared path strings, Tabler icons
 * or paths written here; a Tabler name that doesn't exist throws as soon as this module loads.
 */
import type { Shape } from '@/theme/icons/shapes';
import { exact, fill, HOLES, placeAll, stroke, tile } from '../compose';
import { around, circle, rect } from '../figures';
import * as S from '../symbols';
import { filled, outline } from '../tabler';

/**
 * Returns a list of one shape, because `tile` takes its symbol as a list.
 */
const cut = (d: string) => [fill(d, 'color', HOLES)];
/**
 * Link passes its own size of 40; the other rows keep 16.
 */
const shareRow = (symbol: Shape[], length: number, size = 16) =>
  tile('backgroundColor', symbol, length, { size, color: 'PAPER_1', backgroundColor: 'PAPER_4' });
const ON_PAPER = { color: 'PAPER_1', bgColor: 'PAPER_3' } as const;
/**
 * Each path becomes a fill of its own. The lock and its shackle overlap, and as separate fills the
 * overlap stays solid.
 */
const visibility = (...paths: string[]) =>
  tile(
    'INFO_LIGHT',
    paths.map((d) => fill(d, 'INFO', HOLES)),
    21,
    { size: 18 },
  );

/**
 * The limit of 12 lies one unit below the centre's 11: dots level with the centre stay, and those
 * lower down, around the bulb's base, go. A dot's inner edge is 9.5 - 1.2 = 8.3 from the centre,
 * which leaves 2.7 free around the glass of radius 5.6.
 */
const GLOW = around(12, 11, 8, () => 9.5)
  .filter(([, y]) => y < 12)
  .map(([x, y]) => circle(x, y, 1.2))
  .join('');
/**
 * The glass ends at y 17.2 and the base starts at 18.4, so a gap parts them.
 */
const BULB = `M9.3 17.2c0-2.2-2.9-3-2.9-6.2a5.6 5.6 0 0 1 11.2 0c0 3.2-2.9 4-2.9 6.2zM9.3 18.4h5.4v.8a2 2 0 0 1-2 2h-1.4a2 2 0 0 1-2-2z`;

/** A symbol on a rounded square or a disc. */
export const TILES = {
  Add: exact([fill(rect(0, 0, 40, 40, 15), 'backgroundColor'), fill(rect(12, 19, 16, 2, 1) + rect(19, 12, 2, 16, 1))], {
    size: 40,
    box: 40,
    backgroundColor: 'GREY_4',
  }),
  ContactBook: tile(
    'bgColor',
    cut(
      'M7 2h12a1 1 0 0 1 1 1v13.5a1 1 0 0 1-1 1H7.2a1.4 1.4 0 0 0 0 2.8h12a.85.85 0 0 1 0 1.7H7a3 3 0 0 1-3-3V5a3 3 0 0 1 3-3zM11.5 3.7V11l2.5-2 2.5 2V3.7z',
    ),
    20,
    ON_PAPER,
  ),
  DownloadRounded: exact(
    [fill(circle(18, 18, 18), 'backgroundColor'), ...placeAll([stroke(S.DOWNLOAD, 1.5)], 18, 17.5, 14)],
    { size: 36, box: 36, color: 'WHITE', backgroundColor: 'BRAND' },
  ),
  EmailSecondary: shareRow(cut(filled('mail')), 20),
  InvitSecondary: tile(
    'bgColor',
    [
      fill(`${circle(9, 7, 4.3)}M1.5 20a7.5 6.7 0 0 1 15 0 1 1 0 0 1-1 1h-13a1 1 0 0 1-1-1z`),
      stroke('M19.5 7.5v6M16.5 10.5h6', 2),
    ],
    20,
    ON_PAPER,
  ),
  Link: shareRow([stroke(outline('link'), 2)], 17, 40),
  MessageSecondary: shareRow(cut(S.BUBBLE), 18),
  OptionsSecondary: shareRow(cut(S.DOTS), 19),
  SearchSecondary: exact(
    [
      fill(circle(16, 16, 16), 'backgroundColor'),
      stroke(`${circle(14.8, 14.8, 5.3)}M18.7 18.7l4 4`, 1.5, 'color', { fill: '#000000' }),
      // Without this glint the dark lens would not read as glass.
      stroke('M11.7 14.8a3.1 3.1 0 0 1 3.1-3.1', 1.2, 'backgroundColor'),
    ],
    { size: 32, box: 32, backgroundColor: 'GREY_1' },
  ),
  Tips: tile('bgColor', cut(BULB + GLOW), 23, { size: 30, color: 'BRAND', bgColor: 'BRAND_LIGHT' }),
  VisibilityCustom: visibility(S.COG),
  VisibilityLock: visibility(S.PADLOCK, S.SHACKLE),
  VisibilityPublic: tile(
    'INFO_LIGHT',
    [
      fill(circle(12, 12, 10), 'INFO'),
      stroke('M2.5 8.7h19M2.5 15.3h19M12 2c-5.3 5.5-5.3 14.5 0 20M12 2c5.3 5.5 5.3 14.5 0 20', 1.3, 'INFO_LIGHT'),
    ],
    21,
    { size: 18 },
  ),
};
