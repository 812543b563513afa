import { StyleSheet } from 'react-native';
import { COLORS } from '@/theme/tokens';
import { RichText, type RichTextProps } from '../text/RichText';

export function PopoverText({ style, ...rest }: RichTextProps) {
  return <RichText size="tiny" fontWeight={700} {...rest} style={[styles.text, style]} />;
}

const styles = StyleSheet.create({ text: { color: COLORS.WHITE } });
