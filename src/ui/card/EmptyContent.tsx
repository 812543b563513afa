import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import type { ButtonProps } from '../button/Button';
import { FullWidthButton } from '../button/FullWidthButton';

/** The props of a button go to its button. */
export interface EmptyContentProps extends Omit<ButtonProps, 'icon'> {
  /** The picture at the top. */
  icon?: ReactNode;
  title?: string;
  subtitle?: string;
  description?: string;
  isBorderDisplayed?: boolean;
  isButtonDisplayed?: boolean;
  children?: ReactNode;
}

/** What a list or a screen shows when it has nothing. */
export function EmptyContent(props: EmptyContentProps) {
  const { icon, title, subtitle, description, isBorderDisplayed, isButtonDisplayed, children, ...buttonProps } = props;
  return (
    <View style={styles.wrapper}>
      <View style={[styles.box, isBorderDisplayed && styles.border]}>
        {icon || null}
        {!!title && (
          <Text role="heading" size={28} fontWeight={600} style={styles.title}>
            {title}
          </Text>
        )}
        {!!subtitle && (
          <Text role="heading" size="h4" fontWeight={600} style={styles.subtitle}>
            {subtitle}
          </Text>
        )}
        {!!description && <Text style={styles.description}>{description}</Text>}
        {isButtonDisplayed && (
          <FullWidthButton {...buttonProps} type="primary" style={[styles.button, buttonProps.style]} />
        )}
        {children}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  // It grows rather than flexes, so that it keeps its own height in a parent that has none to share.
  wrapper: { flexGrow: 1, justifyContent: 'center' },
  box: { alignItems: 'center', width: '100%' },
  border: {
    paddingVertical: METRICS.SPACING_40,
    paddingHorizontal: METRICS.SPACING_24,
    borderWidth: 1,
    borderRadius: 1,
    borderStyle: 'dashed',
    borderColor: COLORS.GREY_2,
  },
  title: { marginTop: METRICS.SPACING_16, color: COLORS.BLACK, textAlign: 'center' },
  subtitle: { marginTop: METRICS.SPACING_16, marginBottom: METRICS.SPACING_8, textAlign: 'center' },
  description: { marginTop: METRICS.SPACING_8, color: COLORS.PAPER_1, textAlign: 'center' },
  button: { marginTop: METRICS.SPACING_16 },
});
