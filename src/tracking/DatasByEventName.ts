import { eventNamesByCategory } from './eventNamesByCategory';
import type { EventCategory, EventName, EventRecord } from './EventTypes';

/** The record of each event. Without a prototype, so that no name outside the catalogue finds anything. */
export const DatasByEventName: Record<EventName | 'null', EventRecord> = Object.create(null);

for (const category of Object.keys(eventNamesByCategory) as EventCategory[]) {
  for (const name of eventNamesByCategory[category]) DatasByEventName[name ?? 'null'] = { name, category };
}
