import { sandboxModule } from '@sandbox/kit/sandboxModule';
import { gradientOf } from './gradientOf';
import { toBlurhash } from './toBlurhash';
import { toPng } from './toPng';

const ORIGINAL = { width: 800, height: 600 };
const LONGEST_SIDE = 2000;

type Steps = Record<string, string | undefined>;

/** "v1/resize-max=400/output=webp" as a record. */
const stepsOf = (chain = ''): Steps => Object.fromEntries(chain.split('/').map((step) => step.split('=')));

function sizeOf(steps: Steps) {
  const [askedWidth, askedHeight] = (steps.resize ?? steps.cover ?? '').split('x').map(Number);
  const width = askedWidth || ORIGINAL.width;
  const height = askedHeight || (width * ORIGINAL.height) / ORIGINAL.width;
  // A maximum only ever shrinks.
  const maxWidth = parseInt(steps['resize-max'] ?? steps.max ?? '', 10) || width;
  const scale = Math.min(1, maxWidth / width, LONGEST_SIDE / Math.max(width, height));
  return [width, height].map((side) => Math.max(1, Math.round(side * scale)));
}

export default sandboxModule(({ site }) => {
  site.get('/pictures/:name{.+}', (c) => {
    const paint = gradientOf(c.req.param('name'));
    const steps = stepsOf(c.req.query('twic'));
    c.header('cache-control', 'max-age=86400');
    if (steps.output === 'blurhash') return c.text(toBlurhash(paint));

    // Whatever format is asked for: image views go by the content.
    const [width, height] = sizeOf(steps);
    return c.body(toPng(paint, width, height), 200, { 'content-type': 'image/png' });
  });
});
