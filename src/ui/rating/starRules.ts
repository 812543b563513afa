import { COLORS } from '@/theme/tokens';

/** The colour of a rating: red, orange or the brand's, never grey. */
export function getRatingColor(rating: number) {
  if (rating <= 1) return COLORS.ERROR;
  return rating <= 3 ? COLORS.WARNING_DARKER : COLORS.BRAND;
}

/** The colour of the star at an index from 0: grey until the rating reaches it. */
export const getStarColor = (rating: number, index: number) =>
  rating < index + 1 ? COLORS.GREY_1 : getRatingColor(rating);

/** How much of the star after the whole ones is coloured, in per cent. */
export const getLastStarPercentageFilling = (rating?: number | null) => (rating && rating % 1 >= 0.5 ? 50 : 0);
