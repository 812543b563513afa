type Write = (message: string, ...values: unknown[]) => void;

/** Release builds keep their diagnostics to themselves: a phone's log can be read by whoever holds the phone. */
const inDebugBuilds =
  (level: 'debug' | 'info' | 'warn' | 'error' | 'group'): Write =>
  (...line) => {
    if (__DEV__) console[level](...line);
  };

export const logger = {
  debug: inDebugBuilds('debug'),
  info: inDebugBuilds('info'),
  warn: inDebugBuilds('warn'),
  error: inDebugBuilds('error'),
  group: inDebugBuilds('group'),
  groupEnd() {
    if (__DEV__) console.groupEnd();
  },
};
