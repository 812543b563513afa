import { useEffect, useState } from 'react';
import { Gesture } from 'react-native-gesture-handler';
import { clamp, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { METRICS } from '@/theme/tokens';
import type { MarkerPlace } from './placeMarkers';

/** Around each marker. The view that takes the gesture is this high, and passes the track by half this width. */
export const TOUCH_AREA = { width: 100, height: 70 };
const MAX_VERTICAL_DRIFT = 200;

interface Options {
  places: MarkerPlace[];
  /** Points from one option to the next. */
  spacing: number;
  isSnapped: boolean;
  onMove(marker: number, index: number): void;
  onRelease(marker: number, index: number): void;
}

/**
 * One gesture for the whole track: the touch areas of close markers overlap, and the nearest must win.
 * `positions` are indices of the options, fractional under the finger.
 */
export function useMarkerDrag({ places, spacing, isSnapped, onMove, onRelease }: Options) {
  const low = places[0].index;
  const high = places[1]?.index ?? low;
  const positions = useSharedValue([low, high]);
  const touchStartX = useSharedValue(0);
  const drag = useSharedValue({ marker: 0, from: 0, index: 0 });
  // A new object each time: the marker settles even after a drag that began and ended between two renders.
  const [finger, setFinger] = useState({ isDown: false });

  useEffect(() => {
    if (!finger.isDown) positions.set(withTiming([low, high], { duration: METRICS.ANIMATE_SHORT }));
  }, [finger, low, high, positions]);

  function endDrag(marker: number, index: number) {
    setFinger({ isDown: false });
    onRelease(marker, index);
  }

  const distancesFrom = (x: number) => {
    'worklet';
    return places.map(({ index }) => Math.abs(x - TOUCH_AREA.width / 2 - index * spacing));
  };

  const followFinger = ({ x, y }: { x: number; y: number }) => {
    'worklet';
    if (Math.abs(y - TOUCH_AREA.height / 2) > MAX_VERTICAL_DRIFT) return;
    const { marker, from, index: before } = drag.get();
    const position = clamp(from + (x - touchStartX.get()) / spacing, places[marker].lowest, places[marker].highest);
    const index = Math.round(position);
    const shownPosition = isSnapped ? index : position;
    positions.set(marker === 0 ? [shownPosition, high] : [low, shownPosition]);
    if (index === before) return;
    drag.set({ marker, from, index });
    scheduleOnRN(onMove, marker, index);
  };

  const gesture = Gesture.Pan()
    .enabled(spacing > 0)
    .maxPointers(1)
    // Sooner than a sheet or the swipe back would take a sideways move; a vertical one is theirs, or the scroll view's.
    .activeOffsetX([-4, 4])
    .failOffsetY([-10, 10])
    .onTouchesDown(({ allTouches: [{ x }] }, manager) => {
      if (Math.min(...distancesFrom(x)) > TOUCH_AREA.width / 2) manager.fail();
    })
    .onBegin(({ x }) => touchStartX.set(x))
    .onStart((event) => {
      const [lowDistance, highDistance = Infinity] = distancesFrom(touchStartX.get());
      // Of two markers on one spot, the one that is free to go the finger's way.
      const marker =
        highDistance < lowDistance || (highDistance === lowDistance && event.x > touchStartX.get()) ? 1 : 0;
      drag.set({ marker, from: places[marker].index, index: places[marker].index });
      scheduleOnRN(setFinger, { isDown: true });
      followFinger(event);
    })
    .onUpdate(followFinger)
    .onEnd(() => scheduleOnRN(endDrag, drag.get().marker, drag.get().index));

  return { gesture, positions };
}
