import { useEffect, useImperativeHandle, useInsertionEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { FramedBrowser, type ViewState } from './framedPage/FramedBrowser.web';
import type * as phone from './WebView';
import type { WebViewProps } from './WebViewProps';

/** Pages of the sandbox behave as on a phone. Any other is only shown, if it lets itself be framed. */
export const WebView: typeof phone.WebView = function WebView(props: WebViewProps) {
  const { ref, source, style, containerStyle, startInLoadingState, renderLoading, renderError } = props;
  const [viewState, setViewState] = useState<ViewState>(startInLoadingState ? 'loading' : 'shown');
  const host = useRef<View>(null);
  const browser = useRef<FramedBrowser>(null);

  const latestProps = useRef(props);
  useInsertionEffect(() => {
    latestProps.current = props;
  });

  useEffect(() => {
    const newBrowser = new FramedBrowser(
      host.current as unknown as HTMLElement,
      () => latestProps.current,
      setViewState,
    );
    browser.current = newBrowser;
    return () => newBrowser.close();
  }, []);

  // As on the phone, only a change of its content loads the source again.
  const request =
    source && 'uri' in source && source.uri && JSON.stringify({ url: source.uri, headers: source.headers });
  useEffect(() => {
    if (request) void browser.current?.load(JSON.parse(request));
  }, [request]);

  useImperativeHandle(ref, () => ({
    postMessage: (data) =>
      browser.current?.run(`dispatchEvent(new MessageEvent('message', ${JSON.stringify({ data })}))`),
    injectJavaScript: (script) => browser.current?.run(script),
    reload: () => browser.current?.reload(),
  }));

  return (
    <View style={[styles.filling, containerStyle]}>
      <View ref={host} testID="web-view" style={[styles.filling, style]} />
      {viewState === 'loading' && renderLoading?.()}
      {viewState === 'failed' && renderError?.(undefined, -1, '')}
    </View>
  );
};

const styles = StyleSheet.create({ filling: { flex: 1, overflow: 'hidden' } });
