import { StyleSheet } from 'react-native';
import { Text } from '@/theme/Text';
import { COLORS } from '@/theme/tokens';

/** Some labels end in a space of their own. */
export const LabelledFact = ({ label, value }: { label: string; value: string }) => (
  <Text selectable style={styles.text}>
    <Text fontWeight={600}>{label}</Text>
    {/\s$/.test(label) ? value : ` ${value}`}
  </Text>
);

const styles = StyleSheet.create({ text: { lineHeight: 24, color: COLORS.BLACK } });
