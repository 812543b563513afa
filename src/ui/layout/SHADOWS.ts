export interface Shadow {
  /** How far it reaches before it has faded out. */
  distance: number;
  startColor: string;
  offset: readonly [x: number, y: number];
}

export const ELEVATIONS = {
  1: { distance: 2, startColor: 'rgba(6, 31, 24, 0.16)', offset: [0, 1] },
  2: { distance: 4, startColor: 'rgba(6, 31, 24, 0.16)', offset: [0, 2] },
  3: { distance: 8, startColor: 'rgba(6, 31, 24, 0.16)', offset: [0, 4] },
  4: { distance: 24, startColor: 'rgba(6, 31, 24, 0.10)', offset: [0, 10] },
} as const satisfies Record<number, Shadow>;

export const toBoxShadow = ({ offset: [x, y], distance, startColor }: Shadow) =>
  `${x}px ${y}px ${distance}px ${startColor}`;

/** For styles: `boxShadow: SHADOWS[2]`. The levels 1 to 4 rise from the page; `soft` lies under cards and bars. */
export const SHADOWS = {
  1: toBoxShadow(ELEVATIONS[1]),
  2: toBoxShadow(ELEVATIONS[2]),
  3: toBoxShadow(ELEVATIONS[3]),
  4: toBoxShadow(ELEVATIONS[4]),
  soft: toBoxShadow({ distance: 16, startColor: 'rgba(6, 31, 24, 0.10)', offset: [0, 4] }),
};
