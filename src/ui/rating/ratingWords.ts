import { ratingT, t } from './texts';

/** The word for the stars given to a professional; none before a choice. */
export function getRatingLabel(rating?: number | null) {
  const key = `rating${rating}`;
  return t.exists(key) ? t(key) : '';
}

const PROFILE_RATING_TEXTS = [
  [1.7, 'profile.rating1'],
  [2.7, 'profile.rating2'],
  [3.7, 'profile.rating3'],
  [4.2, 'profile.rating4'],
] as const;

/** The word for the mean rating of a member. */
export const getProfileRatingLabel = (mean: number) =>
  ratingT(PROFILE_RATING_TEXTS.find(([bound]) => mean <= bound)?.[1] ?? 'profile.rating5');

const BOOKING_RATING_TEXTS = ['oneStar', 'twoStars', 'threeStars', 'fourStars', 'fiveStars'] as const;

/** The word for the stars given to a stay. Before a choice a space, which keeps the height of the line. */
export function getBookingRatingLabel(stars = 0) {
  const key = BOOKING_RATING_TEXTS[stars - 1];
  return key ? ratingT(`booking.${key}`) : ' ';
}

/** Cut to one decimal, not rounded: 4.96 is not yet a 5. */
export const truncateRating = (rating: number) => Math.floor(rating * 10) / 10;
