import { destination } from '../destination';
import type { Refined } from '../FeatureTypes';
import type { RouteParams } from '../RouteParams';

/** Any further field, such as a `rating`, goes into the query of the page. */
type ReviewPage = {
  comment?: string;
  shouldNavigateToSeeReview?: boolean;
  [field: string]: string | number | boolean | undefined;
};

declare module '../RouteParams' {
  interface RouteParams {
    LIST_REVIEWS_SCREEN: { type: 'member'; memberId: string } | { type: 'ad'; adOwnerId: string; adId: string };
    REPLY_REVIEW_SCREEN: { review: Refined<'Review', object>; memberToId: string };
    CLASSIFIED_REVIEW_WEBVIEW: ReviewPage & { classifiedId: string; classifiedOwnerId: string };
    MEMBER_REVIEW_WEBVIEW: ReviewPage & { memberId: string };
    PROFILE_REVIEW_LIST_SCREEN_WEB_VIEW: { vanity: string };
  }
}

/** Pushes: the same list may lie under a reply that is being written. */
export const navigateToListReviewScreen = destination('LIST_REVIEWS_SCREEN', { by: 'push', params: 'asGiven' });

export const navigateToReplyReviewScreen = destination('REPLY_REVIEW_SCREEN', {
  key: ({ review }) => review.id,
  params: 'asGiven',
});

const withEveryField = <Page extends ReviewPage>(page: Page) => ({
  comment: undefined,
  shouldNavigateToSeeReview: undefined,
  ...page,
});

export const navigateToClassifiedReviewWebview = destination('CLASSIFIED_REVIEW_WEBVIEW', {
  key: ({ classifiedId }) => classifiedId,
  params: withEveryField<RouteParams['CLASSIFIED_REVIEW_WEBVIEW']>,
});

export const navigateToMemberReviewWebview = destination('MEMBER_REVIEW_WEBVIEW', {
  key: ({ memberId }) => memberId,
  params: withEveryField<RouteParams['MEMBER_REVIEW_WEBVIEW']>,
});
