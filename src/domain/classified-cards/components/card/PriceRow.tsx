/*
 * Draws a card's price, with the price before a discount struck through ahead of it. The current
 * price is markup and goes through RichText, while the struck one is plain text.
 */
import { StyleSheet, View } from 'react-native';
import { MAX_TITLE_FONT_SCALE, Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import type { RichTextOptions } from '@/ui/text/parseRichText';
import { RichText } from '@/ui/text/RichText';

interface Props {
  /** Markup. */
  line: string;
  /** The price before a discount. */
  struckPrice?: string;
  options?: RichTextOptions;
}

export function PriceRow({ line, struckPrice, options }: Props) {
  // A line that sets nothing in bold is the price itself.
  const weight = line.includes('<b>') ? 400 : 600;
  // Only a line without a bold part is heavy throughout; otherwise the tags alone pick out the
  // amount. An empty struck price draws nothing, and the line may then use the full width. Beside
  // a struck price it's the line that shrinks, onto two lines at most.
  return (
    <View style={styles.row}>
      {!!struckPrice && (
        <Text size="small" maxFontSizeMultiplier={MAX_TITLE_FONT_SCALE} style={styles.struck}>
          {struckPrice}
        </Text>
      )}
      <RichText
        testID="price"
        numberOfLines={2}
        size="small"
        fontWeight={weight}
        maxFontSizeMultiplier={MAX_TITLE_FONT_SCALE}
        options={options}
        style={styles.line}
      >
        {line}
      </RichText>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: METRICS.SPACING_4, marginTop: METRICS.SPACING_4 },
  struck: { flexShrink: 0, lineHeight: 20, color: COLORS.NEUTRAL_400, textDecorationLine: 'line-through' },
  line: { flexShrink: 1, lineHeight: 20, color: COLORS.BLACK },
});
