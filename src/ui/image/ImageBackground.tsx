/*
 * Draws a picture behind its children and swaps in a fallback when there is no usable source or
 * loading fails. `useResizedSourceUrl` yields the address of the sized copy, and `useErrorByUrl`
 * ties a failure to that address, so a new picture gets its own attempt.
 */
import { ImageBackground as LibraryBackground, type ImageBackgroundProps, type ImageProps } from 'expo-image';
import type { ImageTransform } from './buildImageUrl';
import fallbackNoImage from './fallback-noimage.webp';
import { isValidLocaleImage, isValidRemoteImage, type PictureSource } from './imageSources';
import { useErrorByUrl } from './useErrorByUrl';
import { useResizedSourceUrl } from './useResizedSourceUrl';

interface Props extends Omit<ImageBackgroundProps, 'source' | 'onError'> {
  source?: PictureSource;
  fallbackSource?: ImageProps['source'];
  transform?: ImageTransform;
  prefix?: string;
}

/** A picture behind its children, at the size that `transform` asks for. */
export function ImageBackground({ source, fallbackSource = fallbackNoImage, transform, prefix, ...rest }: Props) {
  const resizedSource = useResizedSourceUrl(source, { transform, prefix });
  // Only a packaged picture or a record with an address gets an id; without one, as for an
  // undefined source, the fallback is drawn.
  const sourceId = isValidLocaleImage(resizedSource)
    ? resizedSource
    : isValidRemoteImage(resizedSource)
      ? resizedSource.uri
      : undefined;
  const [hasFailed, setFailed] = useErrorByUrl(sourceId);
  const shownSource = hasFailed || !sourceId ? fallbackSource : resizedSource;
  return (
    <LibraryBackground accessibilityLabel="" draggable={false} {...rest} source={shownSource} onError={setFailed} />
  );
}
