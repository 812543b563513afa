/*
 * Runs breachesOf and lackedByThePhone on the .ts and .tsx files under src, prints each fault and
 * makes the process exit with 1 if there was one.
 */
import { readdirSync, readFileSync } from 'node:fs';
import { lackedByThePhone } from './phoneEngine';
import { breachesOf } from './rooms';

for (const found of readdirSync('src', { recursive: true, encoding: 'utf8' })) {
  if (!/\.tsx?$/.test(found)) continue;
  const file = found.replaceAll('\\', '/');
  const text = readFileSync(`src/${file}`, 'utf8');
  for (const fault of [...breachesOf(file, text), ...lackedByThePhone(file, text)]) {
    console.error(`src/${file}: ${fault}`);
    process.exitCode = 1;
  }
}
