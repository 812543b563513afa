/*
 * Draws a small number on a see-through dark pill; its absolute position keeps it out of the
 * tile's layout.
 */
import { StyleSheet, View } from 'react-native';
import { Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';

/** A picture's place in the ad, from 1, in the lower right corner of its tile. */
export function PositionBadge({ position }: { position: number }) {
  return (
    <View style={styles.badge}>
      <Text size="tiny" fontWeight={700} style={styles.figure}>
        {position}
      </Text>
    </View>
  );
}

const { SPACING_2, SPACING_8, GRID_24 } = METRICS;

/**
 * The `66` appended to black is a hexadecimal opacity, 102 of 255 or 40 %. This works only while
 * the colour token is a six-digit hex value.
 */
const styles = StyleSheet.create({
  badge: {
    position: 'absolute',
    right: SPACING_8,
    bottom: SPACING_8,
    minWidth: GRID_24,
    paddingVertical: SPACING_2,
    paddingHorizontal: SPACING_8,
    borderRadius: GRID_24,
    backgroundColor: `${COLORS.BLACK}66`,
  },
  figure: { lineHeight: 16, textAlign: 'center', color: COLORS.WHITE },
});
