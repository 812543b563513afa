let waiting: (() => void)[] | undefined;

/** While the application starts, what it would record waits, in its order: the tables and kits for it load later. */
export const startReports = {
  hold() {
    waiting ??= [];
  },
  release() {
    const held = waiting ?? [];
    waiting = undefined;
    held.forEach((record) => record());
  },
};

export function onceStarted(record: () => void) {
  if (waiting) waiting.push(record);
  else record();
}
