import { useEffect, useState, type ComponentType } from 'react';
import { logger } from '@/core/logger';
import { errorReporting } from '@/platform/reporting/errorReporting';

// `void` keeps the compiler from looking into the component, which may select from the state that these rows define.
type ViewModule = { default: (props: any) => void };

/** `() => import('./LoginScreen')`, or `() => ({ default: SplashScreen })` for what the first frame needs. */
export type LoadView = () => ViewModule | Promise<ViewModule>;

const views = new WeakMap<LoadView, ComponentType<any> | Promise<void>>();

function startLoading(load: LoadView) {
  const keep = (module: ViewModule) => void views.set(load, module.default as ComponentType<any>);
  const module = load();
  if ('then' in module) views.set(load, module.then(keep));
  else keep(module);
}

/** Loads a view ahead of its first use, which tries again if it didn't arrive. */
export function preload(load: LoadView) {
  if (views.has(load)) return;
  startLoading(load);
  const held = views.get(load)!;
  if ('then' in held) held.catch(() => views.delete(load));
}

/**
 * The component of a module that is loaded at its first use, or `retry` when it didn't arrive.
 * Not `lazy`: React holds back what follows a fallback for 300 ms, a whole transition.
 */
export function useLoadedView(load: LoadView): { View?: ComponentType<any>; retry?(): void } {
  const [outcome, setOutcome] = useState<'loaded' | 'failed'>();
  if (!views.has(load) && outcome !== 'failed') startLoading(load);
  const held = views.get(load);

  useEffect(() => {
    if (!held || !('then' in held)) return;
    held.then(
      () => setOutcome('loaded'),
      (error) => {
        views.delete(load);
        logger.error('A screen could not be loaded', error);
        errorReporting.captureException(error);
        setOutcome('failed');
      },
    );
  }, [held, load]);

  if (held && !('then' in held)) return { View: held };
  return outcome === 'failed' ? { retry: () => setOutcome(undefined) } : {};
}
