import { Image, type ImageProps } from 'expo-image';
import { isBlurhash } from './isBlurhash';

/** Other members' phones make these texts, and the native view ends the application over a broken one. */
const isDrawable = (placeholder: ImageProps['placeholder']) =>
  typeof placeholder !== 'object' || !placeholder || !('blurhash' in placeholder) || isBlurhash(placeholder.blurhash);

/** Without a label, a picture is decoration and is not read aloud. */
export function ImageView({ 'aria-label': ariaLabel, accessibilityLabel, alt, placeholder, ...rest }: ImageProps) {
  const label = ariaLabel ?? accessibilityLabel ?? alt ?? '';
  return (
    <Image
      accessible={!!label}
      accessibilityLabel={label}
      draggable={false}
      {...rest}
      placeholder={isDrawable(placeholder) ? placeholder : undefined}
    />
  );
}
