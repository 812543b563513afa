/*
 * Reads from the store when a calendar was last confirmed, asks for it if needed, and words it
 * relative to now. The request leaves from an effect, and its answer arrives through the
 * selectors.
 */
import { subDays } from 'date-fns/subDays';
import { useEffect } from 'react';
import { useDispatch } from 'react-redux';
import { useEffectEvent } from '@/core/useEffectEvent';
import { useTypedSelector } from '@/core/useTypedSelector';
import { ClassifiedCalendarDaysSelectors as calendar } from '@/domain/classified/store/details/ClassifiedCalendarDaysSlice';
import { ClassifiedDetailsSlice } from '@/domain/classified/store/details/ClassifiedDetailsSlice';
import { formatFromNow } from '@/i18n/dates/relativeTime';
import { toLocalDate } from '@/i18n/dates/toLocalDate';

const RECENT_DAYS = 30;

/**
 * A confirmation of 29 days ago still counts, one of 31 days ago doesn't.
 */
const isRecent = (time: string) => toLocalDate(time) > subDays(new Date(), RECENT_DAYS);

/** When the host last confirmed the calendar ("il y a 3 jours"), as long as that is a reason to trust it. */
export function useCalendarLastUpdate(uuid: string | undefined, { skip = false } = {}) {
  const dispatch = useDispatch();
  const status = useTypedSelector((state) => calendar.lastUpdatedStatus(state, uuid));
  const time = useTypedSelector((state) => calendar.lastUpdated(state, uuid));
  const isOutOfDate = useTypedSelector((state) => calendar.calendarNotUpToDate(state, uuid));

  // Reads the newest status without making the effect depend on it. A failure therefore isn't
  // asked again by itself, only after another `uuid` or a change of `skip`, and a resolved one
  // isn't asked again at all.
  const request = useEffectEvent(() => {
    if (skip || !uuid || status === 'RESOLVED') return;
    dispatch(ClassifiedDetailsSlice.actions.classifiedCalendarDaysLastUpdatedRequest({ uuid }));
  });
  useEffect(() => request(), [uuid, skip]);

  return {
    lastUpdated: time && !isOutOfDate && isRecent(time) ? formatFromNow(time) : undefined,
    isFetching: status === 'PENDING',
  };
}
