import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import { BackgroundRippleColor } from '@/ui/touch/BackgroundRippleColor';
import { RipplePressable } from '@/ui/touch/RipplePressable';

const { SPACING_4, SPACING_8, GRID_16 } = METRICS.SCALED;

export interface RowAttributeProps {
  /** 16 scaled points wide: the value lines up with the label. */
  icon?: ReactNode;
  label: string;
  rightIcon?: ReactNode;
  /** A text or a drawing. */
  value?: ReactNode;
  /** False when the value only says that there is none. */
  isFulfilled?: boolean;
  onPress?(): void;
  style?: StyleProp<ViewStyle>;
}

/** One characteristic of an ad, under its label. Nothing without a value. */
export function RowAttribute({ icon, label, rightIcon, value, isFulfilled = true, onPress, style }: RowAttributeProps) {
  if (!value) return null;

  const content = (
    <>
      <View style={styles.header}>
        {icon}
        <Text fontWeight={600} style={styles.text}>
          {label}
        </Text>
        {rightIcon}
      </View>
      <View style={[styles.value, !!icon && styles.indented]}>
        {typeof value === 'string' ? <Text style={[styles.text, !isFulfilled && styles.muted]}>{value}</Text> : value}
      </View>
    </>
  );

  return onPress ? (
    <RipplePressable backgroundRippleColor={BackgroundRippleColor.WHITE} onPress={() => onPress()} style={style}>
      {content}
    </RipplePressable>
  ) : (
    <View style={style}>{content}</View>
  );
}

const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', gap: SPACING_8 },
  value: { marginTop: SPACING_4 },
  indented: { marginLeft: GRID_16 + SPACING_8 },
  text: { flexShrink: 1, lineHeight: 24, color: COLORS.BLACK },
  muted: { color: COLORS.PAPER_1 },
});
