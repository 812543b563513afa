import { StyleSheet } from 'react-native';
import { MAX_TITLE_FONT_SCALE } from '@/theme/Text';
import { METRICS } from '@/theme/tokens';
import { Button, type ButtonProps } from '@/ui/button/Button';
import { Footer, type FooterProps } from '@/ui/overlay/Footer';

/** The footer of a rental's ad: a row that its buttons share. */
export const FooterContainer = ({ style, ...rest }: FooterProps) => <Footer {...rest} style={[styles.row, style]} />;

export const FooterButton = ({ style, buttonStyle, ...rest }: ButtonProps) => (
  <Button
    maxFontSizeMultiplier={MAX_TITLE_FONT_SCALE}
    {...rest}
    style={[styles.button, style]}
    buttonStyle={[styles.surface, buttonStyle]}
  />
);

export const LargeFooterButton = ({ style, ...rest }: ButtonProps) => (
  <FooterButton {...rest} style={[styles.large, style]} />
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: METRICS.SPACING_16 },
  // Beside a larger one it keeps its word whole, and the other takes two lines.
  button: { flexGrow: 1 },
  large: { flexGrow: 2, flexShrink: 1 },
  // As high as a neighbour whose text takes two lines.
  surface: { flexGrow: 1 },
});
