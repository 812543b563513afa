import { useEffect } from 'react';
import { useEffectEvent } from '@/core/useEffectEvent';

/** Calls the latest callback once, after the delay. A new delay or `key` starts again; without a delay nothing runs. */
export function useTimeout(callback: () => void, delay?: number | null | false, key?: unknown) {
  const onTime = useEffectEvent(callback);
  useEffect(() => {
    if (!delay && delay !== 0) return;
    const timer = setTimeout(onTime, delay);
    return () => clearTimeout(timer);
  }, [delay, key]);
}
