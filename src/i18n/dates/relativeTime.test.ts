import { changeLanguage } from '../changeLanguage';
import { formatAge, formatFromNow, formatRemainingTime } from './relativeTime';

const NOW = Date.parse('2024-05-10T12:00:00Z');
const MINUTE = 60;
const HOUR = 3600;
const DAY = 86_400;
const after = (seconds: number) => new Date(NOW + seconds * 1000).toISOString();

async function inBothLanguages(write: () => string) {
  await changeLanguage('fr');
  const french = write();
  await changeLanguage('en_GB');
  return [french, write()];
}

test.each([
  [-44, 'il y a quelques secondes', 'a few seconds ago'],
  [20, 'il y a quelques secondes', 'a few seconds ago'],
  [-45, 'il y a une minute', 'a minute ago'],
  [-44 * MINUTE, 'il y a 44 minutes', '44 minutes ago'],
  [-21 * HOUR, 'il y a 21 heures', '21 hours ago'],
  [-22 * HOUR, 'il y a un jour', 'a day ago'],
  [-25 * DAY, 'il y a 25 jours', '25 days ago'],
  [-26 * DAY, 'il y a un mois', 'a month ago'],
  [-300 * DAY, 'il y a 10 mois', '10 months ago'],
  [-325 * DAY, 'il y a un an', 'a year ago'],
  [-1100 * DAY, 'il y a 3 ans', '3 years ago'],
  [3 * DAY, 'dans 3 jours', 'in 3 days'],
])('%i seconds from now reads %s, %s', async (seconds, ...texts) => {
  expect(await inBothLanguages(() => formatFromNow(after(seconds), NOW))).toEqual(texts);
});

test.each([
  [-2 * HOUR, 'quelques secondes', 'a few seconds'],
  [50 * MINUTE, 'une heure', 'an hour'],
  [89 * MINUTE, 'une heure', 'an hour'],
  [90 * MINUTE, '2 heures', '2 hours'],
  [72 * HOUR + 29 * MINUTE, '72 heures', '72 hours'],
  [72 * HOUR + 30 * MINUTE, '3 jours', '3 days'],
])('a deadline in %i seconds leaves %s, %s', async (seconds, ...texts) => {
  expect(await inBothLanguages(() => formatRemainingTime(after(seconds), NOW))).toEqual(texts);
});

test.each(['never', null as never])('%s is no date, and gives no text', (date) => {
  expect([formatAge, formatFromNow, formatRemainingTime].map((write) => write(date))).toEqual(['', '', '']);
});
