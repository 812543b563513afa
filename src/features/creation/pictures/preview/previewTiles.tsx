import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import type { PictureItem } from '@/domain/classified/model/records/NewClassified';
import { IconRatingStar } from '@/theme/icons/IconRatingStar';
import { IconWarning } from '@/theme/icons/icons';
import { ROOM_FOR_TAILS, Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import { ImageBackground } from '@/ui/image/ImageBackground';
import { UploadableImage } from '@/ui/image/UploadableImage';
import { ProgressBar } from '@/ui/progress/ProgressBar';
import { Tag } from '@/ui/tag/Tag';
import { TAG_THEMES } from '@/ui/tag/TAG_THEMES';
import { RipplePressable } from '@/ui/touch/RipplePressable';
import type { Look } from '../AddTile';
import { COVER_COPY, TILE_COPY } from '../pictureAt';
import { PositionBadge } from '../PositionBadge';
import { previewT } from '../texts';
import type { ClassifiedCreationPicture } from '../uploads/ClassifiedCreationPicturesSlice';
import { progressOf } from '../uploads/uploadStates';

interface Tile {
  look: Look;
  style: StyleProp<ViewStyle>;
}

interface PreviewProps extends Tile {
  /** 0 is the cover. */
  slot: number;
  picture: PictureItem;
  upload?: ClassifiedCreationPicture;
}

export function PreviewTile({ look, slot, picture, upload, style }: PreviewProps) {
  const isCover = slot === 0;
  return (
    <UploadableImage
      source={{ uri: picture.uri }}
      transform={isCover ? COVER_COPY : TILE_COPY}
      progress={progressOf(upload)}
      style={style}
    >
      {!!upload?.error && <View style={styles.errorBorder} />}
      <View style={[styles.marks, !isCover && styles.tight]}>
        {isCover && (look === 'new' ? <CoverLabel /> : <Tag tagTheme={TAG_THEMES.MAIN_PICTURE} />)}
        {!!upload?.error && <ErrorPicture text={upload.error} isSmall={!isCover} />}
      </View>
      {look === 'new' && <PositionBadge position={slot + 1} />}
    </UploadableImage>
  );
}

const CoverLabel = () => (
  <View style={styles.coverLabel}>
    <IconRatingStar size={16} color={COLORS.WARNING} />
    <Text size="tiny" fontWeight={700} style={styles.black}>
      {previewT('mainPicture')}
    </Text>
  </View>
);

/** A small tile has room for the whole text only in smaller letters and without the icon. */
const ErrorPicture = ({ text, isSmall }: { text: string; isSmall: boolean }) => (
  <View style={styles.errorBox}>
    <Text size={isSmall ? 12 : 14} numberOfLines={isSmall ? 5 : 3} style={[styles.errorText, isSmall && styles.dense]}>
      {text}
    </Text>
    {!isSmall && <IconWarning size={14} color={COLORS.ERROR_DARK} />}
  </View>
);

interface CounterProps extends Tile {
  hiddenPictures: readonly PictureItem[];
  progress: number;
  onPress(): void;
}

export function CounterTile({ look, hiddenPictures, progress, onPress, style }: CounterProps) {
  const isNew = look === 'new';
  const isRunning = progress > 0 && progress < 100;
  return (
    <RipplePressable onPress={() => onPress()} style={[styles.counter, style]}>
      {isNew && (
        <ImageBackground source={{ uri: hiddenPictures[0].uri }} transform={TILE_COPY} style={StyleSheet.absoluteFill}>
          <View style={styles.darkVeil} />
        </ImageBackground>
      )}
      <Text size={19} fontWeight={600} style={[styles.count, isNew && styles.white]}>
        {previewT('showMorePicture', { count: hiddenPictures.length })}
      </Text>
      {isRunning && (
        <View style={[styles.bar, !isNew && styles.lightVeil]}>
          <ProgressBar value={progress} />
        </View>
      )}
    </RipplePressable>
  );
}

const { SPACING_4, SPACING_8, SPACING_12, SCALED } = METRICS;

const styles = StyleSheet.create({
  marks: { alignItems: 'flex-start', gap: SPACING_8, padding: SPACING_12 },
  tight: { padding: SPACING_4 },
  coverLabel: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACING_4,
    paddingVertical: SPACING_4,
    paddingHorizontal: SPACING_8,
    borderRadius: 4,
    backgroundColor: COLORS.WHITE,
  },
  errorBorder: { ...StyleSheet.absoluteFill, borderWidth: 2, borderRadius: 8, borderColor: COLORS.ERROR },
  errorBox: {
    alignSelf: 'stretch',
    flexDirection: 'row',
    alignItems: 'center',
    gap: SCALED.SPACING_8,
    padding: SCALED.SPACING_4,
    borderRadius: 5,
    backgroundColor: COLORS.ERROR_LIGHT,
  },
  errorText: { flex: 1, lineHeight: 18, color: COLORS.BLACK },
  dense: { ...ROOM_FOR_TAILS, lineHeight: 14 },
  counter: { alignItems: 'center', justifyContent: 'center', backgroundColor: COLORS.GREY_1 },
  count: { textAlign: 'center', color: COLORS.BLACK },
  darkVeil: { flex: 1, backgroundColor: `${COLORS.BLACK}80` },
  bar: { ...StyleSheet.absoluteFill, justifyContent: 'flex-end' },
  lightVeil: { backgroundColor: `${COLORS.WHITE}80` },
  white: { color: COLORS.WHITE },
  black: { color: COLORS.BLACK },
});
