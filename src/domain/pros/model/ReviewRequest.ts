/** A professional's request to a member for a review, as it is sent. */
export interface NewReviewRequest {
  /** Looked up by the vanity where the caller doesn't have it. */
  memberId?: string;
  vanity: string;
  message: string;
  profileId: string;
  status: 'pending';
}

export interface ReviewRequest {
  /** The member who was asked. */
  memberId: string;
}

declare module '@/services/catalogue/Answers' {
  interface Answers {
    getProProfileReviewRequestList: ReviewRequest[];
  }
}
