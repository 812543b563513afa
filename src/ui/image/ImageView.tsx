import { Image, type ImageProps } from 'expo-image';
import type { ComponentProps, Ref } from 'react';
import Animated from 'react-native-reanimated';

const AnimatedImage = Animated.createAnimatedComponent(Image);

export interface ImageViewProps extends Omit<ImageProps, 'style'> {
  style?: ComponentProps<typeof AnimatedImage>['style'];
  ref?: Ref<Image>;
}

/** The image view, which takes animated styles too. Without a label, a picture is decoration and is not read aloud. */
export function ImageView({ 'aria-label': ariaLabel, accessibilityLabel, alt, ...rest }: ImageViewProps) {
  const label = ariaLabel ?? accessibilityLabel ?? alt ?? '';
  return <AnimatedImage accessible={!!label} accessibilityLabel={label} draggable={false} {...rest} />;
}
