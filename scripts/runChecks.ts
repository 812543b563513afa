// Every check of the project. Types and lint count as one test each.
import { existsSync, mkdirSync, readFileSync, rmSync } from 'node:fs';
import { exportBundle } from './exportBundle';
import { findOrInstallChromium } from './findChromium';
import { run } from './run';

const REPORT = 'build/jest.json';
const NODE_OPTIONS = `${process.env.NODE_OPTIONS ?? ''} --require "${require.resolve('./endWorkers.js')}"`;
let passed = 0;
let failed = 0;

async function check(title: string, command: string) {
  console.log(`\n— ${title}`);
  if (await run(command)) passed++;
  else failed++;
}

async function runJest(title: string, options: string, nodeOptions = '') {
  console.log(`\n— ${title}`);
  rmSync(REPORT, { force: true });
  const isGreen = await run(`jest ${options} --json --outputFile ${REPORT}`, {
    env: { NODE_OPTIONS: `${NODE_OPTIONS} ${nodeOptions}` },
  });
  const report = existsSync(REPORT) ? JSON.parse(readFileSync(REPORT, 'utf8')) : {};
  const { numPassedTests = 0, numFailedTests = 0, numRuntimeErrorTestSuites = 0 } = report;
  passed += numPassedTests;
  // A file that didn't load, or a runner that died, has no failed test to show.
  failed += Math.max(numFailedTests + numRuntimeErrorTestSuites, isGreen ? 0 : 1);
}

async function runChecks() {
  mkdirSync('build', { recursive: true });
  const hasBrowser = await findOrInstallChromium();
  const bundle = exportBundle('web', { isQuiet: true });

  await check('Types', 'tsc');
  await check('Lint', 'npm run --silent lint');
  // Rendering leaves much garbage. With room for it, most is gone before anyone has to look: a tenth of the time.
  await runJest('Units and components', '--selectProjects app tools --maxWorkers=75%', '--max-semi-space-size=128');
  if ((await bundle) && hasBrowser) await runJest('Journeys', '--selectProjects journeys --maxWorkers=75%');
  else failed++;

  console.log(`\n${passed} passed, ${failed} failed`);
  process.exitCode = failed ? 1 : 0;
}

void runChecks();
