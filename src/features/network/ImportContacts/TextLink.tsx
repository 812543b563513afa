import { StyleSheet } from 'react-native';
import { COLORS, METRICS } from '@/theme/tokens';
import { ClickableText } from '@/ui/text/ClickableText';

export const TextLink = ({ text, onPress }: { text: string; onPress(): void }) => (
  <ClickableText fontWeight={600} onPress={onPress} style={styles.link}>
    {text}
  </ClickableText>
);

const styles = StyleSheet.create({
  link: { alignSelf: 'center', paddingVertical: METRICS.SPACING_12, lineHeight: 20, color: COLORS.BRAND },
});
