import type { Coordinate, MapRegion } from '@/platform/position/Coordinate';

/** The middle of France, for an ad or a place that has no coordinate. */
export const DEFAULT_LOCATION: Coordinate = { latitude: 46.227638, longitude: 2.213749 };

export const INITIAL_REGION_FRANCE: MapRegion = {
  ...DEFAULT_LOCATION,
  latitudeDelta: 10.515046,
  longitudeDelta: 17.727516,
};

/** What a map shows around a place that has no extent. */
export const DEFAULT_LATITUDE_DELTA = 0.0992;
export const DEFAULT_LONGITUDE_DELTA = 0.0721;
