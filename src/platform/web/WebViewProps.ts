import type { Ref } from 'react';
import type { WebViewProps as LibraryProps } from 'react-native-webview';

export interface WebViewHandle {
  /** The page hears it as a `message` event: on its document under Android, on its window under iOS. */
  postMessage(text: string): void;
  injectJavaScript(script: string): void;
  reload(): void;
}

export type WebViewProps = LibraryProps & { ref?: Ref<WebViewHandle> };

type Told<Name extends keyof LibraryProps> = Parameters<Extract<LibraryProps[Name], (event: never) => unknown>>[0];

/** Android leaves `isTopFrame` out, and asks neither about the first address nor about forms that are posted. */
export type LoadRequest = Told<'onShouldStartLoadWithRequest'>;
export type NavigationState = Told<'onNavigationStateChange'>;
/** Its `url` is the sender's; Android gives the origin alone. */
export type PageMessageEvent = Told<'onMessage'>;
