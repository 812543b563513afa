/*
 * Draws a label, a description and a switch whose value may be true, false or undefined. It keeps
 * no state: the value picks an entry of `STATES`, which gives the colour, the knob's position and
 * the value that the next press reports. The parent must pass that value back for the switch to
 * move.
 */
import { Pressable, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import Animated, { Easing, useAnimatedStyle, withTiming } from 'react-native-reanimated';
import { pressOnSpace } from '@/platform/input/pressOnSpace';
import { Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';

const SLIDE = { duration: 200, easing: Easing.inOut(Easing.ease) };
/**
 * Adds 12 above and below the 20-high track, for a touch area 44 high.
 */
const HIT_SLOP = { top: 12, bottom: 12, left: 8, right: 8 };

/**
 * Offsets fit the track: 60 wide less 1 of padding on each side leaves 58. The 18-wide knob at 40
 * ends at 58, and at 20 it has 20 free on both sides.
 */
const STATES = {
  absent: { next: true, offset: 20, color: COLORS.GREY_3 },
  on: { next: false, offset: 40, color: COLORS.BRAND },
  off: { next: undefined, offset: 0, color: COLORS.ERROR },
};

interface Props {
  label: string;
  desc: string;
  /**
   * Undefined means no choice, which is not the same as false.
   */
  value?: boolean;
  onToggle(value: boolean | undefined): void;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** A switch with a third state in the middle, for no choice. Presses go from there to on, to off, and back. */
export function OptionalToggleSwitch({ label, desc, value, onToggle, disabled = false, style }: Props) {
  // Undefined is tested first, since a plain truth test would show it as off.
  const { next, offset, color } = value === undefined ? STATES.absent : STATES[value ? 'on' : 'off'];
  // Only the knob slides to its new offset; the track's colour changes at once.
  const knobStyle = useAnimatedStyle(() => ({ transform: [{ translateX: withTiming(offset, SLIDE) }] }));

  return (
    <View style={[styles.row, style]}>
      <View style={styles.texts}>
        <Text fontWeight={600} style={styles.label}>
          {label}
        </Text>
        <Text size="small" style={styles.description}>
          {desc}
        </Text>
      </View>
      {/* To a screen reader only a check box has three states. */}
      <Pressable
        {...pressOnSpace}
        role="checkbox"
        aria-label={label}
        aria-checked={value ?? 'mixed'}
        disabled={disabled}
        hitSlop={HIT_SLOP}
        onPress={() => onToggle(next)}
        style={[styles.track, { backgroundColor: color }]}
      >
        <Animated.View style={[styles.knob, knobStyle]} />
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: METRICS.SCALED.SPACING_8 },
  texts: { flex: 1, minWidth: 0 },
  label: { color: COLORS.BLACK },
  description: { paddingTop: 1, color: COLORS.GREY_3 },
  track: { width: 60, height: 20, padding: 1, borderRadius: 4 },
  knob: { width: 18, height: 18, borderRadius: 4, backgroundColor: COLORS.WHITE },
});
