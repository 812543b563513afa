import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import type { ButtonProps } from '../button/Button';
import { FullWidthButton } from '../button/FullWidthButton';
import { RichText } from '../text/RichText';

export interface NoticeProps {
  picture?: ReactNode;
  title?: string;
  titleSize?: 28 | 'h2' | 'h4' | 'h6' | 'regular';
  /** May hold markup. */
  text?: string;
  /** What the links of the text do. */
  actionsById?: Record<string, () => void>;
  /** Between the text and the buttons. */
  children?: ReactNode;
  buttons?: readonly (ButtonProps | false)[];
}

/** Picture, title, text and buttons: the body of a `NoticeSheet`, or of a confirmation page. */
export function Notice(props: NoticeProps & { style?: StyleProp<ViewStyle> }) {
  const { picture, title, titleSize = 'h6', text, actionsById, children, buttons = [], style } = props;
  return (
    <View style={[styles.notice, style]}>
      {!!picture && <View style={styles.picture}>{picture}</View>}
      {!!title && (
        <Text
          role="heading"
          size={titleSize}
          fontWeight={600}
          style={[styles.text, titleSize !== 'h6' && titleSize !== 'regular' && styles.large]}
        >
          {title}
        </Text>
      )}
      {!!text && (
        <RichText options={{ actionsById }} style={styles.text}>
          {text}
        </RichText>
      )}
      {children}
      {buttons.some(Boolean) && (
        <View style={styles.buttons}>
          {buttons.map((button, index) => button && <FullWidthButton key={index} {...button} />)}
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  notice: { gap: METRICS.SPACING_16, padding: METRICS.SPACING_24 },
  picture: { alignItems: 'center', marginVertical: METRICS.SPACING_8 },
  text: { lineHeight: 24, textAlign: 'center', color: COLORS.BLACK },
  large: { lineHeight: 32 },
  buttons: { gap: METRICS.SPACING_12, marginTop: METRICS.SPACING_8 },
});
