import type { NewFeaturesEnum } from '@/flags/NewFeaturesEnum';

/**
 * The values of a snapshot in which the developer page has turned these flags on: a stored session would get the
 * sandbox's flags only at its second start.
 */
export const forcedFlags = (ids: NewFeaturesEnum[]) => ({
  localFeatures: ids.map((id) => ({ id, label: '', desc: '', isUsed: true })),
});
