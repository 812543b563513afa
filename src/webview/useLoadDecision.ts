import { useRef } from 'react';
import { NewFeaturesEnum } from '@/flags/NewFeaturesEnum';
import { useFeatureFlag } from '@/flags/useFeatureFlag';
import { decodeAgain } from '@/links/addresses/decodeAgain';
import { queryOf } from '@/links/addresses/query';
import { isQuorvelUrl } from '@/links/isQuorvelUrl';
import { isKnownRoute } from '@/links/routes/isKnownRoute';
import { isRoute } from '@/links/routes/isRoute';
import { pathOf } from '@/links/routes/pathOf';
import type { LoadRequest } from '@/platform/web/WebViewProps';
import { trackQvlEvent } from '@/tracking/trackQvlEvent';
import { openLinkedScreen } from './openLinkedScreen';

const SIGN_IN_PATH = /^\/[a-z]{2}\/(login|connexion)$/;

interface Rules {
  initialUrl: string;
  enableAutomaticDeeplink?: boolean;
  askCaller?(request: LoadRequest): boolean;
  onForeignPage?(url: string): void;
}

/** The path of the page that an address shows in the end: the redirect route stands for the page that it leads to. */
function pagePathOf(url: string) {
  const target = isRoute('webview_redirect', url) && queryOf(url).get('redirect');
  return pathOf(target ? decodeAgain(target) : url);
}

/** Whether the web view may go to an address, by a load or through the page's router. */
export function useLoadDecision({ initialUrl, enableAutomaticDeeplink, askCaller, onForeignPage }: Rules) {
  const isDeeplinkUsed = useFeatureFlag(NewFeaturesEnum.WEBVIEW_AUTOMATIC_DEEPLINK)?.isUsed;
  const hasMetSignIn = useRef(false);

  return function mayLoad(request: LoadRequest) {
    const { url, isTopFrame } = request;
    if (isTopFrame === false) return true;
    // Ahead of the rules that go by the path: any site can copy a path.
    if (onForeignPage && !isQuorvelUrl(url)) {
      onForeignPage(url);
      return false;
    }
    if (pagePathOf(url) === pagePathOf(initialUrl)) return true;

    if (!hasMetSignIn.current && SIGN_IN_PATH.test(pathOf(url) ?? '')) {
      hasMetSignIn.current = true;
      trackQvlEvent('general - webview disconnected login error');
    }

    if (isRoute('webview_redirect', url)) return true;
    if (askCaller) return askCaller(request);

    const hasScreen = enableAutomaticDeeplink && isDeeplinkUsed && isQuorvelUrl(url) && isKnownRoute(url);
    if (hasScreen) void openLinkedScreen(url);
    return !hasScreen;
  };
}
