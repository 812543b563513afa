import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { IconCheck, IconInformation } from '@/theme/icons/icons';
import { ROOM_FOR_TAILS, Text, type TextProps } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import { RichText } from '../text/RichText';
import { TouchableOpacity } from '../touch/TouchableOpacity';
import { StyledPopover } from './StyledPopover';
import { t } from './texts';

interface Props {
  items: readonly { key: string; text: string; tooltipText?: ReactNode }[];
  /** The texts hold markup. */
  isRich?: boolean;
  iconColor?: string;
  textProps?: TextProps;
  itemStyle?: StyleProp<ViewStyle>;
  style?: StyleProp<ViewStyle>;
}

export function BulletList({ items, isRich, iconColor = COLORS.BRAND, textProps, itemStyle, style }: Props) {
  const TextComponent = isRich ? RichText : Text;
  return (
    <View role="list" style={style}>
      {items.map(({ key, text, tooltipText }) => (
        <View key={key} role="listitem" style={[styles.item, itemStyle]}>
          <View style={styles.check}>
            <IconCheck color={iconColor} size={16} />
          </View>
          <View style={styles.line}>
            <TextComponent {...textProps} style={[styles.text, textProps?.style]}>
              {text}
            </TextComponent>
            {!!tooltipText && (
              <StyledPopover
                from={
                  <TouchableOpacity aria-label={t('moreInformation')} hitSlop={METRICS.SPACING_16}>
                    <IconInformation color={COLORS.GREY_3} size={16} />
                  </TouchableOpacity>
                }
              >
                <Text size="tiny" fontWeight={700} style={styles.tooltip}>
                  {tooltipText}
                </Text>
              </StyledPopover>
            )}
          </View>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  item: { flexDirection: 'row', alignItems: 'flex-start', gap: METRICS.SPACING_8, marginBottom: METRICS.SPACING_16 },
  check: { marginTop: METRICS.SPACING_2 },
  line: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: METRICS.SPACING_8 },
  text: { flexShrink: 1, color: COLORS.BLACK },
  tooltip: { ...ROOM_FOR_TAILS, lineHeight: 12, color: COLORS.WHITE },
});
