import { useEffect, useRef, type DependencyList } from 'react';

/** Runs like an effect until it returns something truthy, and then never again. */
export function useEffectOnce(effect: () => unknown, deps?: DependencyList) {
  const isDone = useRef(false);
  useEffect(() => {
    isDone.current ||= Boolean(effect());
    // oxlint-disable-next-line react/exhaustive-deps
  }, deps);
}
