import { DatasByEventName } from './DatasByEventName';
import type { EventName, EventRecord } from './EventTypes';

export interface ScreenEntry extends EventRecord {
  page?: string;
}

/** Records nothing itself: it makes a row of `SCREEN`. */
export const trackQVLScreen = (name: EventName, extra?: Partial<ScreenEntry>): ScreenEntry => ({
  ...DatasByEventName[name],
  ...extra,
});
