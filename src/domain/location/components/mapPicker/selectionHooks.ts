import { useEffect, useRef, useState, type RefObject } from 'react';
import type { MapHandle } from '@/platform/map/MapProps';
import type { Coordinate } from '@/platform/position/Coordinate';
import { processLocation } from '../../geocoding/processLocation';
import { getDeltas } from '../../model/geometry';
import type { LocationValue } from '../../model/LocationValue';
import { DEFAULT_LATITUDE_DELTA, DEFAULT_LONGITUDE_DELTA } from '../../model/mapDefaults';

const ZOOM_DURATION = 800;
/** The map shows half as much again as the circle. */
const MARGIN = 1.5;

/**
 * The selected place, which takes effect once it has its outline. Of two selections, the later one wins. The last value
 * tells that another place than the one shown is on its way.
 */
export function useSelectedLocation(initial?: LocationValue) {
  const [selected, setSelected] = useState(initial);
  const [isSelecting, setIsSelecting] = useState(false);
  const [initialLocation] = useState(initial);
  const latestLocation = useRef<LocationValue>(undefined);

  const [select] = useState(() => async (location?: LocationValue) => {
    latestLocation.current = location;
    setIsSelecting(location !== initialLocation);
    const completed = location && (await processLocation(location));
    if (latestLocation.current !== location) return;
    setSelected(completed);
    setIsSelecting(false);
  });
  useEffect(() => void select(initialLocation), [initialLocation, select]);

  return [selected, select, isSelecting] as const;
}

/** A radius that starts again from the larger of the two whenever either changes. */
export function useMinRadius(value = 0, minimum = 0) {
  const start = { value, minimum, radius: Math.max(value, minimum) };
  const [radiusState, setRadiusState] = useState(start);
  if (radiusState.value !== value || radiusState.minimum !== minimum) setRadiusState(start);

  const setRadius = (radius = 0, least = 0) => setRadiusState((last) => ({ ...last, radius: Math.max(radius, least) }));
  return [radiusState.radius, setRadius] as const;
}

/** Keeps the map on the coordinate, wide enough to show `metres` around it. */
export function useMapAnimationEffect(
  metres: number,
  map: RefObject<MapHandle | null>,
  coordinate: Coordinate | undefined,
  isMapReady: boolean,
) {
  useEffect(() => {
    if (!isMapReady || !coordinate?.latitude || !coordinate.longitude) return;
    const { latitudeDelta, longitudeDelta } = getDeltas(coordinate, metres * MARGIN);
    const region = {
      ...coordinate,
      latitudeDelta: latitudeDelta || DEFAULT_LATITUDE_DELTA,
      longitudeDelta: longitudeDelta || DEFAULT_LONGITUDE_DELTA,
    };
    map.current?.animateToRegion(region, ZOOM_DURATION);
  }, [metres, map, coordinate, isMapReady]);
}
