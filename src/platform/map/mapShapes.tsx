import type { FeatureCollection } from 'geojson';
import { useEffect, useMemo, useRef, useState, type ReactNode } from 'react';
import { Platform, View } from 'react-native';
import { Geojson, Circle as LibraryCircle, Marker as LibraryMarker, type MapMarker } from 'react-native-maps';
import { DEFAULT_ANCHOR, type CircleProps, type MarkerProps, type OutlineProps } from './MapProps';

export function Marker(props: MarkerProps): ReactNode {
  const { anchor = DEFAULT_ANCHOR, 'aria-label': label, onPress, children, ...rest } = props;
  const marker = useRef<MapMarker>(null);
  const [{ width, height }, setSize] = useState({ width: 0, height: 0 });

  // Left to track its view, Android would take a picture of each marker many times a second.
  useEffect(() => {
    if (Platform.OS === 'android') marker.current?.redraw();
  }, [children, width, height]);

  return (
    <LibraryMarker
      {...rest}
      ref={marker}
      testID={rest.identifier}
      accessibilityLabel={label}
      tracksViewChanges={false}
      anchor={anchor}
      // Apple's map knows no anchor.
      centerOffset={{ x: (0.5 - anchor.x) * width, y: (0.5 - anchor.y) * height }}
      onPress={() => onPress?.()}
    >
      <View collapsable={false} onLayout={({ nativeEvent }) => setSize(nativeEvent.layout)}>
        {children}
      </View>
    </LibraryMarker>
  );
}

export const Circle = (props: CircleProps): ReactNode => <LibraryCircle {...props} testID="map-circle" />;

export function Outline({ geometry, ...paint }: OutlineProps): ReactNode {
  const geojson = useMemo<FeatureCollection>(
    () => ({ type: 'FeatureCollection', features: [{ type: 'Feature', properties: {}, geometry }] }),
    [geometry],
  );
  return <Geojson {...paint} geojson={geojson} tappable={false} />;
}
