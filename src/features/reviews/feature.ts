import { feature } from '@/core/feature';

const writeReview = () => import('./ReviewPages/WriteReviewScreen');

export const reviewsFeature = feature({
  screens: {
    LIST_REVIEWS_SCREEN: () => import('./ReviewList/ListReviewsScreen'),
    REPLY_REVIEW_SCREEN: () => import('./ReplyReview/ReplyReviewScreen'),
    ADD_BOOKING_REVIEW_SCREEN: () => import('./BookingReview/AddBookingReviewScreen'),
    CLASSIFIED_REVIEW_WEBVIEW: writeReview,
    MEMBER_REVIEW_WEBVIEW: writeReview,
    PROFILE_REVIEW_LIST_SCREEN_WEB_VIEW: () => import('./ReviewPages/ProfileReviewListScreenWebView'),
    PRO_PROFILE_MANAGE_REVIEW: () => import('./ProReviewHub/ProProfileManageReviewsScreen'),
    PRO_PROFILE_ALL_REVIEW_LIST: () => import('./ProReviewList/ProProfileAllReviewList'),
    PRO_PROFILE_ADD_REVIEW_SCREEN: () => import('./ProReviewForm/ProProfileAddReviewScreen'),
    FIND_MEMBER_PRO_PROFILE_SCREEN: () => import('./MemberSearch/SearchMemberScreen'),
    CURRENT_USER_PRO_PROFILE_RELATIVES_LIST: () => import('./SponsorList/SponsorListScreen'),
  },
});
