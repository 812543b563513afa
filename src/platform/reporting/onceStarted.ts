let waitingReports: (() => void)[] | undefined;

/** While the application starts, what it would record waits, in its order: the tables and kits for it load later. */
export const startupReports = {
  hold() {
    waitingReports ??= [];
  },
  release() {
    const reports = waitingReports ?? [];
    waitingReports = undefined;
    reports.forEach((record) => record());
  },
};

export function onceStarted(record: () => void) {
  if (waitingReports) waitingReports.push(record);
  else record();
}
