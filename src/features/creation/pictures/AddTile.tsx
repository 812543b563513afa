/*
 * Draws a pressable tile with a dashed border where a picture can be added. The look decides icon,
 * colours and direction: the new one sets a download icon beside bold brand text, the earlier one
 * an add icon above text that appears only on request.
 */
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { IconAdd, IconDownload } from '@/theme/icons/icons';
import { Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import { TOUCH } from '@/tracking/TOUCH';
import { BackgroundRippleColor } from '@/ui/touch/BackgroundRippleColor';
import { TrackedPressable } from '@/ui/touch/TrackedPressable';

/** A feature flag chooses between two presentations of an ad's pictures. */
export type Look = 'new' | 'earlier';

interface Props {
  look: Look;
  /**
   * Also the button's accessible name, so it is needed even when it isn't drawn.
   */
  text: string;
  /** The earlier look is otherwise its icon alone. */
  showsText?: boolean;
  onPress(): void;
  /**
   * Comes last in the style list, so size or border values given by the parent win over the tile's
   * own.
   */
  style: StyleProp<ViewStyle>;
}

/** The dashed place of a picture to come. */
export function AddTile({ look, text, showsText, onPress, style }: Props) {
  const isNew = look === 'new';
  return (
    <TrackedPressable
      aria-label={text}
      label={TOUCH.AD_CREATION_ADD_PICTURE}
      backgroundRippleColor={BackgroundRippleColor.WHITE}
      onPress={() => onPress()}
      style={[styles.tile, isNew && styles.row, style]}
    >
      {isNew ? <IconDownload color={COLORS.BRAND} /> : <IconAdd backgroundColor={COLORS.GREY_1} />}
      {(isNew || showsText) && (
        <Text fontWeight={isNew ? 700 : undefined} style={{ color: isNew ? COLORS.BRAND : COLORS.BLACK }}>
          {text}
        </Text>
      )}
    </TrackedPressable>
  );
}

const styles = StyleSheet.create({
  tile: {
    alignItems: 'center',
    justifyContent: 'center',
    gap: METRICS.SPACING_8,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: COLORS.GREY_2,
  },
  row: { flexDirection: 'row', borderColor: COLORS.BRAND },
});
