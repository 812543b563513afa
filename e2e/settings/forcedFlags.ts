import type { NewFeaturesEnum } from '@/flags/NewFeaturesEnum';

/** The values of a snapshot in which the developer page has turned these flags on. */
export const forcedFlags = (ids: NewFeaturesEnum[]) => ({
  localFeatures: ids.map((id) => ({ id, label: '', desc: '', isUsed: true })),
});
