import { useLayoutEffect } from 'react';
import { useDispatch } from 'react-redux';
import { StatusType } from '@/core/StatusType';
import { useEffectEvent } from '@/core/useEffectEvent';
import { useTypedSelector } from '@/core/useTypedSelector';
import {
  navigateToClassifiedReviewWebview,
  navigateToListReviewScreen,
  navigateToReplyReviewScreen,
} from '@/navigation/destinations/reviews';
import type { Review } from '../model/Review';
import { ReviewsSelectors, ReviewsSlice } from '../store/ReviewsSlice';
import { useFreshReviews } from './useFreshReviews';

const PREVIEW_SIZE = 3;

/** Loads an ad's reviews unless they are held. `preview` is what a `ReviewsView` on the ad's page shows of them. */
export function useAdReviews(adId: string, adOwnerId: string) {
  const dispatch = useDispatch();
  const storedReviews = useTypedSelector((state) => ReviewsSelectors.adReviews(state, { adId }));
  const status = useTypedSelector((state) => ReviewsSelectors.requestAdReviewsStatus(state, { adId }));
  const qualities = useTypedSelector((state) => ReviewsSelectors.houseQualities(state, { adId }));
  const rating = useTypedSelector((state) => ReviewsSelectors.adRating(state, { adId }));

  const load = () => void dispatch(ReviewsSlice.actions.requestAdReviews({ adOwnerId, adId }));
  const loadOnce = useEffectEvent(() => adId && status !== StatusType.RESOLVED && load());
  useLayoutEffect(() => void loadOnce(), [adId, adOwnerId]);
  useFreshReviews((state) => ReviewsSelectors.adReviewList(state, { adId }), load);

  const reviews = storedReviews ?? [];
  return {
    status,
    // Under reviews that are held it doesn't show. An empty list may be about to get the viewer's own.
    isLoading: status === StatusType.PENDING && !reviews.length,
    isHeld: !!storedReviews,
    hasMoreReviews: reviews.length > PREVIEW_SIZE,
    load,
    openList: () => dispatch(navigateToListReviewScreen({ type: 'ad', adOwnerId, adId })),
    preview: {
      reviews: reviews.slice(0, PREVIEW_SIZE),
      totalReviews: reviews.length,
      qualities: qualities?.length ? qualities.slice(0, PREVIEW_SIZE) : undefined,
      rating,
      hasTitles: false,
      shouldShowAdImage: false,
      addReviewAction: () =>
        dispatch(navigateToClassifiedReviewWebview({ classifiedOwnerId: adOwnerId, classifiedId: adId })),
      onReply: (review: Review) => dispatch(navigateToReplyReviewScreen({ review, memberToId: adOwnerId })),
      onReportSuccessCallback: load,
    },
  };
}
