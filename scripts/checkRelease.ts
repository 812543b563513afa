// Makes what the stores would get, as far as a machine without Android Studio or Xcode can, and reads it for leaks.
import { readdirSync, readFileSync, writeFileSync } from 'node:fs';
import path from 'node:path';
import { STAFF_ONLY } from '../app.config';
import { expoEnv } from './expoEnv';
import { run } from './run';

const OUT = 'build/release';
const SECRET = 'for-the-staff-alone';
const STAFF_SOURCES = /\.gallery\.tsx$|\/@shakebugs\//;

/** A public build made on a machine that holds every secret of the staff. */
const env = {
  ...expoEnv(),
  ...Object.fromEntries(STAFF_ONLY.map((name) => [name, SECRET])),
  APP_FLAVOR: 'public',
  CI: '1',
};

const filesIn = (folder: string) =>
  readdirSync(folder, { recursive: true, withFileTypes: true })
    .filter((entry) => entry.isFile())
    .map((entry) => path.join(entry.parentPath, entry.name));

async function make(command: string) {
  if (!(await run(command, { env, isQuiet: true }))) process.exit(1);
}

/** The staff's modules in a platform's bundle, by its source map. */
async function bundle(platform: string) {
  await make(`expo export --platform ${platform} --source-maps --output-dir ${OUT}/${platform}`);
  const map = filesIn(`${OUT}/${platform}`).find((file) => file.endsWith('.hbc.map'));
  if (!map) return [`${platform} has no Hermes bundle`];
  const { sources }: { sources: string[] } = JSON.parse(readFileSync(map, 'utf8'));
  console.log(`${platform}: a Hermes bundle of ${sources.length} modules`);
  return sources.filter((source) => STAFF_SOURCES.test(source)).map((source) => `${platform} bundles ${source}`);
}

async function writeNativeProjects() {
  // The command adds scripts of its own to the manifest.
  const manifest = readFileSync('package.json');
  process.on('exit', () => writeFileSync('package.json', manifest));
  await make('expo prebuild --clean --no-install');
  // The settings aren't in the bundle: the native build embeds this beside it.
  await make(`expo config --type public --json > ${OUT}/app.config.json`);
  console.log('android/ and ios/ are written');
}

async function checkRelease() {
  const faults = [...(await bundle('android')), ...(await bundle('ios'))];
  await writeNativeProjects();
  const leaks = [OUT, 'android', 'ios'].flatMap(filesIn).filter((file) => readFileSync(file).includes(SECRET));
  faults.push(...leaks.map((file) => `${file} holds a secret of the staff`));

  console.log(faults.join('\n') || 'The public build holds no gallery page, bug-report tool or secret of the staff');
  process.exitCode = faults.length ? 1 : 0;
}

void checkRelease();
