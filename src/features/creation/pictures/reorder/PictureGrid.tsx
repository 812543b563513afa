/*
 * Lays the pictures and one add tile out in a sortable grid of two columns, and reports the order
 * that a drag leaves. The look picks the sizes and whether the add tile comes first or last. While
 * a tile is lifted, the grid renders from a snapshot of its data props; the end of the drag drops
 * that snapshot and hands the new order to the owner, which passes it back through the pictures
 * prop.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import Sortable from 'react-native-sortables';
import type { PictureItem } from '@/domain/classified/model/records/NewClassified';
import { METRICS, scale } from '@/theme/tokens';
import { AddTile, type Look } from '../AddTile';
import type { PicturesByUri } from '../uploads/ClassifiedCreationPicturesSlice';
import { HANDLE_ROOM, PictureTile } from './PictureTile';
import { reorderT } from './texts';

/**
 * One shared object: the renderer recognises it by identity and the end of a drag by its key, so
 * no picture may use that key.
 */
const ADD_TILE: PictureItem = { key: 'add_picture', type: 'creation', uri: '' };
/**
 * Five pictures and the add tile fill three rows of two. A sixth picture starts a fourth row and
 * turns scrolling on.
 */
const MAX_WITHOUT_SCROLLING = 5;
const MAX_WIDTH = 440;
const MARGIN = METRICS.SPACING_12;

const LAYOUTS = {
  new: { width: 140, height: 95, rowHeight: 95 + METRICS.SPACING_16, before: [], after: [ADD_TILE] },
  earlier: { width: scale(140), height: scale(95), rowHeight: scale(115), before: [ADD_TILE], after: [] },
};

interface Props {
  look: Look;
  pictures: PictureItem[];
  picturesByUri: PicturesByUri;
  onArrange(pictures: PictureItem[]): void;
  onAdd(): void;
  onSelect(picture: PictureItem): void;
  onRemove(picture: PictureItem): void;
}

/** Two columns of tiles, which a long press lifts. */
export function PictureGrid({ look, onArrange, onAdd, onSelect, onRemove, ...currentProps }: Props) {
  const { width, height, rowHeight, before, after } = LAYOUTS[look];
  // The grid stands still during a drag: a failure would lock the very tile that the finger holds.
  const [propsAtLifting, setPropsAtLifting] = useState<typeof currentProps>();
  const { pictures, picturesByUri } = propsAtLifting ?? currentProps;
  // The gap between the columns takes whatever two of them leave of this width, so it never falls
  // below SPACING_8.
  const gridWidth = Math.min(useWindowDimensions().width, MAX_WIDTH) - 2 * MARGIN;
  // Columns as wide as their tiles: one that changes column lands where it stays.
  const columnWidth = Math.min(HANDLE_ROOM + width, (gridWidth - METRICS.SPACING_8) / 2);

  function renderDraggableItem({ item, index }: { item: PictureItem; index: number }) {
    if (item === ADD_TILE) {
      // The fixed order keeps this tile at its end of the grid while the others are moved. Its
      // left padding stands in for the drag handle that it lacks, so it lines up with the images.
      return (
        <Sortable.Handle mode="fixed-order" style={styles.add}>
          <AddTile look={look} text={reorderT('add')} onPress={onAdd} style={[styles.addTile, { height }]} />
        </Sortable.Handle>
      );
    }
    // With the add tile first, the first picture has index 1 and gets 1 - 1 + 1 = 1. With the add
    // tile last, it gets 0 - 0 + 1 = 1.
    return (
      <PictureTile
        {...{ look, height }}
        picture={item}
        position={index - before.length + 1}
        upload={picturesByUri[item.uri]}
        onSelect={() => onSelect(item)}
        onRemove={() => onRemove(item)}
      />
    );
  }

  return (
    <ScrollView
      testID="picture-grid"
      scrollEnabled={pictures.length > MAX_WITHOUT_SCROLLING && !propsAtLifting}
      contentContainerStyle={styles.content}
    >
      <View style={{ width: gridWidth }}>
        <Sortable.Grid
          customHandle
          columns={2}
          columnGap={gridWidth - 2 * columnWidth}
          rowGap={rowHeight - height}
          enableActiveItemSnap={false}
          inactiveItemOpacity={1}
          data={[...before, ...pictures, ...after]}
          renderItem={renderDraggableItem}
          onDragStart={() => setPropsAtLifting(currentProps)}
          onDragEnd={({ data }) => {
            setPropsAtLifting(undefined);
            // This list comes from the snapshot: a picture that arrived during the drag is not in
            // it, so the owner has to find a place for it.
            onArrange(data.filter(({ key }) => key !== ADD_TILE.key));
          }}
        />
      </View>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  content: { flexGrow: 1, alignItems: 'center', paddingVertical: METRICS.SPACING_40 },
  add: { paddingLeft: HANDLE_ROOM },
  addTile: { borderRadius: 12 },
});
