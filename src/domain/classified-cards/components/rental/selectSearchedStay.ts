import { createSelector } from '@reduxjs/toolkit';
import { differenceInCalendarDays } from 'date-fns/differenceInCalendarDays';
import { calendarDate } from '@/core/stayDays';
import type { RootState } from '@/core/storeAccess';
import { readDateRange } from '@/domain/search/model/filters/readDateRange';
import { ClassifiedFiltersSelectors } from '@/domain/search/store/ClassifiedFiltersSlice';

/** The days and the length of the stay in the current search, when it has both ends. */
export const selectSearchedStay = createSelector(
  [(state: RootState) => ClassifiedFiltersSelectors.searchActiveFilters(state).vacations_rentals_dates],
  (dates) => {
    const { start, end } = readDateRange(dates);
    if (!start || !end) return undefined;
    const nights = Math.abs(differenceInCalendarDays(end, start));
    return { startingAt: calendarDate(start), endingAt: calendarDate(end), nights };
  },
);
