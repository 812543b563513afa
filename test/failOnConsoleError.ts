import { format } from 'node:util';
import { WarningConsoleService } from '@/app/WarningConsoleService';
import { logger } from '@/core/logger';

WarningConsoleService.init();

// Tests provoke failures on purpose: the application's diagnostics would drown the libraries' warnings.
logger.debug = logger.info = logger.warn = () => {};

// React, the store's checks and `logger.error` all complain here. A test that expects it spies on `logger.error`.
const complaints: string[] = [];
console.error = (...values) => complaints.push(format(...values));

afterEach(() => {
  const heard = complaints.splice(0);
  if (heard.length) throw new Error(`console.error was called:\n${heard.join('\n\n')}`);
});
