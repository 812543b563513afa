/*
 * Draws a pressable row with a picture and a title, as filler for lists. The picture is derived
 * from the title, so a row needs no image of its own.
 */
import { StyleSheet } from 'react-native';
import { Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import { AppImage } from '../image/AppImage';
import { TrackedPressable } from '../touch/TrackedPressable';
import { samplePicture } from './samplePicture';

/** An ad, roughly, for the pages that show lists. */
export function SampleRow({ title, onPress }: { title: string; onPress?(): void }) {
  // The title is percent-encoded before it goes into the picture's URI: "a b" becomes "a%20b".
  return (
    <TrackedPressable testID="row" onPress={onPress} style={styles.row}>
      <AppImage source={{ uri: samplePicture(encodeURIComponent(title)) }} style={styles.picture} />
      <Text fontWeight={600} style={styles.title}>
        {title}
      </Text>
    </TrackedPressable>
  );
}

/**
 * The picture's size is fixed, and the title takes the width that is left.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: METRICS.SPACING_16,
    paddingHorizontal: METRICS.SPACING_24,
    paddingVertical: METRICS.SPACING_8,
  },
  picture: { width: 96, height: 72, borderRadius: 8, backgroundColor: COLORS.GREY_1 },
  title: { flex: 1, color: COLORS.BLACK },
});
