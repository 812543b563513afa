import { seeded } from '@sandbox/kit/seeded';

export type Status = 'published' | 'unpublished' | 'deleted';

export interface ProAnswer {
  id: string;
  reviewId: string;
  comment: string;
  createdAt: string;
  status: Status;
}

/** A member's review of a professional, as it is served. */
export interface ProReview {
  id: string;
  profileId: string;
  memberId: string;
  rating5: number;
  comment: string;
  dateOfExperience: string;
  createdAt: string;
  status: Status;
  /** The last one, also when it was deleted. */
  answer?: ProAnswer;
}

export interface ReviewRequest {
  id: string;
  profileId: string;
  memberId: string;
  message: string;
  status: 'pending' | 'answered';
}

export const proReviews = seeded<ProReview[]>(() => []);

export const reviewRequests = seeded<ReviewRequest[]>(() => []);

/** Of the published reviews. Without any, the mean is 0. */
export function reviewStatsOf(profileId: string) {
  const counted = proReviews.filter((review) => review.profileId === profileId && review.status === 'published');
  const sum = counted.reduce((total, { rating5 }) => total + rating5, 0);
  return { averageRating: sum && Math.round((100 * sum) / counted.length) / 100, total: counted.length };
}
