// npx tsx scripts/illustrations/writeDrawings.ts [name…]
import { mkdirSync, writeFileSync } from 'node:fs';
import { animations } from './animations';
import { drawScene } from './drawScene';
import { scenes } from './scenes';

const FOLDER = 'src/theme/illustrations/drawings';
const names = process.argv.length > 2 ? process.argv.slice(2) : Object.keys(scenes);

mkdirSync(FOLDER, { recursive: true });
for (const [name, document] of Object.entries(animations)) {
  writeFileSync(`${FOLDER}/${name}.json`, JSON.stringify(document));
}
for (const name of names) {
  const { viewBox, paths } = drawScene(scenes[name]);
  const lines = [
    '// Written by scripts/illustrations/writeDrawings.ts: change the scene, not this file.',
    'export default {',
    ...(viewBox ? [`  viewBox: '${viewBox}',`] : []),
    '  paths: [',
    ...paths.map(({ fill, d }) => `    { fill: '${fill}', d: '${d}' },`),
    '  ],',
    '};\n',
  ];
  writeFileSync(`${FOLDER}/${name}.ts`, lines.join('\n'));
}
