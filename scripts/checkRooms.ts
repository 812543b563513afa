import { readdirSync, readFileSync } from 'node:fs';
import { breachesOf } from './rooms';

for (const found of readdirSync('src', { recursive: true, encoding: 'utf8' })) {
  if (!/\.tsx?$/.test(found)) continue;
  const file = found.replaceAll('\\', '/');
  for (const breach of breachesOf(file, readFileSync(`src/${file}`, 'utf8'))) {
    console.error(`src/${file}: ${breach}`);
    process.exitCode = 1;
  }
}
