import { useDispatch } from 'react-redux';
import { isAndroid } from '@/core/flavour';
import { onNewDeeplinkUrl } from '@/core/session/bootstrapActions';
import { openUrl } from '@/links/outside/browserActions';
import { isHttpLink, isSchemeLink } from '@/links/resolution/linkKinds';
import type { LoadRequest, WebViewProps } from '@/platform/web/WebViewProps';

type Decision = (request: LoadRequest) => boolean;

const EVERY_ORIGIN = ['*'];

/** Card forms and banks' checks fill their frames with these. */
const PAGE_MADE_ADDRESS = /^(about|blob|data):/i;

/**
 * Left alone, the library hands every address that is no web page to the system, whichever page or frame asks, and
 * Android does the same for a new window. With these props they all come to us.
 */
export function useOutsideLinks(isOnOwnPage: boolean, mayLoadPage: Decision, askCaller?: Decision) {
  const dispatch = useDispatch();

  function leave(request: LoadRequest) {
    const { url, isTopFrame } = request;
    if (!isHttpLink(url) && isTopFrame !== false && askCaller?.(request) === false) return;
    const isOwnLink = isSchemeLink(url) && isOnOwnPage && isTopFrame !== false;
    dispatch(isOwnLink ? onNewDeeplinkUrl({ initialUrl: url }) : openUrl(url));
  }

  return {
    originWhitelist: EVERY_ORIGIN,
    onShouldStartLoadWithRequest(request) {
      if (isHttpLink(request.url)) return mayLoadPage(request);
      if (PAGE_MADE_ADDRESS.test(request.url)) return true;
      leave(request);
      return false;
    },
    // iOS loads a new window's address in this view, after asking as for any other.
    onOpenWindow: isAndroid()
      ? ({ nativeEvent }) => leave({ url: nativeEvent.targetUrl, isTopFrame: true } as LoadRequest)
      : undefined,
  } satisfies WebViewProps;
}
