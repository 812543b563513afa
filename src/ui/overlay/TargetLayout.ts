import { ScreenSize } from '../layout/ScreenSize';

/** A rectangle of the window. */
export type TargetLayout = { x: number; y: number; width: number; height: number };

type Edge = 'top' | 'right' | 'bottom' | 'left';
export type Edges = 'all' | readonly Edge[];

/** A rectangle as its distances from the window's edges: these still hold once the window is resized. */
export type Insets = Record<Edge, number>;

export const NO_INSETS: Insets = { top: 0, right: 0, bottom: 0, left: 0 };
export const DEFAULT_INSETS: Insets = { ...NO_INSETS, bottom: 20 };

const isEdgeIncludedIn = (edges: Edges, edge: Edge) =>
  typeof edges === 'string' ? edges === 'all' : edges.includes(edge);

export function layoutOf({ top, right, bottom, left }: Insets): TargetLayout {
  const { width, height } = ScreenSize.get();
  return { x: left, y: top, width: width - left - right, height: height - top - bottom };
}

/** What sticks out of the window is cut off. */
export function insetsOf({ x, y, width, height }: TargetLayout): Insets {
  const window = ScreenSize.get();
  const within = (distance: number, length: number) => Math.min(Math.max(distance, 0), length);
  return {
    top: within(y, window.height),
    right: within(window.width - x - width, window.width),
    bottom: within(window.height - y - height, window.height),
    left: within(x, window.width),
  };
}

/** Where overlays go: to `applied` on the edges that are followed, else from the origin with the default's size. */
export function areaOf(edges: Edges, applied: Insets, byDefault: Insets): Insets {
  const pick = (edge: Edge, otherwise: number) => (isEdgeIncludedIn(edges, edge) ? applied[edge] : otherwise);
  return {
    top: pick('top', 0),
    right: pick('right', byDefault.left + byDefault.right),
    bottom: pick('bottom', byDefault.top + byDefault.bottom),
    left: pick('left', 0),
  };
}
