/** Warnings of libraries that ask nothing of us. */
const EXPECTED_WARNINGS = [
  // A tab and the first route of its stack share their name.
  'Found screens with the same name nested inside one another',
  // Parameters live in memory only, and may hold callbacks.
  'Non-serializable values were found in the navigation state',
  // The stack navigator still uses it; nothing of ours does.
  'InteractionManager has been deprecated',
];

export const WarningConsoleService = {
  init() {
    if (!__DEV__) return;
    const { warn } = console;
    Object.assign(console, {
      warn(...line: unknown[]) {
        if (!EXPECTED_WARNINGS.some((start) => String(line[0]).startsWith(start))) warn(...line);
      },
    });
  },
};
