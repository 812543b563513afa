import { useEffect, useState } from 'react';
import { formatDuration } from '@/i18n/dates/formatDuration';

const daysUntil = (unixTime: number) => formatDuration(unixTime * 1000 - Date.now());

/** The days left until a time in seconds, a begun day counted; worked out again every `interval` milliseconds. */
export function useCountdown(unixTime: number, interval: number) {
  const [days, setDays] = useState(() => daysUntil(unixTime));
  useEffect(() => {
    const update = () => setDays(daysUntil(unixTime));
    update();
    const timer = setInterval(update, interval);
    return () => clearInterval(timer);
  }, [unixTime, interval]);
  return days;
}
