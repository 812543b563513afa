/*
 * Draws one picture of the grid: a drag handle, the image with its upload progress and cover mark,
 * and at most one round button over the corner. In the new look the upload decides what is
 * offered: an error gives a delete button and stops dragging, a running upload gives no button,
 * and a ready picture gets its position badge and an options button. In the earlier look the tile
 * can be dragged whatever its upload does, and has an edit button. The tile keeps no state, and
 * reports presses through its two callbacks.
 */
import { StyleSheet, View } from 'react-native';
import Sortable from 'react-native-sortables';
import type { PictureItem } from '@/domain/classified/model/records/NewClassified';
import { IconRatingStar } from '@/theme/icons/IconRatingStar';
import { IconDragDrop, IconEdit, IconMore, IconTrash } from '@/theme/icons/icons';
import { COLORS, METRICS } from '@/theme/tokens';
import { UploadableImage } from '@/ui/image/UploadableImage';
import { Tag } from '@/ui/tag/Tag';
import { TAG_THEMES } from '@/ui/tag/TAG_THEMES';
import { RipplePressable } from '@/ui/touch/RipplePressable';
import type { Look } from '../AddTile';
import { TILE_COPY } from '../pictureAt';
import { PositionBadge } from '../PositionBadge';
import { previewT } from '../texts';
import type { ClassifiedCreationPicture } from '../uploads/ClassifiedCreationPicturesSlice';
import { isUploading, progressOf } from '../uploads/uploadStates';
import { optionsT, reorderT } from './texts';

/**
 * The width of the drag handle. The grid adds it to the column width and indents the add tile by
 * it, so the three must change together.
 */
export const HANDLE_ROOM = METRICS.GRID_20;

interface Props {
  look: Look;
  picture: PictureItem;
  /** 1 is the cover. */
  position: number;
  /**
   * Undefined when the owner's map holds no upload under the picture's uri.
   */
  upload?: ClassifiedCreationPicture;
  height: number;
  /**
   * Called by the options button in the new look and by the edit button in the earlier one.
   */
  onSelect(): void;
  /**
   * Called only by the delete button of a failed upload, so never in the earlier look.
   */
  onRemove(): void;
}

export function PictureTile({ look, picture, position, upload, height, onSelect, onRemove }: Props) {
  const isNew = look === 'new';
  // An error is ignored in the earlier look: there the tile stays draggable and shows no failure.
  const hasError = isNew && !!upload?.error;
  // Excludes both a failure and the earlier look, so the three buttons below can never overlap
  // although they share one corner.
  const isReady = isNew && !hasError && !isUploading(upload);

  // The group's label carries the position, so a screen reader can tell apart tiles whose buttons
  // have the same labels.
  return (
    <View role="group" aria-label={reorderT('picture', { position })}>
      <Sortable.Handle mode={hasError ? 'fixed-order' : 'draggable'} style={styles.tile}>
        <View style={styles.handle}>
          <IconDragDrop color={hasError ? COLORS.GREY_2 : COLORS.BLACK} />
        </View>
        <UploadableImage
          source={{ uri: picture.uri }}
          transform={TILE_COPY}
          progress={progressOf(upload)}
          hasError={hasError}
          style={[styles.picture, { height }, hasError && styles.failed]}
        >
          {isReady && <PositionBadge position={position} />}
          {isReady && position === 1 && (
            <View accessible role="img" aria-label={previewT('mainPicture')} style={[styles.disc, styles.star]}>
              <IconRatingStar size={16} color={COLORS.WARNING} />
            </View>
          )}
          {!isNew && position === 1 && (
            <View style={styles.tag}>
              <Tag isSmall tagTheme={TAG_THEMES.MAIN} />
            </View>
          )}
        </UploadableImage>
      </Sortable.Handle>

      {/* Outside the handle: a slow press on a button must not lift the tile. */}
      {isReady && (
        <RipplePressable
          aria-label={reorderT('options')}
          android_ripple={ROUND_RIPPLE}
          onPress={onSelect}
          style={styles.disc}
        >
          <IconMore />
        </RipplePressable>
      )}
      {hasError && (
        <RipplePressable
          aria-label={optionsT('delete')}
          android_ripple={ROUND_RIPPLE}
          onPress={onRemove}
          style={styles.disc}
        >
          <IconTrash size={16} color={COLORS.BLACK} />
        </RipplePressable>
      )}
      {!isNew && (
        <RipplePressable
          aria-label={optionsT('editPicture')}
          android_ripple={ROUND_RIPPLE}
          hitSlop={METRICS.SPACING_8}
          onPress={onSelect}
          style={[styles.disc, styles.small]}
        >
          <IconEdit size={12} color={COLORS.BLACK_OPACITY_70} />
        </RipplePressable>
      )}
    </View>
  );
}

const ROUND_RIPPLE = { borderless: true, radius: 18 };
const { SPACING_4, SPACING_8, GRID_36 } = METRICS;

/**
 * Later styles win in the arrays above: failed recolours the border of picture, and small shrinks
 * disc to 27 while keeping its corner radius. The extra 1 in the offsets of disc equals the border
 * width of the picture, which lies outside the handle's buttons. The star gets no such extra, as
 * it is a child of the image.
 */
const styles = StyleSheet.create({
  tile: { flexDirection: 'row', alignItems: 'center' },
  handle: { width: HANDLE_ROOM },
  picture: { flex: 1, borderRadius: 12, borderWidth: 1, borderColor: COLORS.GREY_1, backgroundColor: COLORS.GREY_1 },
  failed: { borderColor: COLORS.ERROR },
  disc: {
    position: 'absolute',
    top: SPACING_4 + 1,
    right: SPACING_4 + 1,
    width: GRID_36,
    height: GRID_36,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: GRID_36 / 2,
    backgroundColor: COLORS.WHITE,
  },
  star: { top: SPACING_4, left: SPACING_4 },
  small: { width: 27, height: 27 },
  tag: { position: 'absolute', top: SPACING_8, left: SPACING_8 },
});
