import { useDeferredValue, type ReactNode } from 'react';
import { isDevEnv, isIos } from '@/core/flavour';
import { useLanguage } from '@/i18n/useLanguage';
import { ErrorBoundary } from '@/ui/ErrorBoundary';
import { TargetViewHost } from '@/ui/overlay/TargetViewHost';
import { useLoadedView, type LoadView } from '@/ui/useLoadedView';

/** What belongs to no screen, in drawing order, each with the builds that have it. When to show is its own affair. */
const layers = {
  appIconUnreadBadge: isIos,
  tutorial: () => true,
  storeReview: () => true,
  developerMenu: isDevEnv,
  internalVersionUpdater: () => true,
  inAppUpdate: () => true,
};

type OverlayRows = Partial<Record<'toasts' | 'offlineBanner' | keyof typeof layers, LoadView>>;

declare module '@/core/feature' {
  interface ViewRows {
    overlays?: OverlayRows;
  }
}

function Overlay({ load }: { load: LoadView }) {
  const { View } = useLoadedView(load);
  useLanguage();
  return (
    View && (
      <ErrorBoundary>
        <View />
      </ErrorBoundary>
    )
  );
}

interface Props {
  rows: OverlayRows;
  isShown?: boolean;
  children?: ReactNode;
}

/** Over its children: toasts and offline card, which keep above the footer or tab bar in front, then the other layers. */
export function Overlays({ rows, isShown = true, children }: Props) {
  // React adds them when it has nothing better to do.
  const isStarted = useDeferredValue(isShown, false);
  const { toasts, offlineBanner } = rows;
  const notices = () => (
    <>
      {toasts && <Overlay load={toasts} />}
      {offlineBanner && <Overlay load={offlineBanner} />}
    </>
  );

  return (
    <>
      <TargetViewHost edges={['bottom']} content={isStarted ? notices : undefined}>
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
