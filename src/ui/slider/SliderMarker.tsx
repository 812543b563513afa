/*
 * Draws one marker and lets keys and a screen reader move it; the finger's drag is handled by the
 * gesture around the track. Both ways in end in `move`, which turns a name into an option index
 * and reports it through `onStep`. The marker keeps no index of its own: it is drawn from
 * `positions` and takes its limits and spoken value from `place`.
 */
import { StyleSheet, type NativeSyntheticEvent } from 'react-native';
import Animated, { clamp, useAnimatedStyle, type SharedValue } from 'react-native-reanimated';
import { COLORS } from '@/theme/tokens';
import type { MarkerPlace } from './placeMarkers';

const SIZE = 30;
const BORDER_COLOR = 'rgba(140,140,140,0.3)';

/** Options moved by a key, or by a screen reader's action. */
const INDEX_CHANGES: Record<string, number | undefined> = {
  ArrowRight: 1,
  ArrowUp: 1,
  increment: 1,
  ArrowLeft: -1,
  ArrowDown: -1,
  decrement: -1,
  Home: -Infinity,
  End: Infinity,
};
const ACTIONS = [{ name: 'increment' }, { name: 'decrement' }];

interface Props {
  marker: number;
  place: MarkerPlace;
  positions: SharedValue<number[]>;
  spacing: number;
  options: readonly number[];
  label: string;
  valueText: string;
  onStep(index: number): void;
}

export function SliderMarker({ marker, place, positions, spacing, options, label, valueText, onStep }: Props) {
  // A position counts in options, so 3 with a spacing of 20 shifts the marker by 60 points.
  const shiftStyle = useAnimatedStyle(() => ({ transform: [{ translateX: positions.get()[marker] * spacing }] }));

  function move(name: string) {
    // `Home` and `End` add an infinity, which the clamp turns into the end of this marker's own
    // reach: between 2 and 5, `Home` gives 2. A name that isn't in the table adds 0.
    const index = clamp(place.index + (INDEX_CHANGES[name] ?? 0), place.lowest, place.highest);
    if (index !== place.index) onStep(index);
  }

  // Spread, because the types of a view don't list its key events yet.
  const keyHandlers = {
    onKeyDown(event: NativeSyntheticEvent<{ key: string }>) {
      // Other keys, such as Tab, leave here with their default action untouched.
      if (!INDEX_CHANGES[event.nativeEvent.key]) return;
      event.preventDefault();
      move(event.nativeEvent.key);
    },
  };

  return (
    <Animated.View
      accessible
      // iOS gives the adjust gestures to this role only, not to `role="slider"`.
      accessibilityRole="adjustable"
      aria-label={label}
      aria-disabled={options.length < 2}
      aria-valuemin={options[place.lowest]}
      aria-valuemax={options[place.highest]}
      aria-valuenow={options[place.index]}
      aria-valuetext={valueText}
      accessibilityActions={ACTIONS}
      onAccessibilityAction={({ nativeEvent }) => move(nativeEvent.actionName)}
      tabIndex={0}
      {...keyHandlers}
      style={[styles.marker, shiftStyle]}
    />
  );
}

const styles = StyleSheet.create({
  marker: {
    position: 'absolute',
    left: -SIZE / 2,
    width: SIZE,
    height: SIZE,
    borderRadius: SIZE / 2,
    borderWidth: 1,
    borderColor: BORDER_COLOR,
    backgroundColor: COLORS.WHITE,
    boxShadow: `0 0 4px ${BORDER_COLOR}`,
    cursor: 'pointer',
  },
});
