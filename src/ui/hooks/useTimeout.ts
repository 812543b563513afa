import { useEffect } from 'react';
import { useEffectEvent } from '@/core/useEffectEvent';

/** Calls the latest callback once, after the delay. A new delay starts again; without one nothing runs. */
export function useTimeout(callback: () => void, delay?: number | null | false) {
  const onTime = useEffectEvent(callback);
  useEffect(() => {
    if (!delay && delay !== 0) return;
    const timer = setTimeout(onTime, delay);
    return () => clearTimeout(timer);
  }, [delay]);
}
