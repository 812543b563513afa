import { useEffect, useState } from 'react';
import { logger } from '@/core/logger';

type LoadModule<Value> = () => Promise<{ default: Value }>;

const loadedModules = new WeakMap<LoadModule<unknown>, unknown>();

/**
 * What a module exports, fetched when it is first shown and at hand from then on.
 * Artwork is decoration: when it doesn't arrive its place stays empty, and the next showing tries again.
 */
export function useLazyImport<Value>(load: LoadModule<Value>) {
  const [value, setValue] = useState(() => loadedModules.get(load) as Value | undefined);

  useEffect(() => {
    if (value) return;
    // A bundler's `import()` can throw as well as reject.
    new Promise<{ default: Value }>((resolve) => resolve(load())).then(
      (module) => {
        loadedModules.set(load, module.default);
        setValue(() => module.default);
      },
      (error) => logger.warn('An illustration could not be loaded', error),
    );
  }, [load, value]);

  return value;
}
