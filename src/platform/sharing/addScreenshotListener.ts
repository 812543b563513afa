import * as ScreenCapture from 'expo-screen-capture';

export const addScreenshotListener = (listener: () => void): { remove(): void } =>
  ScreenCapture.addScreenshotListener(listener);
