import { createContext, use, useCallback, type RefObject } from 'react';
import type { View } from 'react-native';
import type { TargetLayout } from './TargetLayout';

export const HostViewContext = createContext<RefObject<View | null> | null>(null);

/** Finds where a view rests in the window. `measureInWindow` would tell where a transition has it at that moment. */
export function useMeasureInHost(view: RefObject<View | null>) {
  const host = use(HostViewContext);
  return useCallback(
    (onMeasured: (layout: TargetLayout) => void) => {
      if (!host?.current) return;
      view.current?.measureLayout(host.current, (x, y, width, height) => {
        // A browser gives a hidden screen no size.
        if (width || height) onMeasured({ x, y, width, height });
      });
    },
    [host, view],
  );
}
