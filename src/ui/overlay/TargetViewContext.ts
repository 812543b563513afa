import { createContext, use } from 'react';
import type { createLayoutStack } from './createLayoutStack';
import { DEFAULT_INSETS, layoutOf } from './TargetLayout';

/**
 * How a bar or a screen tells the host where overlays may go. `value` is what applies when it is read. The object stays
 * the same: every bar and screen that is open uses it, and would be drawn again at each change of screen.
 */
export const TargetViewContext = createContext<Omit<ReturnType<typeof createLayoutStack>, 'cancel'>>({
  value: layoutOf(DEFAULT_INSETS),
  pushLayout() {},
  pushLayoutFromEdges() {},
  removeLayout() {},
});

export const useTargetViewContext = () => use(TargetViewContext);
