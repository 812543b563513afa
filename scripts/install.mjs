// Runs before anything is installed, so it uses nothing but Node.
import { execSync } from 'node:child_process';
import { createHash } from 'node:crypto';
import { existsSync, readFileSync, writeFileSync } from 'node:fs';

const STAMP = 'node_modules/.installed';
const wanted = () => createHash('sha256').update(readFileSync('package-lock.json')).digest('hex');

if (!existsSync(STAMP) || readFileSync(STAMP, 'utf8') !== wanted()) {
  console.log('Installing the packages…');
  // `ci` empties the folder first, which would pull it from under a running development server.
  const command = existsSync('node_modules') ? 'install' : 'ci';
  execSync(`npm ${command} --include=dev --no-audit --no-fund`, { stdio: 'inherit' });
  writeFileSync(STAMP, wanted());
}
