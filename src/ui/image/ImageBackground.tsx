import { ImageBackground as Background, type ImageBackgroundProps, type ImageProps } from 'expo-image';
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
  const resized = useResizedSourceUrl(source, { transform, prefix });
  const identity = isValidLocaleImage(resized) ? resized : isValidRemoteImage(resized) ? resized.uri : undefined;
  const [hasFailed, setFailed] = useErrorByUrl(identity);
  const shown = hasFailed || !identity ? fallbackSource : resized;
  return <Background accessibilityLabel="" draggable={false} {...rest} source={shown} onError={setFailed} />;
}
