import { useEffect, useState } from 'react';
import type { EventName, EventProperties } from './EventTypes';
import { trackQvlEvent } from './trackQvlEvent';

/** Records the event when the component mounts. Later arguments record nothing. */
export function useOnMountTrackingEvent(name: EventName, properties?: EventProperties) {
  const [first] = useState({ name, properties });
  useEffect(() => trackQvlEvent(first.name, first.properties), [first]);
}
