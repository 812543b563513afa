import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { Text } from '@/theme/Text';
import { METRICS } from '@/theme/tokens';

const LINE_COLOR = '#ebebed';
const LABEL_COLOR = '#a8acb9';

export function HorizontalSplitter({ label, style }: { label?: string; style?: StyleProp<ViewStyle> }) {
  return (
    <View style={[styles.splitter, style]}>
      <View style={styles.line} />
      {!!label && (
        <>
          <Text size="small" style={styles.label}>
            {label}
          </Text>
          <View style={styles.line} />
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  splitter: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    marginVertical: METRICS.SCALED.SPACING_24,
  },
  line: { flex: 1, height: 1, backgroundColor: LINE_COLOR },
  label: { paddingHorizontal: METRICS.SCALED.SPACING_16, color: LABEL_COLOR },
});
