import { StyleSheet } from 'react-native';
import { COLORS } from '@/theme/tokens';
import { ClickableText, type ClickableTextProps } from '../text/ClickableText';

/** The link of a `PopoverText`: `options={{ parser: { a: TooltipLink } }}`. */
export function TooltipLink({ style, ...rest }: ClickableTextProps) {
  return <ClickableText {...rest} style={[styles.link, style]} />;
}

const styles = StyleSheet.create({
  link: { color: COLORS.WHITE, textDecorationLine: 'underline', textDecorationColor: COLORS.WHITE },
});
