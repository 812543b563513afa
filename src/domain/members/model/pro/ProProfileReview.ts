import type { User } from '@/core/member/User';

/** Of a review, and of the answer to one. */
export const ProItemStatus = { PUBLISHED: 'published', UNPUBLISHED: 'unpublished', DELETED: 'deleted' } as const;
export type ProItemStatus = (typeof ProItemStatus)[keyof typeof ProItemStatus];

export interface ProProfileReviewAnswer {
  id: string;
  reviewId: string;
  comment: string;
  createdAt: string;
  /** A deleted answer counts as none. */
  status: ProItemStatus;
}

/** A member's review of a professional. */
export interface ProProfileReview {
  id: string;
  profileId: string;
  /** The reviewer. */
  memberId: string;
  /** Out of five, with decimals. */
  rating5: number;
  comment: string;
  dateOfExperience: string;
  createdAt: string;
  status: ProItemStatus;
  answer?: ProProfileReviewAnswer;
  /** The reviewer's record, which the service doesn't send along. */
  user?: User;
}

export const normalizeReview = (review: ProProfileReview, user?: User): ProProfileReview => ({
  ...review,
  ...(user && { user }),
});

declare module '@/services/catalogue/Answers' {
  interface Answers {
    getProProfileReviewList: ProProfileReview[];
    reviewProProfile: ProProfileReview;
    postReviewAnswer: ProProfileReviewAnswer;
  }
}
