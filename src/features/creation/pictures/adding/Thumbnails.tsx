import { useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import type { PictureItem } from '@/domain/classified/model/records/NewClassified';
import { IconCircleRemove } from '@/theme/icons/icons';
import { COLORS, METRICS } from '@/theme/tokens';
import { TOUCH } from '@/tracking/TOUCH';
import { ImageBackground } from '@/ui/image/ImageBackground';
import { TILE_COPY } from '../pictureAt';
import { CameraButton } from './CameraButton';

/** Over the foot of the preview, with the newest picture in sight. */
export function Thumbnails(props: { pictures: readonly PictureItem[]; onRemove(picture: PictureItem): void }) {
  const strip = useRef<ScrollView>(null);
  return (
    <ScrollView
      ref={strip}
      horizontal
      showsHorizontalScrollIndicator={false}
      onContentSizeChange={() => strip.current?.scrollToEnd({ animated: false })}
      style={styles.strip}
      contentContainerStyle={styles.thumbnails}
    >
      {props.pictures.map((picture) => (
        <View key={picture.key} style={styles.place}>
          <ImageBackground source={{ uri: picture.uri }} transform={TILE_COPY} style={styles.thumbnail} />
          <CameraButton
            name="remove"
            label={TOUCH.AD_CREATION_CAMERA_DELETE_PICTURE}
            onPress={() => props.onRemove(picture)}
            style={styles.remove}
          >
            <IconCircleRemove />
          </CameraButton>
        </View>
      ))}
    </ScrollView>
  );
}

const { SPACING_12, SPACING_16, GRID_40, GRID_64 } = METRICS;

const styles = StyleSheet.create({
  strip: { position: 'absolute', left: 0, right: 0, bottom: SPACING_12 },
  thumbnails: { paddingLeft: SPACING_16 },
  place: { paddingTop: SPACING_16, paddingRight: SPACING_16 },
  thumbnail: {
    width: GRID_64,
    height: GRID_64,
    overflow: 'hidden',
    borderRadius: 8,
    borderWidth: 2,
    borderColor: COLORS.WHITE,
  },
  remove: { position: 'absolute', top: 0, right: 0, minWidth: GRID_40, minHeight: GRID_40 },
});
