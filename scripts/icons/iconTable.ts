/*
 * Merges the groups of icon rows and writes them out as the source of a TypeScript module. Names
 * are sorted, so the order of the groups doesn't show in the text, and each path is parsed and
 * rewritten with fixed precision.
 */
import type { Row } from '@/theme/icons/shapes';
import { parsePath } from './parsePath';
import { AMENITIES } from './rows/amenities';
import { CATEGORIES } from './rows/categories';
import { LEVELS } from './rows/levels';
import { LINES } from './rows/lines';
import { LOGOS } from './rows/logos';
import { PICTURES } from './rows/pictures';
import { SOLIDS } from './rows/solids';
import { TABS } from './rows/tabs';
import { TILES } from './rows/tiles';
import { writePath } from './writePath';

/**
 * If two groups share a name, the later spread wins.
 */
const ROWS: Record<string, Row> = {
  ...AMENITIES,
  ...CATEGORIES,
  ...LEVELS,
  ...LINES,
  ...LOGOS,
  ...PICTURES,
  ...SOLIDS,
  ...TABS,
  ...TILES,
};

function literal(row: Row) {
  // The third number of the box is its width: `0 0 100 100` gets one decimal, `0 0 16 16` two. A
  // row without a box gets two as well.
  const decimals = Number(row.box?.split(' ')[2] ?? 0) > 50 ? 1 : 2;
  const shapes = row.shapes.map((shape) => ({ ...shape, d: writePath(parsePath(shape.d), decimals) }));
  return JSON.stringify({ ...row, shapes }).replace(/"(\w+)":/g, '$1:');
}

/** The source of the table that the application reads. */
export const iconTable = () => `// Written by scripts/icons/generateIcons.ts: change the rows there.
// Some outlines come from Tabler Icons, under the licence in drawings.LICENSE.
import type { Row } from './shapes';

// oxfmt-ignore
export const DRAWINGS = {
${Object.keys(ROWS)
  .sort()
  .map((name) => `  ${name}: (): Row => (${literal(ROWS[name])}),`)
  .join('\n')}
};
`;
