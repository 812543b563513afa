import { useEffect } from 'react';
import { useEffectEvent } from '@/core/useEffectEvent';
import { useFocusEvents } from '../focus/FocusEvents';

type Subscription = { remove(): void };

/**
 * Subscribes the latest callback from each focus to the next blur; never twice, though a mount and a focus come together.
 * `subscribe` must stay the same function.
 */
export function useSubscriptionWhileFocus<Result>(
  subscribe: (listener: () => Result) => Subscription,
  callback: () => Result,
  { didMount = false } = {},
) {
  const events = useFocusEvents();
  const listener = useEffectEvent(callback);

  useEffect(() => {
    let subscription: Subscription | undefined;
    const subscribeOnce = () => void (subscription ??= subscribe(() => listener()));
    function unsubscribe() {
      subscription?.remove();
      subscription = undefined;
    }

    if (didMount) subscribeOnce();
    const focusListeners = [events.addListener('didFocus', subscribeOnce), events.addListener('didBlur', unsubscribe)];
    return () => {
      unsubscribe();
      for (const focusListener of focusListeners) focusListener.remove();
    };
  }, [events, subscribe, didMount]);
}
