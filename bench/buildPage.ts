import { existsSync, mkdirSync, readFileSync, writeFileSync } from 'node:fs';
import path from 'node:path';
import { expoEnv } from '../scripts/expoEnv';
import { bundleFolder } from '../scripts/exportBundle';
import { run } from '../scripts/run';

/** Whether the bundles of the last run serve again. */
export const isBuilt = () => process.argv.includes('--built');

/** Builds one file of `pages` with the application's own bundler settings and HTML page, and yields its folder. */
export async function buildPage(file: string) {
  const folder = `${bundleFolder('bench')}/${path.parse(file).name}`;
  if (isBuilt() && existsSync(`${folder}/index.html`)) return folder;
  mkdirSync(folder, { recursive: true });
  const options = `--platform web --dev false --minify true --entry-file bench/pages/${file} --bundle-output ${folder}/page.js`;
  if (!(await run(`expo export:embed ${options}`, { env: expoEnv(), isQuiet: true }))) process.exit(1);

  const page = readFileSync('public/index.html', 'utf8').replace(
    '</body>',
    '<script src="/page.js" defer></script></body>',
  );
  writeFileSync(`${folder}/index.html`, page);
  return folder;
}
