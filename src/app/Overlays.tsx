import { useDeferredValue, type ReactNode } from 'react';
import { isDevEnv, isIos } from '@/core/flavour';
import { useLanguage } from '@/i18n/useLanguage';
import { TargetViewHost } from '@/ui/overlay/TargetViewHost';
import { useLoadedView, type LoadView } from '@/ui/useLoadedView';

/** What belongs to no screen, in drawing order, each with the builds that have it. When to show is its own affair. */
const layers = {
  appIconUnreadBadge: isIos,
  tutorial: () => true,
  storeReview: () => true,
  developerMenu: isDevEnv,
  offlineBanner: () => true,
  internalVersionUpdater: () => true,
  inAppUpdate: () => true,
};

export type OverlayRows = Partial<Record<'toasts' | keyof typeof layers, LoadView>>;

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

/** Over its children: the toasts, which keep above the footer or tab bar in front, then the other layers. */
export function Overlays({ rows, children }: { rows: OverlayRows; children?: ReactNode }) {
  // None has anything to show at first: React adds them while start-up waits for fonts and answers.
  const isStarted = useDeferredValue(true, false);
  const { toasts } = rows;

  return (
    <>
      <TargetViewHost edges={['bottom']} content={isStarted && toasts ? () => <Overlay load={toasts} /> : undefined}>
        {children}
      </TargetViewHost>
      {isStarted &&
        Object.entries(layers).map(([name, isInBuild]) => {
          const load = rows[name as keyof OverlayRows];
          return load && isInBuild() && <Overlay key={name} load={load} />;
        })}
    </>
  );
}
