import { featureFlag } from '@/i18n/catalogues/fr/featureFlag';
import { builtInFlags } from './builtInFlags';
import type { FeatureFlagEntry } from './FeatureFlagEntry';
import { NewFeaturesEnum } from './NewFeaturesEnum';

// Only developers read these, always in French, and none has a placeholder: start-up spares itself translating them.
const texts: Record<string, { label: string; desc: string }> = featureFlag;

/** The flags that this build knows, with their defaults. No other can be downloaded or overridden. */
export const features = Object.entries(builtInFlags).map(([name, { textKey, ...byDefault }]): FeatureFlagEntry => {
  const id = NewFeaturesEnum[name as keyof typeof NewFeaturesEnum];
  return { id, ...texts[textKey ?? id], ...byDefault };
});

const byId = new Map<string, FeatureFlagEntry>(features.map((entry) => [entry.id, entry]));

export const builtInFeature = (id: string) => byId.get(id);
