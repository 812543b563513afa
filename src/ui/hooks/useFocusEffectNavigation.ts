import { useFocusEffect } from '@react-navigation/native';
import { useCallback, type DependencyList } from 'react';
import { getNavigationType } from '../focus/navigationType';

/**
 * Runs each time the screen gains the focus, and when a dependency changes while it has it.
 * The callback is the one of the render in which a dependency last changed.
 */
export function useFocusEffectNavigation(
  callback: () => unknown,
  { excludesBackNavigation = false, excludesPopNavigation = false } = {},
  deps: DependencyList = [],
) {
  function onFocus() {
    const type = getNavigationType();
    if (excludesBackNavigation && type === 'Navigation/BACK') return;
    if (excludesPopNavigation && type === 'Navigation/POP') return;
    callback();
  }
  // oxlint-disable-next-line react/exhaustive-deps, react/use-memo
  useFocusEffect(useCallback(onFocus, deps));
}
