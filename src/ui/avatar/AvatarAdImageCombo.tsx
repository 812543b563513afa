/*
 * Combines an ad's picture with the member's avatar in a square of the given size. The exported
 * component picks one of three drawings by what is known; both smaller pieces take the full size
 * when they stand alone and a share of it when combined.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { COLORS } from '@/theme/tokens';
import { AppImage, type AppImageProps } from '../image/AppImage';
import { Avatar, type AvatarPerson } from './Avatar';

/**
 * The gender is needed: without one, `Avatar` would draw an empty view.
 */
const UNKNOWN_PERSON: AvatarPerson = { gender: 'male' };
const PICTURE_SHARE = 0.675;

interface Props {
  person: AvatarPerson;
  classifiedImage: AppImageProps['source'];
  size: number;
}

/** What a conversation or a review is about and with whom, as far as either is known. */
export function AvatarAdImageCombo({ person, classifiedImage, size }: Partial<Props> & { size: number }) {
  if (!classifiedImage) return <Avatar person={person ?? UNKNOWN_PERSON} size={size} />;
  if (!person) return <AdPicture source={classifiedImage} size={size} />;
  return <ClassifiedAndUserImage person={person} classifiedImage={classifiedImage} size={size} />;
}

/** The member, in a white ring, over the lower right corner of the ad. */
const ClassifiedAndUserImage = memo(function ClassifiedAndUserImage({ person, classifiedImage, size }: Props) {
  // At size 80 each picture measures 54. The ad covers 0 to 54 and the avatar 26 to 80, so they
  // overlap by 28 in both directions.
  const pictureSize = size * PICTURE_SHARE;
  // At 54 the ring is 5.4 wide. The negative offsets equal the padding, so the ring sticks out of
  // the square while the avatar ends at its edge.
  const ring = pictureSize / 10;
  return (
    <View style={{ width: size, height: size }}>
      <AdPicture source={classifiedImage} size={pictureSize} />
      <View style={[styles.ring, { right: -ring, bottom: -ring, padding: ring, borderRadius: pictureSize }]}>
        <Avatar person={person} size={pictureSize} />
      </View>
    </View>
  );
});

function AdPicture({ source, size }: Pick<AppImageProps, 'source'> & { size: number }) {
  return <AppImage source={source} style={[styles.picture, { width: size, height: size }]} />;
}

const styles = StyleSheet.create({
  picture: { borderRadius: 4, backgroundColor: COLORS.GREY_1 },
  ring: { position: 'absolute', backgroundColor: COLORS.WHITE },
});
