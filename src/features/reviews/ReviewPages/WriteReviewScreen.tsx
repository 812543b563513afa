import { useDispatch } from 'react-redux';
import { ReviewsSlice } from '@/domain/reviews/store/ReviewsSlice';
import { WEBVIEWS } from '@/links/addresses/WEBVIEWS';
import { getActionFromUrl } from '@/links/resolution/getActionFromUrl';
import { isNavigationAction, NavigationActions } from '@/navigation/actions';
import type { RouteParams } from '@/navigation/RouteParams';
import { useNavigation } from '@/navigation/useNavigation';
import { WebPageScreen } from '@/webview/WebPageScreen';

const { requestAdReviews, requestMemberReviews } = ReviewsSlice.actions;

type AdParams = RouteParams['CLASSIFIED_REVIEW_WEBVIEW'];
type MemberParams = RouteParams['MEMBER_REVIEW_WEBVIEW'];

const adReviewPage = ({ classifiedId: adId, classifiedOwnerId: adOwnerId, ...queryParams }: AdParams) => ({
  url: WEBVIEWS.REVIEW_CLASSIFIED({ adId, memberToId: adOwnerId, queryParams }),
  // The review also shows on the owner's profile, where the page may end.
  reloads: [requestAdReviews({ adOwnerId, adId }), requestMemberReviews({ memberToId: adOwnerId })],
});

const memberReviewPage = ({ memberId: memberToId, ...queryParams }: MemberParams) => ({
  url: WEBVIEWS.REVIEW_MEMBER({ memberToId, queryParams }),
  reloads: [requestMemberReviews({ memberToId })],
});

/** The site's page on which the review of an ad or of a member is written: the route says which. */
export default function WriteReviewScreen() {
  const dispatch = useDispatch();
  const { routeName, params } = useNavigation<'CLASSIFIED_REVIEW_WEBVIEW' | 'MEMBER_REVIEW_WEBVIEW'>().state;
  const { shouldNavigateToSeeReview, ...page } = params!;
  const { url, reloads } =
    routeName === 'CLASSIFIED_REVIEW_WEBVIEW' ? adReviewPage(page as AdParams) : memberReviewPage(page as MemberParams);

  function complete() {
    for (const reload of reloads) dispatch(reload);
    dispatch(NavigationActions.back());
  }

  async function seeReview(address: string) {
    const action = await getActionFromUrl(address);
    if (!action || !isNavigationAction(action)) return;
    complete();
    dispatch(action);
  }

  return (
    <WebPageScreen
      url={url}
      ends={[
        { on: 'qox_app_comment_indexmemberto', when: 'loaded', act: shouldNavigateToSeeReview ? seeReview : complete },
        { on: ['qox_app_ad_show', 'qox_app_member_show'], when: 'loaded', act: complete },
      ]}
    />
  );
}
