/*
 * Draws one dot per slide and colours the current one. To a screen reader the row is a single
 * image labelled with the position, so the dots aren't read one by one.
 */
import { StyleSheet, View } from 'react-native';
import { COLORS, METRICS, scale } from '@/theme/tokens';
import { t } from './texts';

/** A row of `size` dots, of which the one at `index` is the current one. */
export function ScrollIndicator({ index = 0, size = 0 }: { index?: number; size?: number }) {
  // False for an empty row or an index out of range, such as 0 of 0: no dot is coloured then, and
  // no position is announced.
  const hasCurrent = index >= 0 && index < size;
  return (
    <View
      accessible={hasCurrent}
      {...(hasCurrent && { role: 'img', 'aria-label': t('position', { page: index + 1, size }) })}
      style={styles.row}
    >
      {Array.from({ length: size }, (_, dot) => (
        <View key={dot} style={[styles.dot, dot === index && styles.current]} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    width: '100%',
    height: METRICS.SCALED.GRID_8,
  },
  dot: {
    width: scale(6),
    height: scale(6),
    marginHorizontal: METRICS.SPACING_2,
    borderRadius: scale(10),
    backgroundColor: COLORS.GREY_2,
  },
  current: { backgroundColor: COLORS.BRAND },
});
