import { memo } from 'react';
import { UserImage, type UserImageProps } from './UserImage';

export const RoundedUserImage = memo(function RoundedUserImage({
  size = 70,
  style,
  ...rest
}: UserImageProps & { size?: number }) {
  return <UserImage {...rest} style={[{ width: size, height: size, borderRadius: size / 2 }, style]} />;
});
