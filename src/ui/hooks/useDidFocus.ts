import { useEffect } from 'react';
import { useEffectEvent } from '@/core/useEffectEvent';
import { useFocusEvents } from '../focus/FocusEvents';

/** Calls the latest callback at each focus, and with `didMount` at once as well. */
export function useDidFocus(callback: () => void, { didMount = false } = {}) {
  const events = useFocusEvents();
  const onFocus = useEffectEvent(callback);
  useEffect(() => {
    if (didMount) onFocus();
    return events.addListener('didFocus', () => onFocus()).remove;
  }, [events, didMount]);
}
