import { existsSync, readdirSync, readFileSync } from 'node:fs';

/** Lists in `modulesRun` the id of each module as it runs, by wrapping what the bundle's `__d` is handed. */
export const NOTE_MODULES = `{
  globalThis.modulesRun = [];
  let define;
  const noting = (factory, id, ...rest) => define((...given) => (modulesRun.push(id), factory(...given)), id, ...rest);
  Object.defineProperty(globalThis, '__d', { get: () => noting, set: (given) => (define = given) });
}`;

// A definition ends with its id and its dependencies.
const END_OF_MODULE = /\},(\d+),(?:\[[\d,nul]*\]|\{"[^\n]*\})\);$/m;

/** The source file of each module of a bundle built with its maps, which list them in the order of their definitions. */
export function sourcesOfModules(bundle: string) {
  const folder = `${bundle}/_expo/static/js/web`;
  const files = readdirSync(folder).filter((name) => existsSync(`${folder}/${name}.map`));
  return new Map(
    files.flatMap((file) => {
      const { sources } = JSON.parse(readFileSync(`${folder}/${file}.map`, 'utf8')) as { sources: string[] };
      const modules = readFileSync(`${folder}/${file}`, 'utf8')
        .split(/^__d\(/m)
        .slice(1);
      if (modules.length && modules.length !== sources.length) throw new Error(`${file} and its map disagree`);
      return modules.map((module, index) => [Number(END_OF_MODULE.exec(module)![1]), sources[index]] as const);
    }),
  );
}
