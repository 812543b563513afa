/*
 * Gives a user image the shape of a disc, with a fixed size and a background colour.
 */
import { memo } from 'react';
import { COLORS } from '@/theme/tokens';
import { UserImage, type UserImageProps } from './UserImage';

export const RoundedUserImage = memo(function RoundedUserImage({
  size = 70,
  style,
  ...rest
}: UserImageProps & { size?: number }) {
  // The colour shows until the portrait has come.
  const discStyle = { width: size, height: size, borderRadius: size / 2, backgroundColor: COLORS.GREY_1 };
  // The caller's style comes last and can override the disc.
  return <UserImage {...rest} style={[discStyle, style]} />;
});
