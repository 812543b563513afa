import { t } from './texts';
import { toLocalDate, type DateLike } from './toLocalDate';

const MINUTE = 60;
const HOUR = 60 * MINUTE;
const DAY = 24 * HOUR;
const YEAR = 365.2425 * DAY;
const A_FEW_SECONDS = 44;

/** In the first unit whose rounded count stays below its limit. What is no number gives no text. */
function durationText(seconds: number, hourLimit = 22) {
  if (!Number.isFinite(seconds)) return '';
  if (Math.round(seconds) <= A_FEW_SECONDS) return t('seconds');
  const units = [
    ['minutes', MINUTE, 45],
    ['hours', HOUR, hourLimit],
    ['days', DAY, 26],
    ['months', YEAR / 12, 11],
    ['years', YEAR, Infinity],
  ] as const;
  const [unit, length] = units.find(([, length, limit]) => Math.round(seconds / length) < limit)!;
  return t(unit, { count: Math.round(seconds / length) });
}

const secondsSince = (date: DateLike, now: DateLike) => Math.trunc((+toLocalDate(now) - +toLocalDate(date)) / 1000);

/** "3 mois", with no word for ago. */
export const formatAge = (date: DateLike, now: DateLike = Date.now()) =>
  durationText(Math.abs(secondsSince(date, now)));

/** "il y a 3 jours", "dans une heure". */
export function formatFromNow(date: DateLike, now: DateLike = Date.now()) {
  const time = formatAge(date, now);
  // A phone's clock runs a little behind the server's: what was just written is not in the future.
  return time && t(secondsSince(date, now) < -A_FEW_SECONDS ? 'future' : 'past', { time });
}

/** The time that a host has to answer: in hours up to "72 heures", in days beyond. */
export const formatDelay = (seconds: number) => durationText(seconds, 73);

/** What is left of such a delay. Once it has run out, it stays at "quelques secondes". */
export const formatRemainingTime = (deadline: DateLike, now: DateLike = Date.now()) =>
  formatDelay(-secondsSince(deadline, now));
