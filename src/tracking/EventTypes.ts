import type { eventNamesByCategory } from './eventNamesByCategory';

export type EventCategory = keyof typeof eventNamesByCategory;
export type EventName = NonNullable<(typeof eventNamesByCategory)[EventCategory][number]>;

export interface EventRecord {
  /** One e-mail event has no name. */
  name: EventName | null;
  category: EventCategory;
}

/** Flat, with names in snake_case. */
export type EventProperties = Record<string, unknown>;
