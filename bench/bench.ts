// Start-up, action cost and size. Times are given as ratios within one run: alone they only describe the machine.
import { readdirSync, statSync } from 'node:fs';
import { launchSandbox } from '@sandbox/launchSandbox';
import { launchBrowser } from '../e2e/harness/launchBrowser';
import { serveFolder } from '../e2e/harness/serveFolder';
import { exportBundle } from '../scripts/exportBundle';
import { findOrInstallChromium } from '../scripts/findChromium';
import { buildPage } from './buildPage';
import type { ActionCost } from './pages/actionCost';
import { gzippedSize, visit } from './visit';

const VISITS = 15;
const FIRST_LOAD_LIMIT = 1_500_000;
const HERMES_FOLDER = 'build/android/_expo/static/js/android';

const median = (values: number[]) => values.toSorted((a, b) => a - b)[values.length >> 1];
const megabytes = (bytes: number) => `${(bytes / 1e6).toFixed(2)} MB`;
const print = (title: string, figure: string, detail: string) =>
  console.log(title.padEnd(42) + figure.padEnd(10) + detail);
const printRatio = (title: string, ours: number, theirs: number, unit: string, aim = '') =>
  print(
    title,
    `${(ours / theirs).toFixed(2)} ×`,
    `${ours.toFixed(1)} over ${theirs.toFixed(1)} ${unit}${aim && `; aim: ${aim}`}`,
  );

async function bench() {
  console.log('Building…');
  for (const platform of ['web', 'android']) if (!(await exportBundle(platform, { isQuiet: true }))) process.exit(1);
  if (!(await findOrInstallChromium())) process.exit(1);
  const app = await serveFolder('build/web');
  const empty = await serveFolder(await buildPage('empty.tsx'));
  const actions = await serveFolder(await buildPage('actionCost.ts'));
  const [sandbox, browser] = await Promise.all([launchSandbox(), launchBrowser()]);

  const visits = [];
  for (let round = 0; round < VISITS; round++) {
    visits.push({
      app: await visit(browser, app.origin, sandbox.settings),
      empty: await visit(browser, empty.origin, {}),
    });
  }
  const page = await browser.newPage();
  await page.goto(actions.origin, { timeout: 120_000 });
  const cost = await page.evaluate<ActionCost>('actionCost');
  const firstLoad = await gzippedSize(visits[0].app.files);
  const hermes = readdirSync(HERMES_FOLDER).reduce((sum, file) => sum + statSync(`${HERMES_FOLDER}/${file}`).size, 0);

  const [ours, theirs] = [visits.map((one) => one.app.milliseconds), visits.map((one) => one.empty.milliseconds)];
  printRatio('First screen, over an empty page', median(ours), median(theirs), 'ms', 'at most 2');
  printRatio('An action, over a store with one of each', cost.whole, cost.smallest, 'µs');
  printRatio(`An action with ${cost.moreBindings} more bindings`, cost.longTable, cost.whole, 'µs', '1');
  print(
    'First load (gzip, fonts included)',
    megabytes(firstLoad),
    `${(firstLoad / FIRST_LOAD_LIMIT).toFixed(2)} of the ${megabytes(FIRST_LOAD_LIMIT)} allowed`,
  );
  print('Hermes bundle', megabytes(hermes), '');

  await Promise.all([browser.close(), sandbox.stop()]);
  for (const site of [app, empty, actions]) site.stop();
}

void bench();
