import { StyleSheet, View } from 'react-native';
import type { PictureItem } from '@/domain/classified/model/records/NewClassified';
import { METRICS, scale } from '@/theme/tokens';
import { AddTile, type Look } from '../AddTile';
import { previewT } from '../texts';
import type { PicturesByUri } from '../uploads/ClassifiedCreationPicturesSlice';
import { meanProgress } from '../uploads/uploadStates';
import { CounterTile, PreviewTile } from './previewTiles';

const COVER_HEIGHT = 194;

/** `rows` holds the slots under the cover. The last of them counts the pictures that have no slot of their own. */
const LAYOUTS = {
  new: { rows: [[1, 2]], gap: METRICS.SPACING_12, height: COVER_HEIGHT, emptyHeight: (COVER_HEIGHT * 2) / 3 },
  earlier: {
    rows: [
      [1, 2],
      [3, 4],
    ],
    gap: METRICS.SCALED.SPACING_12,
    height: scale(COVER_HEIGHT),
    emptyHeight: scale(COVER_HEIGHT),
  },
};

interface Props {
  look: Look;
  value: readonly PictureItem[];
  picturesByUri: PicturesByUri;
  onGoToCamera(): void;
  onGoToPhotoEdition(): void;
}

export function PicturesPreview({ look, value, picturesByUri, onGoToCamera, onGoToPhotoEdition }: Props) {
  const { rows, gap, height, emptyHeight } = LAYOUTS[look];
  const placeholder = { look, text: previewT('emptyListLabel'), onPress: onGoToCamera };
  if (!value.length) return <AddTile {...placeholder} showsText style={[styles.tile, { height: emptyHeight }]} />;

  function tileAt(slot: number) {
    const picture = value.at(slot);
    const style = [styles.tile, { height: slot ? height / 2 : height }];
    if (!picture) return <AddTile {...placeholder} style={style} />;
    if (slot < rows.length * 2)
      return <PreviewTile {...{ look, slot, picture, style }} upload={picturesByUri[picture.uri]} />;

    const hiddenPictures = value.slice(slot);
    const progress = meanProgress(hiddenPictures, picturesByUri);
    return <CounterTile {...{ look, hiddenPictures, progress, style }} onPress={onGoToPhotoEdition} />;
  }

  return (
    <View style={{ gap }}>
      {tileAt(0)}
      {rows.map((slots, row) => (
        <View key={row} style={[styles.row, { gap }]}>
          {slots.map((slot) => (
            <View key={slot} style={styles.half}>
              {tileAt(slot)}
            </View>
          ))}
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  tile: { borderRadius: 8, overflow: 'hidden' },
  row: { flexDirection: 'row' },
  half: { flex: 1 },
});
