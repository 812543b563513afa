import { StyleSheet } from 'react-native';
import { Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import { Separator } from '@/ui/layout/Separator';
import { TrackedTouchableOpacity } from '@/ui/touch/TrackedTouchableOpacity';

export function FooterAction({ text, onPress }: { text: string; onPress?(): void }) {
  return (
    <TrackedTouchableOpacity hitSlop={METRICS.SPACING_12} onPress={() => onPress?.()}>
      <Text fontWeight={600} style={styles.action}>
        {text}
      </Text>
    </TrackedTouchableOpacity>
  );
}

export const FooterLine = () => <Separator style={styles.line} />;

const styles = StyleSheet.create({
  action: { lineHeight: 24, color: COLORS.BRAND },
  line: { flex: 1, alignSelf: 'center', marginVertical: 0, marginHorizontal: 0 },
});
