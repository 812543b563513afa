import { StyleSheet } from 'react-native';
import { Text } from '@/theme/Text';
import { COLORS } from '@/theme/tokens';

/** Heads a section of a professional's public page, or with `size="h4"` of their dashboard. */
export function ProSectionTitle({ children, size = 'h5' }: { children: string; size?: 'h4' | 'h5' }) {
  return (
    <Text role="heading" size={size} fontWeight={600} style={styles.title}>
      {children}
    </Text>
  );
}

const styles = StyleSheet.create({ title: { lineHeight: 26, color: COLORS.BLACK } });
