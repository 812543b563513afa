import { useEffect } from 'react';
import { useEffectEvent } from '@/core/useEffectEvent';
import { onForeground } from './onForeground';

/** Calls the latest callback each time the member comes back from another application, also while another screen covers this one. */
export function useForeground(callback: () => void) {
  const listener = useEffectEvent(callback);
  useEffect(() => {
    const subscription = onForeground(() => listener());
    return () => subscription.remove();
  }, []);
}
