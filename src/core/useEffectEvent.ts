import { useInsertionEffect, useRef, useState } from 'react';

/**
 * One function for a component's life that calls the latest `callback`.
 * React's own keeps the first render's for ever inside `memo` and `forwardRef` (19.2), so lint refuses it.
 */
export function useEffectEvent<Args extends unknown[], Result>(callback: (...args: Args) => Result) {
  const latest = useRef(callback);
  useInsertionEffect(() => {
    latest.current = callback;
  });
  const [stable] = useState(
    () =>
      (...args: Args) =>
        latest.current(...args),
  );
  return stable;
}
