/*
 * Puts a clock before the time that has passed since a date, worded in the app's language and with
 * a capital at the start, as in "Il y a 3 jours".
 */
import { StyleSheet, View, type ViewProps } from 'react-native';
import { capitalizeSentence } from '@/core/capitalizeSentence';
import { formatFromNow } from '@/i18n/dates/relativeTime';
import { IconClockOutline } from '@/theme/icons/icons';
import { Text } from '@/theme/Text';
import { COLORS, METRICS, scale } from '@/theme/tokens';

/** How long ago an ad went up. */
export function DisplayDate({ date, style }: Pick<ViewProps, 'style'> & { date: string }) {
  // The caller's style comes last and so can override the row's own layout.
  return (
    <View style={[styles.row, style]}>
      <IconClockOutline size={scale(14)} color={COLORS.GREY_3} />
      <Text size="small" style={styles.text}>
        {capitalizeSentence(formatFromNow(date))}
      </Text>
    </View>
  );
}

/**
 * The text may shrink, so a long wording wraps beside the clock instead of running out of the row.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: METRICS.SPACING_8 },
  text: { flexShrink: 1, color: COLORS.GREY_3 },
});
