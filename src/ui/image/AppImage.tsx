import { isValidLocaleImage } from './imageSources';
import { ImageView } from './ImageView';
import { NetworkImage, type NetworkImageProps } from './NetworkImage';

export type AppImageProps = NetworkImageProps;

/** Draws every picture that is no icon or illustration. */
export function AppImage(props: AppImageProps) {
  // The image service's options stay behind: a view would take `transform` for its own.
  const { source, transform, ...rest } = props;
  return isValidLocaleImage(source) ? <ImageView {...rest} source={source} /> : <NetworkImage {...props} />;
}
