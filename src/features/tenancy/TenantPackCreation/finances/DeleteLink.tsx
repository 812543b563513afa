import { StyleSheet } from 'react-native';
import { Text } from '@/theme/Text';
import { COLORS } from '@/theme/tokens';
import { TrackedTouchableOpacity } from '@/ui/touch/TrackedTouchableOpacity';

export function DeleteLink({ text, onPress }: { text: string; onPress(): void }) {
  return (
    <TrackedTouchableOpacity hitSlop={12} onPress={() => onPress()} style={styles.link}>
      <Text size={14} fontWeight={600} style={styles.delete}>
        {text}
      </Text>
    </TrackedTouchableOpacity>
  );
}

const styles = StyleSheet.create({
  link: { alignSelf: 'flex-start' },
  delete: { lineHeight: 20, color: COLORS.ERROR },
});
