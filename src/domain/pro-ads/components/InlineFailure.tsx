import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import { TOUCH } from '@/tracking/TOUCH';
import { Button } from '@/ui/button/Button';
import { t } from '@/ui/screen/texts';

/** One line in the place of a figure that couldn't be loaded. */
export function InlineFailure({ onRetry, style }: { onRetry(): unknown; style?: StyleProp<ViewStyle> }) {
  return (
    <View role="alert" style={[styles.row, style]}>
      <Text size="small" style={styles.text}>
        {t('failed.title')}
      </Text>
      <Button type="secondary" size="small" text={t('retry')} label={TOUCH.RETRY} onPress={() => onRetry()} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    alignContent: 'center',
    gap: METRICS.SPACING_8,
  },
  text: { lineHeight: 20, color: COLORS.NEUTRAL_DARK_GRAY },
});
