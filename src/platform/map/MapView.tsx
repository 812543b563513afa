import { useImperativeHandle, useRef } from 'react';
import { Pressable, StyleSheet, View, type ViewProps } from 'react-native';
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
  const { scrollEnabled = true, zoomEnabled = true, onPress, region, initialRegion } = props;
  const surface = useRef<MapHandle>(null);
  const isReady = useRef(false);
  const pendingMove = useRef<() => void>(undefined);

  useImperativeHandle(
    ref,
    () => ({
      animateToRegion(target, duration = DEFAULT_DURATION) {
        const move = () => surface.current?.animateToRegion(target, duration);
        if (isReady.current) move();
        else pendingMove.current = move;
      },
      getMapBoundaries: async () => surface.current?.getMapBoundaries().catch(() => undefined),
    }),
    [],
  );

  function becomeReady() {
    isReady.current = true;
    pendingMove.current?.();
    pendingMove.current = undefined;
    onMapReady?.();
  }

  const { latitude, longitude } = (region ?? initialRegion)!;
  if (!Number.isFinite(latitude) || !Number.isFinite(longitude)) return null;

  const isStill = !scrollEnabled && !zoomEnabled;
  const frameProps = { testID, 'aria-label': label, style: [styles.frame, style] };
  const map = (
    <View style={[StyleSheet.absoluteFill, isStill && styles.untouchable]}>
      <MapSurface {...props} {...{ scrollEnabled, zoomEnabled }} ref={surface} onMapReady={becomeReady} />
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
