import { routeInFront } from '@/navigation/routeInFront';
import type { RouteParams } from '@/navigation/RouteParams';

/** For a worker whose answer comes late: the member may be on another booking's page by then, and take it for its own. */
export function isOnPageOf({ uuid }: { uuid: string }) {
  const route = routeInFront();
  const params = route?.params as RouteParams['BOOKING_DETAIL'] | undefined;
  return route?.name === 'BOOKING_DETAIL' && params?.initialBooking?.uuid === uuid;
}
