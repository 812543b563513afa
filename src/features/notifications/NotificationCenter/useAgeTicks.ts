import { useEffect, useReducer } from 'react';
import type { Notification } from '@/domain/notifications/model/Notification';

const MINUTE = 60_000;
const HOUR = 60 * MINUTE;
const DAY = 24 * HOUR;

/** Draws the caller again as often as the age of this notification can read differently. Without one, never. */
export function useAgeTicks(newest: Notification | undefined) {
  const [ticks, tick] = useReducer((count: number) => count + 1, 0);
  const isTicking = !!newest;
  const createdAt = newest?.createdAt ?? '';

  useEffect(() => {
    if (!isTicking) return;
    const age = Date.now() - Date.parse(createdAt);
    const timer = setTimeout(tick, [DAY, HOUR].find((unit) => age >= unit) ?? MINUTE);
    return () => clearTimeout(timer);
  }, [isTicking, createdAt, ticks]);
}
