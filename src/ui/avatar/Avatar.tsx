/*
 * Draws a member's portrait, or a default drawing by gender when there is no picture URL. The URL
 * decides alone: a picture that fails to load is left to the image's own fallback, chosen here by
 * gender.
 */
import { memo } from 'react';
import { View, type ImageStyle, type StyleProp } from 'react-native';
import type { Person } from '@/core/member/normalizePerson';
import { DefaultManAvatar } from '@/theme/illustrations/DefaultManAvatar';
import { DefaultWomanAvatar } from '@/theme/illustrations/DefaultWomanAvatar';
import { RoundedUserImage } from './RoundedUserImage';
import { GENDER_TYPE } from './UserImage';

export type AvatarPerson = Pick<Person, 'gender' | 'pictureUrl'>;

interface Props {
  person: AvatarPerson;
  size: number;
  style?: StyleProp<ImageStyle>;
  /**
   * Passed on through `rest`, so it matters only when there is a picture.
   */
  isAutoResizeEnabled?: boolean;
}

export const Avatar = memo(function Avatar({ person: { gender, pictureUrl }, size, style, ...rest }: Props) {
  if (pictureUrl) {
    // Any gender but `female` falls back to the man.
    const fallbackGender = gender === 'female' ? GENDER_TYPE.WOMAN : GENDER_TYPE.MAN;
    return (
      <RoundedUserImage {...rest} source={{ uri: pictureUrl }} gender={fallbackGender} size={size} style={style} />
    );
  }
  // Here an unknown gender draws neither: an empty view with the caller's style remains.
  return (
    <View style={style}>
      {gender === 'male' && <DefaultManAvatar size={size} />}
      {gender === 'female' && <DefaultWomanAvatar size={size} />}
    </View>
  );
});
