import { StyleSheet, View } from 'react-native';
import { Text, type TextProps } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import { RichText } from './RichText';

/** Lines that may hold markup, each after a dot. */
export function Bullets({ lines, size }: { lines: string[] } & Pick<TextProps, 'size'>) {
  const textStyle = [styles.text, size === 'small' && styles.small];
  return (
    <View role="list" style={styles.list}>
      {lines.map((line) => (
        <View key={line} role="listitem" style={styles.row}>
          <Text aria-hidden size={size} style={textStyle}>
            •
          </Text>
          <RichText size={size} style={[textStyle, styles.line]}>
            {line}
          </RichText>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  list: { gap: METRICS.SPACING_8 },
  row: { flexDirection: 'row', gap: METRICS.SPACING_8 },
  text: { lineHeight: 24, color: COLORS.BLACK },
  small: { lineHeight: 20 },
  line: { flex: 1 },
});
