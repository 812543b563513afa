import type * as phone from './captureView';

/** A browser has no files, and draws the page again with a library that is too large to load with the screen. */
export const captureView: typeof phone.captureView = async (view) => {
  const { captureRef } = await import('react-native-view-shot');
  return captureRef(view, { format: 'jpg', quality: 0.9, result: 'data-uri' });
};
