// Runs main.ts as one bundle, made afresh. Every test file starts a sandbox, and with some hundred modules this is
// several times quicker than loading them one by one through tsx.
const { rmSync } = require('node:fs');
const path = require('node:path');
const { buildSync } = require('esbuild');

const outfile = path.join(__dirname, `../build/sandbox/${process.pid}.js`);

buildSync({
  entryPoints: [path.join(__dirname, 'main.ts')],
  outfile,
  bundle: true,
  platform: 'node',
  packages: 'external',
  define: { __dirname: JSON.stringify(__dirname) },
  sourcemap: 'inline',
  sourcesContent: false,
  logLevel: 'error',
});

process.setSourceMapsEnabled(true);
try {
  require(outfile);
} finally {
  rmSync(outfile);
}
