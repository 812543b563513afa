/*
 * Turns the dates of the current search into a stay for one rental, or gives undefined. The dates
 * become a period, which is then checked against the rental's days in the store. Nothing is
 * offered until those days are known.
 */
import { useMemo, useState } from 'react';
import { useTypedSelector } from '@/core/useTypedSelector';
import { ClassifiedCalendarDaysSelectors } from '@/domain/classified/store/details/ClassifiedCalendarDaysSlice';
import { selectSearchedStay } from '@/domain/classified-cards/components/rental/selectSearchedStay';
import { toLocalDate } from '@/i18n/dates/toLocalDate';
import { todayKey } from '@/ui/calendar/Period';
import { isPeriodInvalid, type CompletePeriod } from '../../../model/calendar/periodRules';

/** The stay of the current search, when this rental can take it: the same object for as long as its days are the same. */
export function useActiveFilterBookingDate(classifiedId: string): CompletePeriod | undefined {
  const days = useTypedSelector((state) => ClassifiedCalendarDaysSelectors.calendarDays(state, classifiedId));
  const { startingAt, endingAt } = useTypedSelector(selectSearchedStay) ?? {};
  const period = useMemo(
    () => (startingAt && endingAt ? { start: toLocalDate(startingAt), end: toLocalDate(endingAt) } : undefined),
    [startingAt, endingAt],
  );

  // Once a past arrival was seen, this hook offers nothing more, even for later valid dates. It is
  // set while rendering, so React renders again at once, and the check below then returns before
  // it could be set a second time.
  const [hasSeenPastStay, setHasSeenPastStay] = useState(false);
  if (hasSeenPastStay || !startingAt || !period || !days || !Object.keys(days).length) return undefined;
  if (startingAt < todayKey()) {
    setHasSeenPastStay(true);
    return undefined;
  }
  return isPeriodInvalid(period, days) ? undefined : period;
}
