import { createContext, use } from 'react';
import type { createLayoutStack } from './createLayoutStack';
import { DEFAULT_INSETS, layoutOf, type TargetLayout } from './TargetLayout';

type Operations = Omit<ReturnType<typeof createLayoutStack>, 'cancel'>;

/** How a bar or a screen tells the host where overlays may go. The operations never change; `value` is what applies. */
export const TargetViewContext = createContext<Operations & { value: TargetLayout }>({
  value: layoutOf(DEFAULT_INSETS),
  pushLayout() {},
  pushLayoutFromEdges() {},
  removeLayout() {},
});

export const useTargetViewContext = () => use(TargetViewContext);
