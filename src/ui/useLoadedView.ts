import { useEffect, useState, type ComponentType } from 'react';
import { logger } from '@/core/logger';
import { errorReporting } from '@/platform/reporting/errorReporting';

// `void` keeps the compiler from looking into the component, which may select from the state that these rows define.
type ViewModule = { default: (props: any) => void };

/** `() => import('./LoginScreen')`, or `() => ({ default: SplashScreen })` for what the first frame needs. */
export type LoadView = () => ViewModule | Promise<ViewModule>;

const viewsByLoader = new WeakMap<LoadView, ComponentType<any> | Promise<void>>();

function startLoading(load: LoadView) {
  const storeView = (module: ViewModule) => void viewsByLoader.set(load, module.default as ComponentType<any>);
  const module = load();
  if ('then' in module) viewsByLoader.set(load, module.then(storeView));
  else storeView(module);
}

/** Loads a view ahead of its first use, which tries again if it didn't arrive. */
export function preloadView(load: LoadView) {
  if (viewsByLoader.has(load)) return;
  startLoading(load);
  const storedView = viewsByLoader.get(load)!;
  if ('then' in storedView) storedView.catch(() => viewsByLoader.delete(load));
}

/**
 * The component of a module that is loaded at its first use, or `retry` when it didn't arrive.
 * Not `lazy`: React holds back what follows a fallback for 300 ms, a whole transition.
 */
export function useLoadedView(load: LoadView): { View?: ComponentType<any>; retry?(): void } {
  const [outcome, setOutcome] = useState<'loaded' | 'failed'>();
  if (!viewsByLoader.has(load) && outcome !== 'failed') startLoading(load);
  const storedView = viewsByLoader.get(load);

  useEffect(() => {
    if (!storedView || !('then' in storedView)) return;
    storedView.then(
      () => setOutcome('loaded'),
      (error) => {
        viewsByLoader.delete(load);
        logger.error('A screen could not be loaded', error);
        errorReporting.captureException(error);
        setOutcome('failed');
      },
    );
  }, [storedView, load]);

  if (storedView && !('then' in storedView)) return { View: storedView };
  return outcome === 'failed' ? { retry: () => setOutcome(undefined) } : {};
}
