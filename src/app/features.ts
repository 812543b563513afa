import type { StateOf } from '@/core/feature';
import { toasts } from '@/core/toast/feature';
import { classified } from '@/features/classified/feature';
import { developer } from '@/features/developer/feature';
import { flags } from '@/flags/feature';
import { navigation } from '@/navigation/feature';
import { core } from './core';

/** All that the application is made of: one line a feature. */
// prettier-ignore
export const features = [
  core,
  toasts,
  flags,
  navigation,
  classified,
  developer,
] as const;

declare module '@/core/storeAccess' {
  interface RootState extends StateOf<typeof features> {}
}
