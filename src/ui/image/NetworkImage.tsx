import type { ImageLoadEventData, ImageProps } from 'expo-image';
import { useRef, useState } from 'react';
import { PixelRatio, StyleSheet, type ImageStyle, type LayoutChangeEvent } from 'react-native';
import { NewFeaturesEnum } from '@/flags/NewFeaturesEnum';
import { useFeatureFlag } from '@/flags/useFeatureFlag';
import { imageRecyclingKey } from '@/platform/drawing/imageRecyclingKey';
import type { ImageTransform } from './buildImageUrl';
import fallbackNoImage from './fallback-noimage.webp';
import { imageSizeStep } from './imageSizeStep';
import { isValidRemoteImage, type PictureSource } from './imageSources';
import { ImageSourceStorage } from './ImageSourceStorage';
import { ImageView } from './ImageView';
import { useErrorByUrl } from './useErrorByUrl';
import { usePreviewSourceUrl } from './usePreviewSourceUrl';
import { useResizedSourceUrl } from './useResizedSourceUrl';
import { useSourceBlurHash } from './useSourceBlurHash';
import { useSourceKey } from './useSourceKey';

export interface NetworkImageProps extends Omit<ImageProps, 'source'> {
  source?: PictureSource;
  /** Shown after a failure, unless the caller deals with it in an `onError` of its own. */
  fallbackSource?: ImageProps['source'];
  transform?: ImageTransform;
  /** Measures the view when its style has no width in points. Without it, the feature flag decides. */
  isAutoResizeEnabled?: boolean;
  /** Whether a smaller, or a larger, copy that is already loaded may stand in meanwhile. */
  allowUpScale?: boolean;
  allowDownScale?: boolean;
  prefix?: string;
}

/** The width to ask the image service for, in device pixels, of a picture drawn `width` points wide. */
const useResizeMax = ({ width }: { width?: number }) =>
  width ? imageSizeStep(PixelRatio.getPixelSizeForLayoutSize(width)) : undefined;

export function NetworkImage({
  source,
  fallbackSource = fallbackNoImage,
  transform,
  isAutoResizeEnabled,
  allowUpScale = true,
  allowDownScale = true,
  prefix,
  placeholder: givenPlaceholder,
  onLayout,
  onLoad,
  ...rest
}: NetworkImageProps) {
  const flag = useFeatureFlag(NewFeaturesEnum.APP_IMAGE_AUTO_RESIZE);
  const enableAutoResizeMax = isAutoResizeEnabled ?? !!flag?.isUsed;
  const [laidOutWidth, setLaidOutWidth] = useState<number>();
  const styleWidth = StyleSheet.flatten(rest.style as ImageStyle | undefined)?.width;
  const fixedWidth = typeof styleWidth === 'number' ? styleWidth : 0;
  const resizeMax = useResizeMax({ width: fixedWidth || laidOutWidth });

  const key = useSourceKey(source, prefix);
  const resizedSource = useResizedSourceUrl(source, { resizeMax, enableAutoResizeMax, transform, prefix });
  const url = isValidRemoteImage(resizedSource) ? resizedSource.uri : undefined;
  const sourceId = url ?? (typeof source === 'string' ? source : undefined);
  const [hasFailed, setFailed] = useErrorByUrl(sourceId);
  // The view reports no failure for a record without an address.
  const showsFallback = hasFailed || (isValidRemoteImage(source) && !source.uri);

  const loadedKey = useRef<string>(undefined);
  const previewSource = usePreviewSourceUrl(key, { allowUpScale, allowDownScale, resizeMax });
  const blurhash = useSourceBlurHash(givenPlaceholder ? undefined : source, {
    prefix,
    isStillWanted: () => loadedKey.current !== key,
  });

  function measure(event: LayoutChangeEvent) {
    // A screen that is hidden measures 0 in a browser, and its pictures should stay.
    const { width } = event.nativeEvent.layout;
    if (enableAutoResizeMax && !fixedWidth && width) setLaidOutWidth(width);
    onLayout?.(event);
  }

  function storeLoadedCopy(event: ImageLoadEventData) {
    if (url) loadedKey.current = key;
    if (url && key && resizeMax && !showsFallback) ImageSourceStorage.add(key, resizeMax, url);
    onLoad?.(event);
  }

  // With automatic resizing, a copy that fails leaves its placeholder.
  function handleError() {
    if (!enableAutoResizeMax || !key) setFailed();
  }

  return (
    <ImageView
      onError={handleError}
      recyclingKey={imageRecyclingKey(key ?? sourceId ?? undefined, previewSource?.uri ?? blurhash?.blurhash)}
      placeholderContentFit="cover"
      {...rest}
      placeholder={givenPlaceholder ?? previewSource ?? blurhash}
      onLayout={measure}
      onLoad={storeLoadedCopy}
      source={showsFallback ? fallbackSource : resizedSource}
    />
  );
}
