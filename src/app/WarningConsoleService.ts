import { isDebugBuild } from '@/core/flavour';

/** Warnings of libraries about things that we do on purpose. */
const EXPECTED = [
  // A tab and the first route of its stack share their name.
  'Found screens with the same name nested inside one another',
  // Parameters live in memory only, and may hold callbacks.
  'Non-serializable values were found in the navigation state',
];

export const WarningConsoleService = {
  init() {
    if (!isDebugBuild()) return;
    const { warn } = console;
    Object.assign(console, {
      warn(...line: unknown[]) {
        if (!EXPECTED.some((start) => String(line[0]).startsWith(start))) warn(...line);
      },
    });
  },
};
