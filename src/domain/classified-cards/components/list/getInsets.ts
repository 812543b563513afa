import { METRICS } from '@/theme/tokens';

/** The widths are shares of the list's own, which may be narrower than the window. */
export const CLASSIFIED_LIST_METRICS = {
  MARGIN_HORIZONTAL: METRICS.SPACING_24,
  SEPARATOR_WIDTH: METRICS.SPACING_4,
  CARD_WIDTH_FULL: '100%',
  CARD_WIDTH_HALF: '50%',
} as const;

const { MARGIN_HORIZONTAL: OUTER, SEPARATOR_WIDTH: INNER } = CLASSIFIED_LIST_METRICS;

/** The room around a card in this column, counted from 0. */
export const getInsets = (column: number, numColumns: number) => ({
  left: column === 0 ? OUTER : INNER,
  right: column === numColumns - 1 ? OUTER : INNER,
  top: METRICS.SPACING_24,
});
