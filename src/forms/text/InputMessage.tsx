import { useEffect } from 'react';
import { AccessibilityInfo, StyleSheet } from 'react-native';
import { isIos } from '@/core/flavour';
import { Text, type TextProps } from '@/theme/Text';
import { COLORS } from '@/theme/tokens';

interface Props extends Omit<TextProps, 'children'> {
  text?: string;
}

/** What is wrong with an input, read aloud as it appears. It is nothing without a text. */
export function InputMessage({ text, style, ...rest }: Props) {
  // iOS has no live regions.
  useEffect(() => {
    if (text && isIos()) AccessibilityInfo.announceForAccessibility(text);
  }, [text]);

  return (
    !!text && (
      <Text role="alert" aria-live="polite" size="small" {...rest} style={[styles.message, style]}>
        {text}
      </Text>
    )
  );
}

const styles = StyleSheet.create({ message: { lineHeight: 22, color: COLORS.ERROR } });
