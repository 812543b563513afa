import { useNavigationParam } from '@/navigation/useNavigationParam';
import { WebPageScreen } from '../WebPageScreen';
import { WebScreenMoreMenu } from '../WebScreenMoreMenu';

export default function GenericWebViewScreen() {
  const url = useNavigationParam('CUSTOM_WEBVIEW', 'webviewUrl');
  const title = useNavigationParam('CUSTOM_WEBVIEW', 'title');
  return (
    <WebPageScreen
      url={url}
      title={title}
      right={!!url && <WebScreenMoreMenu initialUrl={url} />}
      enableAutomaticDeeplink
    />
  );
}
