import { useEffect, useImperativeHandle, type Ref } from 'react';
import { View, type ViewProps } from 'react-native';

const FRANCE = { northEast: { latitude: 51, longitude: 8 }, southWest: { latitude: 42, longitude: -5 } };

export const mapCommands = { animateToRegion: jest.fn(), getMapBoundaries: jest.fn(async () => FRANCE) };
export const markerCommands = { redraw: jest.fn() };

type Props = ViewProps & { ref?: Ref<object>; onMapReady?(): void };

/** Ready at once. Its events are the library's: `fireEvent(screen.getByTestId('map-surface'), 'panDrag')`. */
function Map({ ref, ...props }: Props) {
  useImperativeHandle(ref, () => mapCommands);
  // oxlint-disable-next-line react/exhaustive-deps
  useEffect(() => props.onMapReady?.(), []);
  return <View {...props} />;
}

function Marker({ ref, ...props }: Props) {
  useImperativeHandle(ref, () => markerCommands);
  return <View {...props} />;
}

export const mapModule = {
  __esModule: true,
  default: Map,
  Marker,
  Circle: View,
  Geojson: (props: ViewProps) => <View {...props} testID="map-outline" />,
  PROVIDER_GOOGLE: 'google',
};
