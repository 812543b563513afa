import type { Ref } from 'react';
import type { WebViewProps as LibraryProps } from 'react-native-webview';

export interface WebViewHandle {
  /** The page hears it as a `message` event: on its document under Android, on its window under iOS. */
  postMessage(text: string): void;
  injectJavaScript(script: string): void;
  reload(): void;
}

export type WebViewProps = LibraryProps & { ref?: Ref<WebViewHandle> };

type EventOf<Name extends keyof LibraryProps> = Parameters<Extract<LibraryProps[Name], (event: never) => unknown>>[0];

/** Android leaves `isTopFrame` out, and asks neither about the first address nor about forms that are posted. */
export type LoadRequest = EventOf<'onShouldStartLoadWithRequest'>;
export type NavigationState = EventOf<'onNavigationStateChange'>;
/** Its `url` is the sender's; Android gives the origin alone. */
export type PageMessageEvent = EventOf<'onMessage'>;
