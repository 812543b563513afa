import { WEBVIEWS } from '@/links/addresses/WEBVIEWS';
import { useNavigationParam } from '@/navigation/useNavigationParam';
import { WebPageScreen } from '@/webview/WebPageScreen';

/** The site's page of the reviews that a member has received. */
export default function ProfileReviewListScreenWebView() {
  const vanity = useNavigationParam('PROFILE_REVIEW_LIST_SCREEN_WEB_VIEW', 'vanity');
  return <WebPageScreen url={vanity && WEBVIEWS.PROFILE_REVIEW_LIST(vanity)} />;
}
