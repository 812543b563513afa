/*
 * Every glyph is a list of stroked shapes that `exact` turns into an entry with the shared `TAB`
 * settings, once, when the module loads.
 */
import { exact, SQUARE_ENDS, stroke } from '../compose';
import { circle, rect } from '../figures';

/**
 * A width written out at a `stroke`, such as the 1.7 of the search handle, is separate from this
 * one and stays when this changes.
 */
const TAB = { size: 24, box: 24, color: 'GREY_3', strokeWidth: 1.7 } as const;

/** The glyphs of the tab bar. Their main line follows `strokeWidth`. */
export const TABS = {
  BottomBarMembersOutline: exact(
    [
      stroke(circle(9, 7.5, 4.2), 1.7),
      stroke('M2 21c0-3.7 3-5.8 7-5.8s7 2.1 7 5.8M16.5 3.7a4.1 4.1 0 0 1 0 7.6M18.5 15.7c2.2.9 3.5 2.7 3.5 5.3'),
    ],
    TAB,
  ),
  BottomBarMessageOutline: exact([stroke('M2.5 21.5l1.2-4.7a9.6 9.6 0 1 1 3.5 3.5z')], TAB),
  PublishOutline: exact(
    [
      stroke(rect(2, 2, 20, 20, 6)),
      stroke(rect(7.5, 11.35, 9, 1.3, 0.65) + rect(11.35, 7.5, 1.3, 9, 0.65), 0.5, 'color', { fill: 'color' }),
    ],
    TAB,
  ),
  SearchOutline: exact(
    [stroke(circle(10.7, 10.7, 8.5), undefined, 'color', SQUARE_ENDS), stroke('M17 17l4.8 4.8', 1.7)],
    TAB,
  ),
};
