import type { FeatureFlagEntry } from './FeatureFlagEntry';
import { builtInFeature } from './features';

/**
 * The live list under the developer's overrides, then the flags that it lacks. A built-in default only fills in for
 * those: a flag that the live list carries without a value stays off.
 */
export function mergeFeatureLists(live: FeatureFlagEntry[], local: FeatureFlagEntry[]): FeatureFlagEntry[] {
  const localById = new Map(local.map((entry) => [entry.id, entry]));
  const liveIds = new Set(live.map(({ id }) => id));
  return [
    ...live.map((entry) => ({ ...entry, ...localById.get(entry.id) })),
    ...local.filter(({ id }) => !liveIds.has(id)).map((entry) => ({ ...builtInFeature(entry.id), ...entry })),
  ];
}
