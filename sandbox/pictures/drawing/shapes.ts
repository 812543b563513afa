/** SVG elements, nested at will; later ones cover earlier ones. */
export type Drawing = string | false | Drawing[];

/**
 * Flattens any depth of nesting in order. False becomes an empty string, which lets callers write
 * a condition && a drawing; strings pass through unescaped.
 */
export const markupOf = (drawing: Drawing): string =>
  Array.isArray(drawing) ? drawing.map(markupOf).join('') : drawing || '';

export const rect = (x: number, y: number, width: number, height: number, fill: string, radius = 0) =>
  `<rect x="${x}" y="${y}" width="${width}" height="${height}" rx="${radius}" fill="${fill}"/>`;

export const oval = (x: number, y: number, rx: number, ry: number, fill: string) =>
  `<ellipse cx="${x}" cy="${y}" rx="${rx}" ry="${ry}" fill="${fill}"/>`;

export const disc = (x: number, y: number, radius: number, fill: string) => oval(x, y, radius, radius, fill);

/**
 * The stroke straddles the radius: radius 84 with width 13 covers 77.5 to 90.5.
 */
export const ring = (x: number, y: number, radius: number, stroke: string, width: number) =>
  `<circle cx="${x}" cy="${y}" r="${radius}" fill="none" stroke="${stroke}" stroke-width="${width}"/>`;

export const shape = (path: string, fill: string) => `<path d="${path}" fill="${fill}"/>`;

/**
 * Round caps add half the width beyond each end.
 */
export const line = (path: string, stroke: string, width: number) =>
  `<path d="${path}" fill="none" stroke="${stroke}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round"/>`;

const group = (attributes: string, drawing: Drawing) => `<g ${attributes}>${markupOf(drawing)}</g>`;

/**
 * Scaling happens before the move, so x and y stay in the parent's units: at(400, 516, 1.1) puts
 * (100, -50) at (510, 461). Stroke widths scale as well.
 */
export const at = (x: number, y: number, scale: number, ...drawing: Drawing[]) =>
  group(`transform="translate(${x} ${y}) scale(${scale})"`, drawing);

/**
 * Turns clockwise about the current origin; wrap it in at() to turn around another point.
 */
export const turned = (degrees: number, ...drawing: Drawing[]) => group(`transform="rotate(${degrees})"`, drawing);

export const flipped = (...drawing: Drawing[]) => group('transform="scale(-1 1)"', drawing);

/** One half, and its reflection across x = 0. */
export const both = (...half: Drawing[]) => [half, flipped(half)];

/**
 * Opacity applies to the group as a whole, so overlapping parts do not show through one another.
 */
export const faded = (opacity: number, ...drawing: Drawing[]) => group(`opacity="${opacity}"`, drawing);

/** What shows of a drawing through a rectangle, whose corner is its origin. */
export const within = (x: number, y: number, width: number, height: number, ...drawing: Drawing[]) =>
  `<svg x="${x}" y="${y}" width="${width}" height="${height}">${markupOf(drawing)}</svg>`;

export const times = (count: number, draw: (index: number) => Drawing) =>
  Array.from({ length: count }, (_, index) => draw(index));

/** A band of the picture's width that goes from one colour down to another. */
export function blend(y: number, height: number, from: string, to: string) {
  // Built from both colours without their #, so a repeated pair repeats an identical gradient and
  // the reference stays right whichever one it finds.
  const id = `blend${from.slice(1)}${to.slice(1)}`;
  const stops = `<stop stop-color="${from}"/><stop offset="1" stop-color="${to}"/>`;
  // x2 = 0 and y2 = 1 turn SVG's default left-to-right gradient downwards, across the height of
  // the rectangle.
  return `<linearGradient id="${id}" x2="0" y2="1">${stops}</linearGradient>${rect(0, y, 800, height, `url(#${id})`)}`;
}
