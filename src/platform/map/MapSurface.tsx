import { useEffect, useRef, useState, type ReactNode, type Ref } from 'react';
import { Platform, StyleSheet } from 'react-native';
import LibraryMap, { PROVIDER_GOOGLE, type MapPressEvent } from 'react-native-maps';
import type { MapRegion } from '../position/Coordinate';
import type { MapProps } from './MapProps';
import { useIsCovered } from './useIsCovered';

/** Apple's map reports a tap only once it can't be a double one, and doesn't say that it was on a marker. */
const MARKER_ECHO = 500;

/** The map itself, filling its parent. Screens use `MapView`. */
export function MapSurface({ ref, onPress, onPanDrag, onRegionChangeComplete, ...props }: MapProps): ReactNode {
  const markerPressedAt = useRef(-Infinity);

  // Google's map would be made anew at each return to its screen, and all former ones would stay in memory, until Android
  // ends the application. So it goes while another screen covers its own, and comes back where it was.
  const isAway = useIsCovered() && Platform.OS === 'android';
  const shownRegion = useRef<MapRegion>(undefined);
  const [leftRegion, setLeftRegion] = useState<MapRegion>();
  useEffect(() => {
    if (isAway) setLeftRegion(shownRegion.current);
  }, [isAway]);

  function press({ nativeEvent: { action, coordinate } }: MapPressEvent) {
    if (action !== 'marker-press' && Date.now() - markerPressedAt.current > MARKER_ECHO) onPress?.(coordinate);
  }

  if (isAway) return null;
  return (
    <LibraryMap
      {...props}
      // Given both, either system's map would start on the initial one, and stay there.
      initialRegion={props.region ?? leftRegion ?? props.initialRegion}
      ref={ref as Ref<LibraryMap>}
      testID="map-surface"
      style={StyleSheet.absoluteFill}
      provider={Platform.OS === 'android' ? PROVIDER_GOOGLE : undefined}
      userInterfaceStyle="light"
      rotateEnabled={false}
      pitchEnabled={false}
      toolbarEnabled={false}
      zoomControlEnabled={false}
      zoomTapEnabled={props.zoomEnabled}
      scrollDuringRotateOrZoomEnabled={props.scrollEnabled}
      showsMyLocationButton={false}
      moveOnMarkerPress={false}
      onPress={press}
      onMarkerPress={() => (markerPressedAt.current = Date.now())}
      onPanDrag={onPanDrag && (() => onPanDrag())}
      onRegionChangeComplete={(region, details) => {
        shownRegion.current = region;
        onRegionChangeComplete?.(region, details?.isGesture);
      }}
    />
  );
}
