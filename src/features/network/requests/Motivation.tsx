/*
 * Shows the text in a grey panel, between curly quotes that are added here, so callers pass the
 * bare words.
 */
import { StyleSheet, View } from 'react-native';
import { Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';

/** What a member wrote to ask for a sponsorship. */
export const Motivation = ({ text }: { text: string }) => (
  <View style={styles.panel}>
    <Text size="small" style={styles.text}>{`“${text}”`}</Text>
  </View>
);

const styles = StyleSheet.create({
  panel: { padding: METRICS.SPACING_12, borderRadius: 8, backgroundColor: COLORS.GREY_1 },
  text: { lineHeight: 20, color: COLORS.BLACK },
});
