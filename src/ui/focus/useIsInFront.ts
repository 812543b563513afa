import { NavigationContext } from '@react-navigation/native';
import { use, useCallback, useSyncExternalStore } from 'react';

/** Whether the screen around the caller has the focus. What lies in no screen, such as a toast, always has. */
export function useIsInFront() {
  const navigation = use(NavigationContext);
  const subscribe = useCallback(
    (onChange: () => void) => {
      const unsubscribers = [navigation?.addListener('focus', onChange), navigation?.addListener('blur', onChange)];
      return () => unsubscribers.forEach((unsubscribe) => unsubscribe?.());
    },
    [navigation],
  );
  return useSyncExternalStore(subscribe, () => navigation?.isFocused() ?? true);
}

/** For who needs the answer at one moment: the screen isn't drawn again, list and all, as another one slides over it. */
export function useIsInFrontNow() {
  const navigation = use(NavigationContext);
  return () => navigation?.isFocused() ?? true;
}
