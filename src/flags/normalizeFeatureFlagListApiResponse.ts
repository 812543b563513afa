import type { FeatureFlagApiRecord, FeatureFlagEntry } from './FeatureFlagEntry';
import { builtInFeature } from './features';

/** Nothing for a flag that this build doesn't know: the server also serves the web site and other versions. */
function normalize({ name, isEnabled, abTestFirstStartedAt }: FeatureFlagApiRecord): FeatureFlagEntry | undefined {
  const known = builtInFeature(name);
  return known && { ...known, isUsed: isEnabled, isAbTest: !!abTestFirstStartedAt };
}

export const normalizeFeatureFlagListApiResponse = (records: FeatureFlagApiRecord[]) =>
  records.flatMap((record) => normalize(record) ?? []);
