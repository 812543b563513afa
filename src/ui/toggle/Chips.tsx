import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { IconCheck, IconCross } from '@/theme/icons/icons';
import { Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import { BackgroundRippleColor } from '../touch/BackgroundRippleColor';
import type { Labelled } from '../touch/reportLabel';
import { RipplePressable } from '../touch/RipplePressable';
import { TrackedPressable } from '../touch/TrackedPressable';
import { t } from './texts';

const ICON = 12;
const RADIUS = 22;
const CROSS_REACH = 18;
/** Up to 44 points for a finger. */
const REACH = 2;

const LOOKS = {
  primary: { backgroundColor: COLORS.WHITE, color: COLORS.BLACK, ripple: BackgroundRippleColor.WHITE },
  secondary: { backgroundColor: COLORS.BLACK, color: COLORS.WHITE, ripple: BackgroundRippleColor.WHITE },
  selected: { backgroundColor: COLORS.GREY_1, color: COLORS.BLACK, ripple: BackgroundRippleColor.GREY },
};

export interface ChipsProps extends Labelled {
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
  const { backgroundColor, color, ripple } = LOOKS[isSelected ? 'selected' : type];
  const mark = icon || (isSelected && <IconCheck size={ICON} color={color} />);

  return (
    <View hitSlop={REACH} style={[styles.clip, style]}>
      <TrackedPressable
        hitSlop={REACH}
        // A phone reads the first state, a browser the second.
        {...(onPress
          ? { accessibilityState: { selected: isSelected }, 'aria-pressed': isSelected }
          : { role: 'none', tabIndex: -1 })}
        label={label}
        onPress={onPress}
        backgroundRippleColor={ripple}
        style={[styles.chip, onDelete && styles.withCross, { backgroundColor }]}
      >
        {mark && <View style={styles.mark}>{mark}</View>}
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
          <IconCross size={ICON} color={color} />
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
  withCross: { paddingRight: METRICS.SPACING_4 + ICON + CROSS_REACH },
  mark: { marginRight: METRICS.SPACING_4 },
  text: { flexShrink: 1, lineHeight: 14 },
  cross: {
    position: 'absolute',
    top: 0,
    right: 0,
    bottom: 0,
    justifyContent: 'center',
    paddingHorizontal: CROSS_REACH,
    borderRadius: RADIUS,
    outlineOffset: -2,
  },
});
