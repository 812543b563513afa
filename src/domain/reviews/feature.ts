import { by, latestFor } from '@/core/bindings';
import { feature } from '@/core/feature';
import { ReviewsSlice } from './store/ReviewsSlice';
import {
  getAdReviews,
  getOwnBookingReview,
  getQuestionsForReview,
  getReviewsToMember,
  replyReview,
  sendReview,
} from './tasks/reviewRequests';

const { actions } = ReviewsSlice;

export const reviews = feature({
  slices: [ReviewsSlice],
  bindings: [
    latestFor(actions.requestMemberReviews, by('memberToId'), getReviewsToMember, 'membership'),
    latestFor(actions.requestAdReviews, by('adId'), getAdReviews, 'membership'),
    latestFor(actions.sendReview, by('unicityId'), sendReview, 'membership'),
    latestFor(actions.replyReview, by('id'), replyReview, 'membership'),
    latestFor(actions.requestOwnBookingReview, by('bookingId'), getOwnBookingReview, 'membership'),
    latestFor(actions.requestQuestions, by('bookingId'), getQuestionsForReview, 'membership'),
  ],
});
