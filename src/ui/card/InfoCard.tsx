import { cloneElement, isValidElement, type ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { IconCross, IconInformation } from '@/theme/icons/icons';
import { Text, type TextProps } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import type { ButtonProps } from '../button/Button';
import { FullWidthButton } from '../button/FullWidthButton';
import { TouchableOpacity } from '../touch/TouchableOpacity';
import { TouchableView } from '../touch/TouchableView';
import { t } from './texts';

export interface InfoCardProps {
  /** The information icon when left out; null for none. */
  icon?: ReactNode;
  title?: ReactNode;
  text?: ReactNode;
  /** A text element in place of `text`. It is given the card's font and style. */
  textComponent?: ReactNode;
  linkText?: string;
  onPressLink?(): void;
  isButtonDisplayed?: boolean;
  buttonProps?: ButtonProps;
  /** Shows the cross. The card doesn't hide itself. */
  onClose?(): void;
  style?: StyleProp<ViewStyle>;
}

function CardText({ text, textComponent }: Pick<InfoCardProps, 'text' | 'textComponent'>) {
  const textProps = { size: 14, fontWeight: 400, style: styles.text } as const;
  if (textComponent) return isValidElement<TextProps>(textComponent) && cloneElement(textComponent, textProps);
  return !!text && <Text {...textProps}>{text}</Text>;
}

/** A notice inside a page, on paper. */
export function InfoCard({
  icon = <IconInformation size={16} color={COLORS.PAPER_1} />,
  title,
  text,
  textComponent,
  linkText,
  onPressLink,
  isButtonDisplayed,
  buttonProps,
  onClose,
  style,
}: InfoCardProps) {
  return (
    <View style={[styles.card, style]}>
      {!!icon && <View style={styles.icon}>{icon}</View>}
      <View style={styles.content}>
        {!!title && (
          <Text size={14} fontWeight={600} style={styles.title}>
            {title}
          </Text>
        )}
        <CardText text={text} textComponent={textComponent} />
        {!!linkText && (
          <TouchableOpacity role="link" onPress={() => onPressLink?.()}>
            <Text size={14} fontWeight={600} style={styles.link}>
              {linkText}
            </Text>
          </TouchableOpacity>
        )}
        {isButtonDisplayed && (
          <View style={styles.button}>
            <FullWidthButton size="medium" type="primary" {...buttonProps} />
          </View>
        )}
      </View>
      {onClose && (
        <TouchableView aria-label={t('close')} disableTracking hitSlop={19} onPress={onClose} style={styles.close}>
          <IconCross size={METRICS.SCALED.SPACING_12} color={COLORS.GREY_3} />
        </TouchableView>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    width: '100%',
    padding: METRICS.SCALED.SPACING_12,
    borderRadius: 4,
    backgroundColor: COLORS.PAPER_3,
  },
  icon: { alignSelf: 'flex-start', marginTop: METRICS.SPACING_2, marginRight: METRICS.SCALED.SPACING_8 },
  content: { flex: 1 },
  title: { marginBottom: METRICS.SCALED.SPACING_4, lineHeight: 20, color: COLORS.BLACK },
  text: { lineHeight: 20, textAlignVertical: 'top', color: COLORS.BLACK },
  link: { marginTop: METRICS.SCALED.SPACING_12, lineHeight: 20, color: COLORS.BRAND },
  button: { marginTop: METRICS.SCALED.SPACING_12 },
  close: { alignSelf: 'flex-start', marginTop: METRICS.SPACING_2, marginLeft: METRICS.SCALED.SPACING_8 },
});
