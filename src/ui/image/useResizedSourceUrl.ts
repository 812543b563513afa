import type { ImageProps } from 'expo-image';
import { useMemo } from 'react';
import { buildImageUrl, type ImageTransform } from './buildImageUrl';
import { IMAGE_SIZING_STEP } from './imageSizeStep';
import { isValidRemoteImage, type PictureSource } from './imageSources';

interface Options {
  resizeMax?: number;
  /** Nothing is asked of the service until `resizeMax` is known. */
  enableAutoResizeMax?: boolean;
  transform?: ImageTransform;
  prefix?: string;
}

function resizedUrl(uri: string, { resizeMax, enableAutoResizeMax, transform, prefix }: Options) {
  const options = { provider: 'twicpics', output: 'webp', step: IMAGE_SIZING_STEP, resizeMax, ...transform } as const;
  const resized = buildImageUrl(uri, options, prefix);
  if (!resized) return uri;
  return enableAutoResizeMax && !resizeMax ? undefined : resized;
}

/** The source to load: the same record for as long as its address is. */
export function useResizedSourceUrl(source: PictureSource, options: Options) {
  const isRemote = isValidRemoteImage(source);
  const uri = isRemote && source.uri ? resizedUrl(source.uri, options) : undefined;
  const resized = useMemo(() => ({ uri }), [uri]);
  return isRemote ? resized : (source as ImageProps['source']);
}
