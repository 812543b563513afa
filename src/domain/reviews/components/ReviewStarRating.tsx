import { StyleSheet, View, type ViewProps } from 'react-native';
import { Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import { Stars } from '@/ui/rating/Stars';

interface Props extends ViewProps {
  isEditable?: boolean;
  value?: number;
  onChange?(rating: number): void;
  starSize?: number;
  starSpacing?: number;
  textSize?: number;
  /** Gives the word under the stars. */
  getRatingLabelFunction?(rating?: number): string;
  centered?: boolean;
}

/** The stars of a member, an ad or a stay: unlike a professional's, in the brand's colour whatever the rating. */
export function ReviewStarRating({
  isEditable = false,
  value,
  onChange,
  starSize,
  starSpacing = METRICS.SPACING_8,
  textSize = 18,
  getRatingLabelFunction,
  centered = false,
  style,
  ...rest
}: Props) {
  const lineHeight = Math.round(textSize * 1.3);
  return (
    <View {...rest} style={[styles.block, centered && styles.centered, style]}>
      <Stars
        value={value}
        size={starSize}
        gap={starSpacing}
        color={COLORS.BRAND}
        isEditable={isEditable}
        onChange={onChange}
      />
      {getRatingLabelFunction && (
        <Text size={textSize} fontWeight={600} style={[styles.word, { lineHeight, minHeight: lineHeight }]}>
          {getRatingLabelFunction(value)}
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { alignItems: 'flex-start', gap: METRICS.SPACING_16 },
  centered: { alignItems: 'center' },
  word: { color: COLORS.BLACK },
});
