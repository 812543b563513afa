import type { EventsRequest } from './AnalyticsClient';

/** Every recorded event passes here, sent or not: the place for a breakpoint. */
export function debugEvent(_request: EventsRequest) {}
