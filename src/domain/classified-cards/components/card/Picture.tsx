/*
 * Stacks all that lies on an ad's photograph: a tint, a tag, the heart, the number of pictures and
 * the veil of a paused ad. The frame has a fixed height and clips its children to the rounded
 * corners. The heart comes in as a ready element, so this code holds no favorite state.
 */
import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { IconShield } from '@/theme/icons/icons';
import { Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import { AppImage } from '@/ui/image/AppImage';
import { Tag } from '@/ui/tag/Tag';
import type { TagTheme } from '@/ui/tag/TAG_THEMES';
import { t } from '../texts';
import { IMAGE_HEIGHT, IMAGE_RADIUS } from './cardSizes';

const TRANSFORM = { provider: 'twicpics', resize: 500 } as const;
// From 8 % to 16 %: a white photograph keeps its edge against the page.
const TINT = [`${COLORS.BLACK}14`, `${COLORS.BLACK}29`] as const;
/**
 * The tint keeps its lighter colour down to 40 % of the height, then darkens towards the lower
 * edge.
 */
const TINT_START = { x: 0.5, y: 0.4 };

interface Props {
  pictureUrl: string;
  tag?: TagTheme;
  heart: ReactNode;
  /**
   * Zero, like a missing number, draws no badge.
   */
  imageCount?: number;
  isPaused?: boolean;
}

export function Picture({ pictureUrl, tag, heart, imageCount = 0, isPaused }: Props) {
  // Later children lie above earlier ones. The veil must stay last to cover the tag, the heart and
  // the count.
  return (
    <View style={styles.frame}>
      <AppImage source={{ uri: pictureUrl }} transform={TRANSFORM} style={styles.picture} />
      <LinearGradient colors={TINT} start={TINT_START} style={styles.tint} />
      {tag && (
        <View style={styles.corners}>
          <Tag isSmall tagTheme={tag} />
          <View style={styles.besideTag} />
        </View>
      )}
      <View style={styles.heart}>{heart}</View>
      {imageCount > 0 && <PictureCount count={imageCount} />}
      {isPaused && (
        <View style={styles.pause}>
          <IconShield size={42} color={COLORS.WHITE} />
          <Text size="small" fontWeight={600} style={styles.white}>
            {t('paused')}
          </Text>
        </View>
      )}
    </View>
  );
}

/** Lies in the lower right corner of a picture. */
export function PictureCount({ count }: { count: number }) {
  // Hidden from screen readers, which would otherwise read out a bare number.
  return (
    <View aria-hidden style={styles.count}>
      <Text size="tiny" fontWeight={600} style={styles.white}>
        {count}
      </Text>
    </View>
  );
}

const EDGE = METRICS.SPACING_8;

/**
 * The empty box beside the tag keeps the heart's place free. When a long tag leaves no room for
 * both, the box wraps to a second line, and wrap-reverse puts that line on top, so the tag moves
 * down and clears the heart.
 */
const styles = StyleSheet.create({
  frame: { height: IMAGE_HEIGHT, borderRadius: IMAGE_RADIUS, overflow: 'hidden', backgroundColor: COLORS.GREY_1 },
  picture: { width: '100%', height: IMAGE_HEIGHT },
  tint: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
  // A tag that has no room beside the heart goes below it.
  corners: {
    position: 'absolute',
    top: EDGE,
    left: EDGE,
    right: EDGE,
    flexDirection: 'row',
    flexWrap: 'wrap-reverse',
    alignItems: 'flex-end',
    columnGap: EDGE,
    rowGap: METRICS.SPACING_4,
  },
  besideTag: { width: METRICS.GRID_24, height: METRICS.GRID_24 },
  // As large as the heart's touch area: on a phone none reaches beyond its parent.
  heart: { position: 'absolute', top: 0, right: 0, padding: EDGE, paddingLeft: 12, paddingBottom: 12 },
  count: {
    position: 'absolute',
    right: EDGE,
    bottom: EDGE,
    minWidth: METRICS.GRID_24,
    paddingVertical: METRICS.SPACING_2,
    paddingHorizontal: METRICS.SPACING_8,
    borderRadius: METRICS.GRID_12,
    backgroundColor: `${COLORS.BLACK}99`,
  },
  pause: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    gap: METRICS.SPACING_8,
    padding: EDGE,
    backgroundColor: COLORS.BLACK_OPACITY_70,
  },
  white: { color: COLORS.WHITE, textAlign: 'center' },
});
