import { useRef } from 'react';
import { StyleSheet, View, type TextInput, type TextInputProps, type TextStyle } from 'react-native';
import { getFontWeight } from '@/theme/getFontWeight';
import { Text } from '@/theme/Text';
import { COLORS, DEFAULT_FONT, METRICS } from '@/theme/tokens';
import { SteadyTextInput } from './SteadyTextInput';

export const FIGURES_FONT: TextStyle = {
  color: COLORS.BLACK,
  fontFamily: getFontWeight(600, DEFAULT_FONT),
  fontVariant: ['tabular-nums'],
  letterSpacing: 0.1,
  textAlign: 'center',
  includeFontPadding: false,
};

/**
 * A number typed in large figures, without a caret: a new one takes the place of the old. It is as wide as its figures,
 * and takes the focus as it shows.
 */
export function FiguresInput({ fontSize, ...fieldProps }: Omit<TextInputProps, 'style'> & { fontSize: number }) {
  const fontStyle = [FIGURES_FONT, { fontSize }];
  const field = useRef<TextInput>(null);
  return (
    <View style={styles.block}>
      {/* Gives the field the width of its content, which it doesn't take by itself in a browser. */}
      <Text aria-hidden numberOfLines={1} allowFontScaling={false} style={[fontStyle, styles.hidden]}>
        {fieldProps.value || fieldProps.placeholder || '0'}
      </Text>
      <SteadyTextInput
        ref={field}
        autoFocus
        caretHidden
        selectTextOnFocus
        allowFontScaling={false}
        keyboardType="number-pad"
        placeholderTextColor={COLORS.GREY_3}
        {...fieldProps}
        onFocus={(event) => {
          // An iPhone selects nothing in a field that takes the focus as it shows.
          field.current?.setSelection?.(0, fieldProps.value?.length ?? 0);
          fieldProps.onFocus?.(event);
        }}
        style={[fontStyle, styles.field]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  block: { flexShrink: 1 },
  field: {
    ...StyleSheet.absoluteFill,
    width: '100%',
    height: '100%',
    padding: 0,
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
  // Room that the field shares: a phone takes no share of a parent's padding.
  hidden: { paddingHorizontal: METRICS.SPACING_2, opacity: 0 },
});
