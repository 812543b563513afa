import { readdirSync } from 'node:fs';
import type { SandboxModule } from './kit/sandboxModule';

const namesOf = (ending: string) =>
  readdirSync(__dirname, { recursive: true, encoding: 'utf8' })
    .filter((file) => file.endsWith(ending))
    .sort()
    .map((file) => file.slice(0, -ending.length).replaceAll('\\', '/'));

// The endings are spelt out in each `require`: that is how the bundler knows which files to take.

/** Runs every `*.seed.ts`: the rows that a folder adds to the stores of others. */
export function loadSeeds() {
  for (const name of namesOf('.seed.ts')) require(`./${name}.seed.ts`);
}

export const loadModules = () =>
  namesOf('.sandbox.ts').map((name) => {
    const addRoutes: SandboxModule | undefined = require(`./${name}.sandbox.ts`).default;
    if (!addRoutes) throw new Error(`${name}.sandbox.ts must default-export a sandboxModule`);
    return addRoutes;
  });
