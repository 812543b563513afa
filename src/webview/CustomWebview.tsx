import { use, useEffect, useImperativeHandle, useRef, useState } from 'react';
import { KeyboardAvoidingView, StyleSheet } from 'react-native';
import { isIos } from '@/core/flavour';
import { NewFeaturesEnum } from '@/flags/NewFeaturesEnum';
import { useFeatureFlag } from '@/flags/useFeatureFlag';
import { isQuorvelUrl } from '@/links/isQuorvelUrl';
import { isRoute } from '@/links/routes/isRoute';
import { device } from '@/platform/device/device';
import { WebView } from '@/platform/web/WebView';
import type { PageMessageEvent, WebViewHandle, WebViewProps } from '@/platform/web/WebViewProps';
import { COLORS } from '@/theme/tokens';
import { IsFramedContext } from '@/ui/screen/ScreenFrame';
import { navigationBridge } from './bridge/navigationBridge';
import { navigationRequestOf } from './bridge/navigationRequestOf';
import { PageFailure } from './PageFailure';
import { PageLoader } from './PageLoader';
import { useHeldCookies } from './useHeldCookies';
import { useLoadDecision } from './useLoadDecision';
import { useMemberRequest } from './useMemberRequest';
import { useOutsideLinks } from './useOutsideLinks';
import { useTracePerf } from './useTracePerf';

export interface CustomWebviewProps extends WebViewProps {
  initialUrl: string;
  /** A link to a page that has a screen opens that screen. Without effect beside `onShouldStartLoadWithRequest`. */
  enableAutomaticDeeplink?: boolean;
  /** With it no page of another site is loaded: the caller gets its address. */
  onForeignPage?(url: string): void;
  backgroundColor?: string;
  loaderColor?: string;
}

/** Every web page inside the application. Its `onMessage` hears the service's own pages only. */
export function CustomWebview({
  ref,
  initialUrl,
  enableAutomaticDeeplink,
  onForeignPage,
  backgroundColor = COLORS.WHITE,
  loaderColor,
  style,
  injectedJavaScript,
  onShouldStartLoadWithRequest: askCaller,
  ...callerProps
}: CustomWebviewProps) {
  const webView = useRef<WebViewHandle>(null);
  const [handle] = useState<WebViewHandle>(() => ({
    postMessage: (text) => webView.current?.postMessage(text),
    injectJavaScript: (script) => webView.current?.injectJavaScript(script),
    reload: () => webView.current?.reload(),
  }));
  useImperativeHandle(ref, () => handle, [handle]);
  // An Android web view whose renderer has died can't be used again.
  const [crashes, setCrashes] = useState(0);
  // The library takes a server's breakdown for a page like any other: a blank one, or a gateway's.
  const [brokenUrl, setBrokenUrl] = useState<string>();

  useHeldCookies();
  const trace = useTracePerf('webviewLoadingDuration');
  useEffect(() => trace.startTrace(), [trace]);

  const request = useMemberRequest(initialUrl);
  const mayLoad = useLoadDecision({ initialUrl, enableAutomaticDeeplink, askCaller, onForeignPage });
  const exitProps = useOutsideLinks(request.isOnOwnPage, (load) => mayLoad(load) && request.mayFollow(load), askCaller);
  const asksBeforeNavigating = !!useFeatureFlag(NewFeaturesEnum.WEBVIEW_PROXY_NEXT_JS_NAVIGATION)?.isUsed;
  const script = isQuorvelUrl(initialUrl)
    ? `${injectedJavaScript ?? ''}\n;${navigationBridge(asksBeforeNavigating)}`
    : injectedJavaScript;

  function handleMessage(event: PageMessageEvent) {
    const { data, ...page } = event.nativeEvent;
    if (!isQuorvelUrl(page.url)) return;
    callerProps.onMessage?.(event);

    const navigationRequest = navigationRequestOf(data);
    if (!navigationRequest) return;
    const allowWebViewNavigation = mayLoad({
      ...page,
      url: navigationRequest.url,
      navigationType: 'other',
      isTopFrame: true,
    });
    handle.postMessage(JSON.stringify({ requestId: navigationRequest.requestId, allowWebViewNavigation }));
  }

  function retry() {
    setBrokenUrl(undefined);
    handle.reload();
  }

  // A screen's frame keeps clear of the keyboard already.
  const avoidsKeyboard = !use(IsFramedContext) && isIos() && device.isTablet;

  return (
    <KeyboardAvoidingView behavior="padding" enabled={avoidsKeyboard} style={styles.container}>
      <WebView
        key={crashes}
        source={request.source}
        basicAuthCredential={request.basicAuthCredential}
        javaScriptEnabled
        domStorageEnabled
        thirdPartyCookiesEnabled
        // Android would tell every page where the member is, without a question.
        geolocationEnabled={request.isOnOwnPage}
        scalesPageToFit
        // The library translates its word for this speed under iOS only, and Android crashes on the word.
        decelerationRate={0.998}
        automaticallyAdjustContentInsets={false}
        startInLoadingState
        renderLoading={() => <PageLoader color={loaderColor} />}
        renderError={() => <PageFailure onRetry={handle.reload} />}
        onContentProcessDidTerminate={handle.reload}
        onRenderProcessGone={() => {
          request.setHasArrived(false);
          setCrashes(crashes + 1);
        }}
        {...callerProps}
        ref={webView}
        style={[style, { backgroundColor }]}
        injectedJavaScript={script}
        onMessage={handleMessage}
        {...exitProps}
        onNavigationStateChange={(state) => {
          request.noteAddress(state.url);
          if (!isRoute('webview_redirect', state.url)) callerProps.onNavigationStateChange?.(state);
        }}
        onLoad={(event) => {
          request.setHasArrived(true);
          callerProps.onLoad?.(event);
        }}
        onError={(event) => {
          request.setHasArrived(false);
          callerProps.onError?.(event);
        }}
        onHttpError={(event) => {
          if (event.nativeEvent.statusCode >= 500) setBrokenUrl(initialUrl);
          callerProps.onHttpError?.(event);
        }}
        onLoadEnd={(event) => {
          trace.stopTraceIfActive();
          callerProps.onLoadEnd?.(event);
        }}
      />
      {brokenUrl === initialUrl && <PageFailure onRetry={retry} />}
    </KeyboardAvoidingView>
  );
}

const styles = StyleSheet.create({ container: { flex: 1 } });
