import { StyleSheet } from 'react-native';
import { Text } from '@/theme/Text';
import { COLORS } from '@/theme/tokens';

/** Heads a section of a professional's public page. */
export function ProSectionTitle({ children }: { children: string }) {
  return (
    <Text role="heading" size="h5" fontWeight={600} style={styles.title}>
      {children}
    </Text>
  );
}

const styles = StyleSheet.create({ title: { lineHeight: 26, color: COLORS.BLACK } });
