import { startOfToday } from 'date-fns/startOfToday';
import type { ActiveFilters } from '@/domain/search/model/filters/ActiveFilters';
import { readDateRange } from '@/domain/search/model/filters/readDateRange';

/** A kept search, as it can be run today: nothing is free any more for a stay that should have begun. */
export function withoutPastDates(search: ActiveFilters): ActiveFilters {
  const today = startOfToday();
  const stay = readDateRange(search.vacations_rentals_dates).start;
  const isPast = (name: 'event_date' | 'event_travel_date') => {
    const { start, end = start } = readDateRange(search[name]);
    return !!end && end < today;
  };
  return {
    ...search,
    ...(stay && stay < today && { vacations_rentals_dates: undefined }),
    ...(isPast('event_date') && { event_date: undefined }),
    ...(isPast('event_travel_date') && { event_travel_date: undefined }),
  };
}
