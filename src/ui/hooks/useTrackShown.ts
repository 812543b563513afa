import { useEffect, useRef } from 'react';
import { useEffectEvent } from '@/core/useEffectEvent';
import type { EventName, EventProperties } from '@/tracking/EventTypes';
import { trackQvlEvent } from '@/tracking/trackQvlEvent';
import { useFocusEvents } from '../focus/FocusEvents';

/**
 * Records that something was seen: once, or each time its screen gains focus.
 * It waits while `properties` is undefined, for the record they are made of; an event without any takes `{}`.
 */
export function useTrackShown(name: EventName, properties: EventProperties | undefined, on: 'open' | 'focus' = 'open') {
  const focusEvents = useFocusEvents();
  const isRecordDue = useRef(true);
  const record = useEffectEvent(() => {
    if (!isRecordDue.current || !properties) return;
    isRecordDue.current = false;
    trackQvlEvent(name, properties);
  });

  const isReady = !!properties;
  useEffect(() => record(), [isReady]);

  useEffect(() => {
    if (on !== 'focus') return;
    // The first focus is the opening, which is counted above: only a return counts again.
    let hasLeft = false;
    const subscriptions = [
      focusEvents.addListener('didBlur', () => (hasLeft = true)),
      focusEvents.addListener('didFocus', () => {
        isRecordDue.current ||= hasLeft;
        record();
      }),
    ];
    return () => subscriptions.forEach(({ remove }) => remove());
  }, [focusEvents, on]);
}
