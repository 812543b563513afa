import type { Coordinate } from './Coordinate';

/** The codes of the W3C Geolocation API. */
export const PositionError = { PERMISSION_DENIED: 1, POSITION_UNAVAILABLE: 2, TIMEOUT: 3 } as const;
export type PositionError = (typeof PositionError)[keyof typeof PositionError];

export type PositionResult = { ok: true; coords: Coordinate } | { ok: false; code: PositionError };
