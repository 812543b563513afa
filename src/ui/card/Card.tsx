import { StyleSheet, View, type GestureResponderEvent, type ViewProps } from 'react-native';
import { COLORS, METRICS } from '@/theme/tokens';
import type { TrackingLabelProps } from '../touch/reportLabel';
import { TrackedTouchableOpacity } from '../touch/TrackedTouchableOpacity';

export interface CardProps extends Omit<ViewProps, 'onBlur' | 'onFocus'>, TrackingLabelProps {
  bgColor?: string | null;
  /** Comes with a border. */
  hasShadow?: boolean;
  hasBorderRadius?: boolean;
  /** Makes it a button. One that holds other buttons takes `role="link"`: a browser can't nest them. */
  onPress?(event: GestureResponderEvent): unknown;
}

export function Card({ bgColor, hasShadow, hasBorderRadius, onPress, label, style, ...rest }: CardProps) {
  const boxStyle = [
    styles.card,
    { backgroundColor: bgColor || COLORS.WHITE },
    hasShadow && styles.raised,
    hasBorderRadius && styles.rounded,
    style,
  ];
  return onPress ? (
    <TrackedTouchableOpacity {...rest} label={label} onPress={onPress} style={boxStyle} />
  ) : (
    <View {...rest} style={boxStyle} />
  );
}

const styles = StyleSheet.create({
  card: { padding: METRICS.SCALED.SPACING_16 },
  raised: { borderWidth: 1, borderColor: COLORS.GREY_2, boxShadow: '2px 4px 4px rgba(0,0,0,0.05)' },
  rounded: { borderRadius: 8 },
});
