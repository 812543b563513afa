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
    let held: Subscription | undefined;
    const hold = () => void (held ??= subscribe(() => listener()));
    function release() {
      held?.remove();
      held = undefined;
    }

    if (didMount) hold();
    const subscriptions = [events.addListener('didFocus', hold), events.addListener('didBlur', release)];
    return () => {
      release();
      for (const subscription of subscriptions) subscription.remove();
    };
  }, [events, subscribe, didMount]);
}
