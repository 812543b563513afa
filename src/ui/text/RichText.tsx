import { Children, type ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { logger } from '@/core/logger';
import { isFontWeight } from '@/theme/getFontWeight';
import { Text, type TextProps } from '@/theme/Text';
import { parseRichText, type RichTextOptions } from './parseRichText';

export interface RichTextProps extends TextProps {
  options?: RichTextOptions;
  /** In place of a string whose markup is broken. */
  fallbackComponent?: ReactNode;
}

/**
 * Reads its strings as light markup: `<b>`, `<i>`, `<u>`, `<s>`, `<a id='terms'>`. Values that a translate function
 * filled in are never markup; any other text from outside goes through `escapeMarkup` first.
 */
export function RichText({ children, options, fallbackComponent = null, ...rest }: RichTextProps) {
  function parseMarkup(text: string) {
    try {
      return parseRichText(text, options);
    } catch (error) {
      logger.error('RichText - ParseTextError', `${(error as Error).message} in text: "${text}"`);
      return fallbackComponent;
    }
  }

  // Only props reach the pieces: a font set by style would end at the first of them.
  const { fontSize, fontWeight } = StyleSheet.flatten(rest.style) ?? {};
  return (
    <Text
      {...rest}
      size={fontSize ?? rest.size}
      fontWeight={rest.fontWeight ?? (isFontWeight(fontWeight) ? fontWeight : undefined)}
    >
      {Children.map(children, (child) => (typeof child === 'string' ? parseMarkup(child) : child))}
    </Text>
  );
}
