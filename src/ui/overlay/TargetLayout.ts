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
  const clamp = (distance: number, length: number) => Math.min(Math.max(distance, 0), length);
  return {
    top: clamp(y, window.height),
    right: clamp(window.width - x - width, window.width),
    bottom: clamp(window.height - y - height, window.height),
    left: clamp(x, window.width),
  };
}

/** Where overlays go: to `appliedInsets` on the edges that are followed, else from the origin with the default's size. */
export function overlayAreaOf(edges: Edges, appliedInsets: Insets, defaultInsets: Insets): Insets {
  const distanceAt = (edge: Edge, otherwise: number) =>
    isEdgeIncludedIn(edges, edge) ? appliedInsets[edge] : otherwise;
  return {
    top: distanceAt('top', 0),
    right: distanceAt('right', defaultInsets.left + defaultInsets.right),
    bottom: distanceAt('bottom', defaultInsets.top + defaultInsets.bottom),
    left: distanceAt('left', 0),
  };
}
