import { attempt } from '@/core/attempt';
import { rowsOfFeatures } from './rowsOfFeatures';

/** Gives each link or notification that waits its turn, the last one ending on top. True when any opened a screen. */
export function* openPendingDestinations(who: 'visitor' | 'member') {
  let hasNavigated = false;
  for (const { open, isForVisitorsToo } of yield* rowsOfFeatures('pendingDestination')) {
    if ((who === 'member' || isForVisitorsToo) && (yield* attempt(open))) hasNavigated = true;
  }
  return hasNavigated;
}
