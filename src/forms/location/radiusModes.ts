/** Whose radius the map shows: the one that the member chooses, the place's own, or their sum. */
export const RADIUS_MODE = { UI_ONLY: 'UI_ONLY', LOCATION_ONLY: 'LOCATION_ONLY', MIXED: 'MIXED' } as const;
export type RADIUS_MODE = keyof typeof RADIUS_MODE;

/** How a place is drawn while the chosen radius is 0: by its outline, or still as a circle. */
export const NO_RADIUS_MODE = { GEO_JSON: 'GEO_JSON', NONE: 'NONE' } as const;
export type NO_RADIUS_MODE = keyof typeof NO_RADIUS_MODE;
