import { useCallback, useEffect, useRef, useState } from 'react';
import { logger } from '@/core/logger';
import type { Coordinate } from '@/platform/position/Coordinate';
import { getCurrentPosition } from '@/platform/position/getCurrentPosition';
import type { GeocodingResult } from '../../geocoding/GeocodingResult';
import type { LocationValue } from '../../model/LocationValue';

/** The keys of a picker's texts under `error`. */
export type PickFailure = 'permissionDenied' | 'positionUnavailable' | 'timeout' | 'default';

const POSITION_FAILURES: Partial<Record<number, PickFailure>> = {
  1: 'permissionDenied',
  2: 'positionUnavailable',
  3: 'timeout',
};

type PlaceSearch = Promise<GeocodingResult<LocationValue>>;

/** Each way gives the place, or nothing when it failed, when the member has since chosen otherwise, or has left. */
export interface Picks {
  /** A picked place is on its way: what was selected before is no longer meant. */
  isPicking: boolean;
  /** `isExpected` names a failure of which the member needn't be told. */
  resolve(finding: PlaceSearch, isExpected?: (error: Error) => boolean): Promise<LocationValue | undefined>;
  locate(placeAt: (coordinate: Coordinate) => PlaceSearch): Promise<LocationValue | undefined>;
  /** For a choice that needs no request. */
  cancelPick(): void;
}

/** Turns what a member picks into places. The last pick wins, whichever answer comes last. */
export function usePicks(onFailure: (failure: PickFailure) => void): Picks {
  const latest = useRef(0);
  const [isPicking, setIsPicking] = useState(false);
  const cancelPick = useCallback(() => {
    latest.current++;
    setIsPicking(false);
  }, []);
  function startPick() {
    setIsPicking(true);
    return ++latest.current;
  }
  useEffect(() => cancelPick, [cancelPick]);

  const resolve: Picks['resolve'] = async (finding, isExpected) => {
    const pick = startPick();
    const result = await finding;
    if (pick !== latest.current) return;
    setIsPicking(false);
    if (result.ok) return result.value;
    logger.warn('A place could not be found', result.error);
    if (!isExpected?.(result.error)) onFailure('default');
  };

  const locate: Picks['locate'] = async (placeAt) => {
    const pick = startPick();
    const position = await getCurrentPosition();
    if (pick !== latest.current) return;
    if (position.ok) return resolve(placeAt(position.coords));
    setIsPicking(false);
    onFailure(POSITION_FAILURES[position.code] ?? 'default');
  };

  return { isPicking, resolve, locate, cancelPick };
}
