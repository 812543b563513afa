import { StyleSheet } from 'react-native';
import { Text } from '@/theme/Text';
import { COLORS } from '@/theme/tokens';

export function ClassifiedTitle({ title }: { title?: string | null }) {
  if (!title) return null;
  return (
    <Text role="heading" size="h3" fontWeight={700} style={styles.title}>
      {title}
    </Text>
  );
}

const styles = StyleSheet.create({ title: { lineHeight: 32, color: COLORS.BLACK } });
