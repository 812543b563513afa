import type { StateOf } from '@/core/feature';
import { toasts } from '@/core/toast/feature';
import { account } from '@/features/account/feature';
import { classified } from '@/features/classified/feature';
import { developer } from '@/features/developer/feature';
import { flags } from '@/flags/feature';
import { links } from '@/links/feature';
import { navigation } from '@/navigation/feature';
import { services } from '@/services/feature';
import { offline } from '@/ui/offline/feature';
import { webview } from '@/webview/feature';
import { core } from './core';

/** All that the application is made of: one line a feature. */
// prettier-ignore
export const features = [
  core,
  toasts,
  flags,
  services,
  offline,
  navigation,
  links,
  webview,
  account,
  classified,
  developer,
] as const;

declare module '@/core/storeAccess' {
  interface RootState extends StateOf<typeof features> {}
}
