/*
 * Gives tests a plain View for a web view, with mocked commands behind its ref.
 */
import { useImperativeHandle } from 'react';
import { View } from 'react-native';
import type { WebViewProps } from '@/platform/web/WebViewProps';

/**
 * Shared by every instance, so calls add up until the mocks are cleared.
 */
export const webViewCommands = { postMessage: jest.fn(), injectJavaScript: jest.fn(), reload: jest.fn() };

function WebView({ ref, ...props }: WebViewProps) {
  useImperativeHandle(ref, () => webViewCommands);
  // The testID comes last, so no prop overrides it.
  return <View {...props} testID="web-view" />;
}

export const webViewModule = { WebView };
