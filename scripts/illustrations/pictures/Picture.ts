import { drawScene } from '../drawScene';
import type { Scene } from '../Scene';

/** A page that is photographed: for what has words in it, or is shown as a photo is. */
export interface Picture {
  size: [width: number, height: number];
  html: string;
}

export function svgOf(scene: Scene, style = '') {
  const { viewBox, paths } = drawScene(scene);
  const body = paths.map(({ fill, d }) => `<path fill="${fill}" d="${d}"/>`).join('');
  return `<svg viewBox="${viewBox}" preserveAspectRatio="xMidYMid slice" style="position:absolute;${style}">${body}</svg>`;
}

export const WHOLE = 'inset:0;width:100%;height:100%;';
