import type { NewFeaturesEnum } from './NewFeaturesEnum';

export interface FeatureFlagEntry {
  id: NewFeaturesEnum;
  label: string;
  desc: string;
  /** Absent reads as off. */
  isUsed?: boolean;
  /** Only on downloaded entries: the server runs an A/B test on this flag. */
  isAbTest?: boolean;
}

/** A flag as the server sends it. */
export interface FeatureFlagApiRecord {
  name: string;
  isEnabled?: boolean;
  abTestFirstStartedAt?: string | number | null;
}

export const isUsedIn = (list: FeatureFlagEntry[], id: NewFeaturesEnum) =>
  list.find((entry) => entry.id === id)?.isUsed === true;
