import type { Paint, Row, Shape } from '@/theme/icons/shapes';
import { rect } from './figures';
import { bounds, centring, move, type Move } from './geometry';

export const fill = (d: string, paint: Paint = 'color', more?: Partial<Shape>): Shape => ({ d, fill: paint, ...more });

export const stroke = (d: string, strokeWidth?: number, paint: Paint = 'color', more?: Partial<Shape>): Shape => ({
  d,
  stroke: paint,
  strokeWidth,
  ...more,
});

export const HOLES = { fillRule: 'evenodd' } as const;
export const SQUARE_ENDS = { strokeLinecap: 'square' } as const;
export const PLAIN_ENDS = { strokeLinecap: 'butt' } as const;

/** Lines keep their width. */
export const moveAll = (shapes: Shape[], how: Move) => shapes.map((shape) => ({ ...shape, d: move(shape.d, how) }));

const joined = (shapes: Shape[]) => shapes.map(({ d }) => d).join('');

/** The shapes with their middle on a point and their longer side of this length. */
export function placeAll(shapes: Shape[], x: number, y: number, length: number) {
  const { width, height } = bounds(joined(shapes));
  return moveAll(shapes, centring(joined(shapes), x, y, length / Math.max(width, height)));
}

/** An icon is 16 points, in a box of 16 and black, unless its row says otherwise. */
export interface Options extends Partial<Omit<Row, 'box' | 'shapes'>> {
  box?: number | [width: number, height: number];
  /** Larger or smaller than the grid would have it; it never outgrows the box. */
  zoom?: number;
}

const sides = (box: Options['box'] = 16) => (typeof box === 'number' ? [box, box] : box);

/** Shapes drawn in the units of the view box. */
export function exact(shapes: Shape[], { box, zoom, ...defaults }: Options = {}): Row {
  const isColoured = shapes.some((shape) => shape.fill === 'color' || shape.stroke === 'color');
  return { size: 16, ...(isColoured && { color: 'BLACK' }), ...defaults, box: `0 0 ${sides(box).join(' ')}`, shapes };
}

/** Of a grid of 24 the outer units are margin: this much of it fills the view box. */
const LIVE_AREA = 21;

/** Shapes drawn on the grid of 24, scaled to the view box and centred in it. Line widths are those of the view box. */
export function gridded(shapes: Shape[], options: Options = {}): Row {
  const [width, height] = sides(options.box);
  const drawn = bounds(joined(shapes));
  const line = Math.max(...shapes.map((shape) => (shape.stroke ? (shape.strokeWidth ?? 2) : 0)));
  const wanted = ((options.zoom ?? 1) * Math.max(width, height)) / LIVE_AREA;
  const scale = Math.min(wanted, (width - line) / drawn.width, (height - line) / drawn.height);
  return exact(moveAll(shapes, centring(joined(shapes), width / 2, height / 2, scale)), options);
}

export const lined = (d: string, { line = 1, ...options }: Options & { line?: number } = {}) =>
  gridded([stroke(d, line)], options);

export const solid = (d: string, options?: Options) => gridded([fill(d, 'color', HOLES)], options);

/** A symbol of this length in the middle of a rounded square of 40. */
export const tile = (paint: Paint, symbol: Shape[], length: number, options?: Options) =>
  exact([fill(rect(0, 0, 40, 40, 15), paint), ...placeAll(symbol, 20, 20, length)], { size: 40, box: 40, ...options });
