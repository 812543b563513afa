import { isIos } from '@/core/flavour';
import { useLanguage } from '@/i18n/useLanguage';
import { buildSettings } from '@/platform/buildSettings';
import { useLoadedView, type LoadView } from '@/ui/useLoadedView';

/** What belongs to no screen, in drawing order, each with the builds that have it. When to show is its own affair. */
const layers = {
  appIconUnreadBadge: isIos,
  toasts: () => true,
  tutorial: () => true,
  storeReview: () => true,
  developerMenu: () => !!buildSettings.DEV_ENV && buildSettings.DEV_ENV !== 'false',
  offlineBanner: () => true,
  internalVersionUpdater: () => true,
  inAppUpdate: () => true,
};

export type OverlayRows = Partial<Record<keyof typeof layers, LoadView>>;

declare module '@/core/feature' {
  interface ViewRows {
    overlays?: OverlayRows;
  }
}

function Overlay({ load }: { load: LoadView }) {
  const { View } = useLoadedView(load);
  useLanguage();
  return View && <View />;
}

export function Overlays({ rows }: { rows: OverlayRows }) {
  return Object.entries(layers).map(([name, isInBuild]) => {
    const load = rows[name as keyof OverlayRows];
    return load && isInBuild() && <Overlay key={name} load={load} />;
  });
}
