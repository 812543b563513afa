import { useEffect, type DependencyList } from 'react';
import { useFocusEvents } from '../focus/FocusEvents';

/**
 * `onBlur` also runs at unmount and when a dependency changes, focused or not. Both callbacks are those of the render in
 * which a dependency last changed, so that `onBlur` undoes what its own `onFocus` did.
 * `didMount` calls `onFocus` at once: for a component that appears after its screen's first focus.
 */
export function useWhileFocus(
  onFocus: () => void,
  onBlur?: () => void,
  { didMount = false } = {},
  deps: DependencyList = [],
) {
  const events = useFocusEvents();
  useEffect(() => {
    if (didMount) onFocus();
    const subscriptions = [events.addListener('didFocus', onFocus), events.addListener('didBlur', () => onBlur?.())];
    return () => {
      onBlur?.();
      for (const subscription of subscriptions) subscription.remove();
    };
    // oxlint-disable-next-line react/exhaustive-deps
  }, [events, ...deps]);
}
