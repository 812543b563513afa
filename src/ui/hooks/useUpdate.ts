import { useEffect, useRef, type DependencyList, type EffectCallback } from 'react';

/** An effect that skips the first render. */
export function useUpdate(effect: EffectCallback, deps?: DependencyList) {
  const isMounted = useRef(false);
  useEffect(() => {
    if (isMounted.current) return effect();
    isMounted.current = true;
    // oxlint-disable-next-line react/exhaustive-deps
  }, deps);
}
