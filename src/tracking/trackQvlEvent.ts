import { onceStarted } from '@/platform/reporting/onceStarted';
import { analytics } from './analytics';
import { DatasByEventName } from './DatasByEventName';
import type { EventName, EventProperties } from './EventTypes';
import { followRecording } from './followRecording';

/** Records a product event. Returns at once and never throws. */
export function trackQvlEvent(name: EventName, properties: EventProperties = {}) {
  onceStarted(() => followRecording(analytics.recordEvent(DatasByEventName[name], properties), `"${name}": `));
}
