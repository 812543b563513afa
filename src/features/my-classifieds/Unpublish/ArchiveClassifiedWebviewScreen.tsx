import { useDispatch } from 'react-redux';
import { ClassifiedDetailsSlice } from '@/domain/classified/store/details/ClassifiedDetailsSlice';
import { isQuorvelUrl } from '@/links/isQuorvelUrl';
import { isRoute } from '@/links/routes/isRoute';
import { navigateToClassifieds } from '@/navigation/destinations/classifieds';
import { useNavigation } from '@/navigation/useNavigation';
import type { WebPageEnd } from '@/webview/webPageEnds';
import { WebPageScreen } from '@/webview/WebPageScreen';
import { WebScreenMoreMenu } from '@/webview/WebScreenMoreMenu';

/** The site's page that takes an ad offline. */
export default function ArchiveClassifiedWebviewScreen() {
  const dispatch = useDispatch();
  const { webviewUrl, title, slug = '' } = useNavigation<'UNPUBLISH_CLASSIFIED_WEBVIEW'>().state.params ?? {};

  const archivedEnd: WebPageEnd = {
    // Without a page before it, the site has sent the member straight to the ad, and nothing was done.
    on: (url, { canGoBack }) => !!canGoBack && isRoute('qox_app_ad_show', url) && isQuorvelUrl(url),
    act() {
      dispatch(navigateToClassifieds());
      // What is held of the ad still says that it is online.
      dispatch(ClassifiedDetailsSlice.actions.remove({ slug }));
    },
  };

  return (
    <WebPageScreen
      url={webviewUrl}
      title={title}
      ends={[archivedEnd]}
      right={!!webviewUrl && <WebScreenMoreMenu initialUrl={webviewUrl} />}
    />
  );
}
