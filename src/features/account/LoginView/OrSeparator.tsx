import { StyleSheet, View } from 'react-native';
import { Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import { t } from './texts';

export function OrSeparator() {
  return (
    <View style={styles.row}>
      <View style={styles.line} />
      <Text size="small" style={styles.text}>
        {t('orSeparator')}
      </Text>
      <View style={styles.line} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: METRICS.SPACING_16 },
  line: { flex: 1, height: 1, backgroundColor: COLORS.GREY_2 },
  text: { color: COLORS.NEUTRAL_DARK_GRAY },
});
