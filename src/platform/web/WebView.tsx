import type { ComponentType } from 'react';
import { WebView as LibraryWebView } from 'react-native-webview';
import type { WebViewProps } from './WebViewProps';

export const WebView = LibraryWebView as ComponentType<WebViewProps>;
