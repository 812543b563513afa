import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { IconCheck, IconCross } from '@/theme/icons/icons';
import { ROOM_FOR_TAILS, Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import { BackgroundRippleColor } from '../touch/BackgroundRippleColor';
import type { TrackingLabelProps } from '../touch/reportLabel';
import { RipplePressable } from '../touch/RipplePressable';
import { TrackedPressable } from '../touch/TrackedPressable';
import { t } from './texts';

const ICON_SIZE = 12;
const RADIUS = 22;
const CROSS_PADDING = 18;
/** Up to 44 points for a finger. */
const HIT_SLOP = 2;

const COLORS_BY_TYPE = {
  primary: { backgroundColor: COLORS.WHITE, color: COLORS.BLACK, ripple: BackgroundRippleColor.WHITE },
  secondary: { backgroundColor: COLORS.BLACK, color: COLORS.WHITE, ripple: BackgroundRippleColor.WHITE },
  selected: { backgroundColor: COLORS.GREY_1, color: COLORS.BLACK, ripple: BackgroundRippleColor.GREY },
};

export interface ChipsProps extends TrackingLabelProps {
  text?: string;
  type?: 'primary' | 'secondary';
  /** Leave it out on a chip that is no choice: a screen reader then speaks no state. */
  isSelected?: boolean;
  icon?: ReactNode;
  onPress?(): void;
  /** Shows the cross. */
  onDelete?(): void;
  numberOfLines?: number;
  style?: StyleProp<ViewStyle>;
}

export function Chips(props: ChipsProps) {
  const { text, type = 'primary', isSelected, icon, onPress, label, onDelete, numberOfLines, style } = props;
  const { backgroundColor, color, ripple } = COLORS_BY_TYPE[isSelected ? 'selected' : type];
  const leftIcon = icon || (isSelected && <IconCheck size={ICON_SIZE} color={color} />);

  return (
    <View hitSlop={HIT_SLOP} style={[styles.clip, style]}>
      <TrackedPressable
        hitSlop={HIT_SLOP}
        // A phone reads the first state, a browser the second.
        {...(onPress
          ? { accessibilityState: { selected: isSelected }, 'aria-pressed': isSelected }
          : { role: 'none', tabIndex: -1 })}
        label={label}
        onPress={onPress}
        backgroundRippleColor={ripple}
        style={[styles.chip, onDelete && styles.withCross, { backgroundColor }]}
      >
        {leftIcon && <View style={styles.mark}>{leftIcon}</View>}
        <Text size={12} fontWeight={600} numberOfLines={numberOfLines} style={[styles.text, { color }]}>
          {text}
        </Text>
      </TrackedPressable>
      {/* Over the chip, not in it: a screen reader doesn't reach a button inside a button. */}
      {onDelete && (
        <RipplePressable
          aria-label={t('remove', { text: text ?? '' })}
          onPress={() => onDelete()}
          backgroundRippleColor={BackgroundRippleColor.WHITE}
          android_ripple={{ borderless: true, radius: 24 }}
          style={styles.cross}
        >
          <IconCross size={ICON_SIZE} color={color} />
        </RipplePressable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  clip: { maxWidth: '100%', borderRadius: RADIUS, overflow: 'hidden' },
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: METRICS.GRID_40,
    paddingHorizontal: METRICS.SPACING_16,
    borderRadius: RADIUS,
    borderWidth: 1,
    borderColor: COLORS.BLACK,
    // The block around would clip a focus ring drawn outside.
    outlineOffset: -2,
  },
  withCross: { paddingRight: METRICS.SPACING_4 + ICON_SIZE + CROSS_PADDING },
  mark: { marginRight: METRICS.SPACING_4 },
  text: { ...ROOM_FOR_TAILS, flexShrink: 1, lineHeight: 14 },
  cross: {
    position: 'absolute',
    top: 0,
    right: 0,
    bottom: 0,
    justifyContent: 'center',
    paddingHorizontal: CROSS_PADDING,
    borderRadius: RADIUS,
    outlineOffset: -2,
  },
});
