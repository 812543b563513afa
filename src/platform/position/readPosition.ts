import * as Location from 'expo-location';
import { PositionError, type PositionResult } from './PositionResult';

const TIMEOUT_MS = 15_000;

/** One reading, to within a street or so. The library sets no time limit: indoors it may wait for good. */
export const readPosition = () =>
  new Promise<PositionResult>((resolve) => {
    const timer = setTimeout(() => resolve({ ok: false, code: PositionError.TIMEOUT }), TIMEOUT_MS);
    Location.getCurrentPositionAsync({ accuracy: Location.Accuracy.Balanced })
      .then(({ coords: { latitude, longitude } }) => resolve({ ok: true, coords: { latitude, longitude } }))
      .catch(() => resolve({ ok: false, code: PositionError.POSITION_UNAVAILABLE }))
      .finally(() => clearTimeout(timer));
  });
