import { changeLanguage } from '../changeLanguage';
import { formatDuration } from './formatDuration';
import { formatPeriod, formatPeriodAsPair } from './formatPeriod';
import { getEarliest } from './getEarliest';
import { getFormattedHours } from './getFormattedHours';
import { MessagingDate } from './MessagingDate';

const LOCALES = ['fr', 'en_GB', 'en_US'];

async function inEachLanguage(write: (locale: string) => string) {
  const texts = [];
  for (const locale of LOCALES) {
    await changeLanguage(locale);
    texts.push(write(locale));
  }
  return texts;
}

test.each([
  ['2024-05-10T14:05', '14:05', '14:05', '2:05 PM'],
  ['2024-05-10T00:01', '00:01', '00:01', '12:01 AM'],
  ['2024-05-09T23:59', '9 mai', 'May 9', 'May 9'],
  ['2024-01-03T10:00', '3 janv.', 'Jan 3', 'Jan 3'],
  ['2023-05-10T18:00:00.001', '10 mai', 'May 10', 'May 10'],
  ['2023-05-10T18:00', '10/05/2023', '10/05/2023', '05/10/2023'],
  ['never', '', '', ''],
])('on 10 May 2024 at six in the evening, a conversation of %s reads %s, %s, %s', async (date, ...texts) => {
  const now = new Date(2024, 4, 10, 18);
  expect(LOCALES.map((locale) => MessagingDate.formatConversationDateTime(date, locale, now))).toEqual(texts);
  expect(await inEachLanguage(() => MessagingDate.formatConversationDateTime(date, undefined, now))).toEqual(texts);
});

test.each([
  ['2024-05-03', '2024-05-10', '3 - 10 mai 2024', '3 - 10 May 2024'],
  ['2024-05-05', '2024-04-28', '28 avr. - 5 mai 2024', '28 Apr - 5 May 2024'],
  ['2023-12-31T23:59', '2024-01-01T00:00', '31 déc. 2023 - 1 janv. 2024', '31 Dec 2023 - 1 Jan 2024'],
  ['2023-05-03', '2024-05-03', '3 mai 2023 - 3 mai 2024', '3 May 2023 - 3 May 2024'],
  ['2024-05-03', '2024-05-03T23:00', '3 mai 2024', '3 May 2024'],
])('from %s to %s reads %s', async (start, end, french, english) => {
  expect(await inEachLanguage(() => formatPeriod(start, end))).toEqual([french, english, english]);
});

test('a bare day is the same day in every time zone, an instant falls on the local one', async () => {
  await changeLanguage('en_US');
  // The checks run west of Greenwich (jest.config.js), where this is written as the 3rd.
  const evening = new Date(2024, 4, 2, 22).toISOString();
  expect(formatPeriodAsPair(evening, '2024-05-03')).toEqual(['2', '3 May 2024']);
});

test('a begun day counts', () => {
  const hours = [0, 1 / 3600, 24, 24 + 0.4 / 3600, 24 + 1 / 3600, -12, -36];
  expect(hours.map((count) => formatDuration(count * 3_600_000))).toEqual([0, 1, 1, 1, 2, 0, -1]);
});

test('hours stay within the day', () => {
  expect(getFormattedHours(22, 30)).toEqual(['22:00:00', '23:00:00']);
  expect(getFormattedHours(-2, 1, 'H')).toEqual(['0', '1']);
  expect(getFormattedHours(5, 3)).toEqual([]);
});

test('the earliest date ignores empty entries', () => {
  expect(getEarliest([undefined, new Date(2024, 4, 9), null, '2024-05-03', ''])).toEqual(new Date(2024, 4, 3));
});
