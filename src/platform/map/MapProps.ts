import type { Geometry } from 'geojson';
import type { ReactNode, Ref } from 'react';
import type { Coordinate, MapRegion } from '../position/Coordinate';

export interface MapBoundaries {
  northEast: Coordinate;
  southWest: Coordinate;
}

export interface MapPadding {
  top: number;
  right: number;
  bottom: number;
  left: number;
}

export interface MapHandle {
  /** In milliseconds: 500 unless given, and 0 jumps. Asked of a map that isn't ready, it waits until then. */
  animateToRegion(region: MapRegion, duration?: number): void;
  /** The corners of what shows within the padding; nothing while the map can't tell. */
  getMapBoundaries(): Promise<MapBoundaries | undefined>;
}

/** A map starts on `initialRegion`. It goes to `region` at first and whenever that one's figures change. */
type StartRegion = { initialRegion: MapRegion; region?: MapRegion } | { initialRegion?: MapRegion; region: MapRegion };

export type MapProps = StartRegion & {
  ref?: Ref<MapHandle>;
  /** What headers and sheets cover: regions are fitted into the rest. */
  mapPadding?: MapPadding;
  scrollEnabled?: boolean;
  zoomEnabled?: boolean;
  /** 0 is the world, 13 a town, 18 a street. */
  maxZoomLevel?: number;
  onMapReady?(): void;
  /** Never for a tap on a marker. */
  onPress?(coordinate: Coordinate): void;
  /** Again and again while the member drags. */
  onPanDrag?(): void;
  /** At the end of any move. Android's map alone says which are the member's. */
  onRegionChangeComplete?(region: MapRegion, isGesture?: boolean): void;
  /** The shapes of `mapShapes`. */
  children?: ReactNode;
};

export interface MarkerProps {
  coordinate: Coordinate;
  /** Also its test id. */
  identifier?: string;
  /** The point of the view that stands on the coordinate, from 0 to 1: the middle of its lower edge unless given. */
  anchor?: { x: number; y: number };
  zIndex?: number;
  'aria-label'?: string;
  onPress?(): void;
  /** Android shows a picture of it, taken anew at each change: nothing in it can move, load late or be pressed. */
  children: ReactNode;
}

export const DEFAULT_ANCHOR = { x: 0.5, y: 1 };

export interface Paint {
  fillColor: string;
  strokeColor: string;
  strokeWidth: number;
}

export interface CircleProps extends Paint {
  center: Coordinate;
  /** In metres. */
  radius: number;
}

export interface OutlineProps extends Paint {
  geometry: Geometry;
}
