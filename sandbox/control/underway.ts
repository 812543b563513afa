/*
 * Counts requests in progress, even those that throw, and lets a reset yield to the event loop
 * until none is left.
 */
import { setImmediate as turn } from 'node:timers/promises';
import type { MiddlewareHandler } from 'hono';

let underway = 0;

export const countUnderway: MiddlewareHandler = async (_, next) => {
  underway++;
  try {
    await next();
  } finally {
    underway--;
  }
};

export async function untilAllAnswered() {
  while (underway) await turn();
}
