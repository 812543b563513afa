// npm run bench [-- scrolling heap …] [--built]
// Times are given as ratios within one run: alone they only describe the machine.
import { readdirSync, statSync } from 'node:fs';
import { launchSandbox } from '@sandbox/launchSandbox';
import { launchBrowser } from '../e2e/harness/launchBrowser';
import { serveFolder } from '../e2e/harness/serveFolder';
import { bundleFolder, exportBundle } from '../scripts/exportBundle';
import { findOrInstallChromium } from '../scripts/findChromium';
import { actions } from './actions';
import { isBuilt } from './buildPage';
import { megabytes, print } from './report';
import { heap, scrolling } from './results';
import type { Stage } from './Stage';
import { modules, start } from './startUp';
import { conversation, title } from './typing';

async function hermes() {
  if (!isBuilt() && !(await exportBundle('android', { isQuiet: true }))) process.exit(1);
  const folder = `${bundleFolder('android')}/_expo/static/js/android`;
  const size = readdirSync(folder).reduce((sum, file) => sum + statSync(`${folder}/${file}`).size, 0);
  print('Hermes bundle', megabytes(size));
}

const MEASURES: Record<string, (stage: Stage) => Promise<void>> = {
  modules,
  start,
  scrolling,
  heap,
  conversation,
  title,
  actions,
  hermes,
};

async function bench() {
  const known = Object.keys(MEASURES);
  const asked = process.argv.slice(2).filter((word) => word !== '--built');
  if (asked.some((name) => !known.includes(name))) throw new Error(`The measures are: ${known.join(', ')}`);

  if (!isBuilt()) console.log('Building…');
  if (!isBuilt() && !(await exportBundle('web', { isQuiet: true, hasSourceMaps: true }))) process.exit(1);
  if (!(await findOrInstallChromium())) process.exit(1);
  const site = await serveFolder(bundleFolder('web'));
  const [sandbox, browser] = await Promise.all([launchSandbox(), launchBrowser()]);

  try {
    for (const name of asked.length ? asked : known) {
      await sandbox.reset();
      await MEASURES[name]({ browser, sandbox, origin: site.origin });
    }
  } finally {
    await Promise.all([browser.close(), sandbox.stop()]);
    site.stop();
  }
}

void bench();
