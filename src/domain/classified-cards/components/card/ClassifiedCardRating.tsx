/*
 * Draws one line with a star, an ad's average mark and its number of reviews. The mark is rounded
 * here; the count goes through the card's own texts, which choose its wording.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { IconRatingStar } from '@/theme/icons/IconRatingStar';
import { MAX_TIGHT_FONT_SCALE, Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import { ratingT } from '../texts';

interface Props {
  rating: { averageRating: number; count: number };
  style?: StyleProp<ViewStyle>;
}

/**
 * The mark is rounded to a tenth: 4.46 * 10 is 44.6, which rounds to 45 and shows as 4.5. A whole
 * mark such as 4 shows without a decimal.
 */
export function ClassifiedCardRating({ rating: { averageRating, count }, style }: Props) {
  return (
    <View style={[styles.line, style]}>
      <IconRatingStar size={16} color={COLORS.BRAND} />
      <Text size="small" fontWeight={600} maxFontSizeMultiplier={MAX_TIGHT_FONT_SCALE} style={styles.text}>
        {Math.round(averageRating * 10) / 10}
      </Text>
      <Text
        numberOfLines={1}
        size="small"
        fontWeight={400}
        maxFontSizeMultiplier={MAX_TIGHT_FONT_SCALE}
        style={[styles.text, styles.count]}
      >
        {`• ${ratingT('count', { count })}`}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: METRICS.SPACING_4 },
  text: { lineHeight: 20, color: COLORS.BLACK },
  count: { flexShrink: 1 },
});
