/** Flat colours and ink, all as filled paths from back to front. */
export interface Drawing {
  /** Without one, a unit is a point whatever the canvas. */
  viewBox?: string;
  paths: { fill: string; d: string }[];
}

export type LoadDrawing = () => Promise<{ default: Drawing }>;
