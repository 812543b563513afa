/*
 * Lays out the track, its coloured selection and the markers, and turns marker moves into lists of
 * values. `placeMarkers` makes option indices of the values, and the measured length gives the
 * spacing between options. `useMarkerDrag` gets both and supplies the gesture and the shared
 * `positions` from which markers and selection are drawn. A drag and a step by key both come back
 * as a marker and an index, which `valuesAfterMove` turns into values for the caller.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import { COLORS, METRICS } from '@/theme/tokens';
import { placeMarkers } from './placeMarkers';
import { SliderMarker } from './SliderMarker';
import { TOUCH_AREA, useMarkerDrag } from './useMarkerDrag';

const LENGTH_BEFORE_LAYOUT = 300;

interface Props {
  options: readonly number[];
  /** One for each marker, like `labels` and `valueTexts`, which a screen reader speaks. */
  values: number[];
  labels: string[];
  valueTexts: string[];
  isSnapped: boolean;
  onChanged?(values: number[]): void;
  onFinished?(values: number[]): void;
}

export function SliderTrack({ options, values, labels, valueTexts, isSnapped, onChanged, onFinished }: Props) {
  const [length, setLength] = useState(LENGTH_BEFORE_LAYOUT);
  // Four options on 300 points lie 100 apart. With one option or none the divisor would be 0 or
  // -1, so the spacing is 0.
  const spacing = options.length > 1 ? length / (options.length - 1) : 0;
  const places = placeMarkers(values, options);
  const hasTwo = places.length === 2;

  // A marker that stays is read from its option too: over [0, 5, 20] a resting value of 7 is
  // reported as 5.
  const valuesAfterMove = (moved: number, index: number) =>
    places.map((place, marker) => options[marker === moved ? index : place.index]);
  const onMove = (marker: number, index: number) => onChanged?.(valuesAfterMove(marker, index));
  const onRelease = (marker: number, index: number) => onFinished?.(valuesAfterMove(marker, index));
  const { gesture, positions } = useMarkerDrag({ places, spacing, isSnapped, onMove, onRelease });

  // One marker fills the track from its start, two fill what lies between them. `min` and `abs`
  // keep the width from going negative if the markers are crossed.
  const selectionStyle = useAnimatedStyle(() => {
    const [first, second] = positions.get();
    const from = hasTwo ? second : 0;
    return { left: Math.min(from, first) * spacing, width: Math.abs(first - from) * spacing };
  });

  return (
    <GestureDetector gesture={gesture} touchAction="pan-y">
      <View collapsable={false} style={styles.touchArea}>
        <View style={styles.content} onLayout={({ nativeEvent }) => setLength(nativeEvent.layout.width)}>
          <View style={styles.track}>
            <Animated.View style={[styles.selection, selectionStyle]} />
          </View>
          {places.map((place, marker) => (
            <SliderMarker
              key={marker}
              {...{ marker, place, positions, spacing, options }}
              label={labels[marker]}
              valueText={valueTexts[marker]}
              onStep={(index) => {
                // A step has no finger to lift, so it reports the change and the finish at once;
                // both lists come from the same `places`.
                onMove(marker, index);
                onRelease(marker, index);
              }}
            />
          ))}
        </View>
      </View>
    </GestureDetector>
  );
}

const styles = StyleSheet.create({
  // The margins give back the room that only the finger needs.
  touchArea: {
    height: TOUCH_AREA.height,
    marginVertical: -METRICS.SPACING_8,
    marginHorizontal: -TOUCH_AREA.width / 2,
    paddingHorizontal: TOUCH_AREA.width / 2,
  },
  content: { flex: 1, justifyContent: 'center' },
  track: { height: 8, borderRadius: 4, backgroundColor: COLORS.GREY_1 },
  selection: { position: 'absolute', height: 8, borderRadius: 4, backgroundColor: COLORS.BRAND },
});
