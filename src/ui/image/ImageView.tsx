import { Image, type ImageProps } from 'expo-image';
import type { Ref } from 'react';

export interface ImageViewProps extends ImageProps {
  ref?: Ref<Image>;
}

/** Without a label, a picture is decoration and is not read aloud. */
export function ImageView({ 'aria-label': ariaLabel, accessibilityLabel, alt, ...rest }: ImageViewProps) {
  const label = ariaLabel ?? accessibilityLabel ?? alt ?? '';
  return <Image accessible={!!label} accessibilityLabel={label} draggable={false} {...rest} />;
}
