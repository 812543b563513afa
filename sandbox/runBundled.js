// Runs main.ts as one bundle. Every test file starts a sandbox, and with some hundred modules this is several times
// quicker than loading them one by one through tsx. The bundle is kept until a file in it changes.
const { mkdirSync, readFileSync, renameSync, statSync, writeFileSync } = require('node:fs');
const path = require('node:path');

const ROOT = path.join(__dirname, '..');
const BUNDLE = path.join(ROOT, 'build/sandbox/main.js');

const changeOf = (file) => statSync(path.join(ROOT, file), { throwIfNoEntry: false })?.mtimeMs;

/** The bundle's last line says when each of its files was changed. */
function isFresh() {
  if (!statSync(BUNDLE, { throwIfNoEntry: false })) return false;
  const code = readFileSync(BUNDLE, 'utf8');
  const changes = JSON.parse(code.slice(code.lastIndexOf('\n//') + 3));
  return Object.entries(changes).every(([file, change]) => change === changeOf(file));
}

function bundle() {
  const start = Date.now();
  const { metafile, outputFiles } = require('esbuild').buildSync({
    absWorkingDir: ROOT,
    entryPoints: ['sandbox/main.ts'],
    outfile: BUNDLE,
    bundle: true,
    write: false,
    metafile: true,
    platform: 'node',
    packages: 'external',
    define: { __dirname: JSON.stringify(__dirname) },
    sourcemap: 'inline',
    sourcesContent: false,
    logLevel: 'error',
  });
  const files = Object.keys(metafile.inputs);
  // A file that is added or removed shows in its folder. What changed meanwhile may not be in: null is never fresh.
  const changes = [...new Set([...files, ...files.map((file) => path.dirname(file))])].map((file) => {
    const change = changeOf(file);
    return [file, change < start ? change : null];
  });
  // Several test files start at once: each finds a whole bundle or none.
  const draft = `${BUNDLE}.${process.pid}`;
  mkdirSync(path.dirname(BUNDLE), { recursive: true });
  writeFileSync(draft, `${outputFiles[0].text}\n//${JSON.stringify(Object.fromEntries(changes))}`);
  renameSync(draft, BUNDLE);
}

if (!isFresh()) bundle();
process.setSourceMapsEnabled(true);
require(BUNDLE);
