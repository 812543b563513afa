import { useImperativeHandle, useRef } from 'react';
import { Pressable, StyleSheet, View, type ViewProps } from 'react-native';
import type { MapRegion } from '../position/Coordinate';
import type { MapHandle, MapProps } from './MapProps';
import { MapSurface } from './MapSurface';

const DEFAULT_DURATION = 500;

type Props = MapProps & Pick<ViewProps, 'style' | 'testID' | 'aria-label'>;

/**
 * The application's map, as large as its `style` says, and nothing for a place without coordinates. One that can be
 * neither panned nor zoomed is a picture: the page scrolls over it, and with `onPress` it is a button that tells its
 * centre.
 */
export function MapView({ ref, style, testID = 'map', 'aria-label': label, onMapReady, ...props }: Props) {
  const { scrollEnabled = true, zoomEnabled = true, onPress, onRegionChangeComplete, region, initialRegion } = props;
  const surface = useRef<MapHandle>(null);
  const isReady = useRef(false);
  /**
   * Forgotten once the member moves the map, and otherwise made again whenever there is a new one: Android makes it anew
   * each time that the screen comes back from under another.
   */
  const lastMove = useRef<() => void>(undefined);

  useImperativeHandle(
    ref,
    () => ({
      animateToRegion(target, duration = DEFAULT_DURATION) {
        lastMove.current = () => surface.current?.animateToRegion(target, duration);
        if (isReady.current) lastMove.current();
      },
      getMapBoundaries: async () => surface.current?.getMapBoundaries().catch(() => undefined),
    }),
    [],
  );

  function becomeReady() {
    isReady.current = true;
    lastMove.current?.();
    onMapReady?.();
  }

  function comeToRest(shownRegion: MapRegion, isGesture?: boolean) {
    if (isGesture) lastMove.current = undefined;
    onRegionChangeComplete?.(shownRegion);
  }

  const { latitude, longitude } = (region ?? initialRegion)!;
  if (!Number.isFinite(latitude) || !Number.isFinite(longitude)) return null;

  const isStill = !scrollEnabled && !zoomEnabled;
  const frameProps = { testID, 'aria-label': label, style: [styles.frame, style] };
  const map = (
    <View style={[StyleSheet.absoluteFill, isStill && styles.untouchable]}>
      <MapSurface
        {...props}
        {...{ scrollEnabled, zoomEnabled }}
        ref={surface}
        onMapReady={becomeReady}
        onRegionChangeComplete={comeToRest}
      />
    </View>
  );
  if (!isStill || !onPress) {
    return (
      <View {...frameProps} role={label ? 'group' : undefined}>
        {map}
      </View>
    );
  }

  return (
    <Pressable {...frameProps} role="button" onPress={() => onPress({ latitude, longitude })}>
      {map}
    </Pressable>
  );
}

const styles = StyleSheet.create({ frame: { overflow: 'hidden' }, untouchable: { pointerEvents: 'none' } });
