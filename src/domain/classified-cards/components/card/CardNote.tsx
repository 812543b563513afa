import { StyleSheet } from 'react-native';
import { MAX_TITLE_FONT_SCALE, Text, type TextProps } from '@/theme/Text';
import { COLORS } from '@/theme/tokens';

/** A line of small print at the foot of a card. */
export function CardNote({ style, ...rest }: TextProps) {
  return (
    <Text
      numberOfLines={1}
      size="tiny"
      maxFontSizeMultiplier={MAX_TITLE_FONT_SCALE}
      {...rest}
      style={[styles.note, style]}
    />
  );
}

const styles = StyleSheet.create({ note: { lineHeight: 16, color: COLORS.NEUTRAL_400 } });
