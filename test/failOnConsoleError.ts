import { format } from 'node:util';
import { WarningConsoleService } from '@/app/WarningConsoleService';
import { logger } from '@/core/logger';

WarningConsoleService.init();

// Tests provoke failures on purpose: the application's diagnostics would drown the libraries' warnings.
logger.debug = logger.info = logger.warn = () => {};

// React, the store's checks and `logger.error` all complain here. A test that expects it spies on `logger.error`.
const complaints: string[] = [];
// A screen's transition ends on a timer of the navigator, in whichever test is slow enough to see it.
const TRANSITION_END = /^An update to (StackView|BottomTabView|Animated\(\w+\)) inside a test was not wrapped in act/;
console.error = (...values) => {
  const complaint = format(...values);
  if (!TRANSITION_END.test(complaint)) complaints.push(complaint);
};

afterEach(() => {
  const heard = complaints.splice(0);
  if (heard.length) throw new Error(`console.error was called:\n${heard.join('\n\n')}`);
});

// Under Jest a scroll view has no native view, and the header of every screen would say so.
const warn = console.warn;
console.warn = (...values) => {
  if (!String(values[0]).includes('animatedRef is not initialized in useScrollOffset')) warn(...values);
};
