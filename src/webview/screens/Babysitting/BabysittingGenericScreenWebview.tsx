import { useRef } from 'react';
import { WEBVIEWS } from '@/links/addresses/WEBVIEWS';
import { useNavigationParam } from '@/navigation/useNavigationParam';
import type { WebViewHandle } from '@/platform/web/WebViewProps';
import { handlePageMessage } from '../../embedded/handlePageMessage';
import { InnovationGenericWebview } from '../../embedded/InnovationGenericWebview';
import { t } from './texts';
import { useBabysittingMessages } from './useBabysittingMessages';

const UNKNOWN_MESSAGE = 'Unknown message received from BabysittingGenericScreen Webview';

export default function BabysittingGenericScreenWebview() {
  const path = useNavigationParam('BABYSITTING_GENERIC_WEB_VIEW', 'path') ?? '/';
  const page = useRef<WebViewHandle>(null);
  const messages = useBabysittingMessages((message) => page.current?.postMessage(JSON.stringify(message)));
  return (
    <InnovationGenericWebview
      ref={page}
      initialUrl={`${WEBVIEWS.BABYSITTING}/${path.replace(/^\/+/, '')}`}
      errorMessage={{ title: t('errorMessage.title'), content: t('errorMessage.content') }}
      onMessage={({ nativeEvent }) => handlePageMessage(messages, nativeEvent.data, UNKNOWN_MESSAGE)}
    />
  );
}
