const HEADER_SHADOW_OPACITY = 0.16;
const HALF_WAY = 0.5;

export interface TitleGeometry {
  scrolled: number;
  titleY: number;
  titleHeight: number;
  /** How far down the page the bar reaches: 0 unless it floats. */
  headerBorder: number;
}

/** How far the page has moved up from its top. `invertedTop` is the offset at which an inverted list shows its top. */
export function scrolledFromTop(offset: number, invertedTop?: number) {
  'worklet';
  return invertedTop === undefined ? offset : invertedTop - offset;
}

/** How much of the large title has passed under the bar, from 0 to 1. */
export function titleProgress({ scrolled, titleY, titleHeight, headerBorder }: TitleGeometry) {
  'worklet';
  if (!titleHeight) return 0;
  const hiddenHeight = scrolled - (titleY - headerBorder);
  return Math.min(Math.max(hiddenHeight / titleHeight, 0), 1);
}

export function isTitleInBar(progress: number) {
  'worklet';
  return progress > HALF_WAY;
}

export function shadowOpacity(progress: number) {
  'worklet';
  return HEADER_SHADOW_OPACITY * Math.min(progress / HALF_WAY, 1);
}
