import { useRef } from 'react';
import { useDispatch } from 'react-redux';
import { openInBrowser } from '@/links/resolution/openInBrowser';
import { useNavigation } from '@/navigation/useNavigation';
import { useNavigationParam } from '@/navigation/useNavigationParam';
import { WebPageScreen } from '../WebPageScreen';
import { WebScreenMoreMenu } from '../WebScreenMoreMenu';

export default function GenericWebViewScreen() {
  const url = useNavigationParam('CUSTOM_WEBVIEW', 'webviewUrl');
  const title = useNavigationParam('CUSTOM_WEBVIEW', 'title');
  const staysOnOwnSite = useNavigationParam('CUSTOM_WEBVIEW', 'staysOnOwnSite');
  const dispatch = useDispatch();
  const navigation = useNavigation();
  const isAwaitingPage = useRef(true);

  function showInBrowser(address: string) {
    const action = openInBrowser(address);
    if (action) dispatch(action);
    // The first address was only a redirect: the member would come back to a spinner.
    if (isAwaitingPage.current) navigation.goBack();
    isAwaitingPage.current = false;
  }

  return (
    <WebPageScreen
      url={url}
      title={title}
      right={!!url && <WebScreenMoreMenu initialUrl={url} />}
      enableAutomaticDeeplink
      onLoad={() => void (isAwaitingPage.current = false)}
      onForeignPage={staysOnOwnSite ? showInBrowser : undefined}
    />
  );
}
