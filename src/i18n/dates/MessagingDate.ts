import { isSameDay } from 'date-fns/isSameDay';
import { subYears } from 'date-fns/subYears';
import { DateDefaults } from '../DateDefaults';
import { languageOf } from '../languageOf';
import { formatDate } from './formatDate';
import { toLocalDate, type DateLike } from './toLocalDate';

const optionsOf = (locale?: string) => (locale ? languageOf(locale) : DateDefaults.getTypedDefaultOptions());

const formatMessageTime = (date: DateLike, locale?: string) => formatDate(date, 'p', optionsOf(locale));

function formatConversationDate(date: DateLike, locale?: string, now = new Date()) {
  const options = optionsOf(locale);
  const dayAndMonth = options.locale.code === 'fr' ? 'd MMM' : 'MMM d';
  return formatDate(date, toLocalDate(date) > subYears(now, 1) ? dayAndMonth : 'P', options);
}

const formatConversationDateTime = (date: DateLike, locale?: string, now = new Date()) =>
  isSameDay(toLocalDate(date), now) ? formatMessageTime(date, locale) : formatConversationDate(date, locale, now);

/** The dates of messages and reviews, the shorter the nearer; without a locale, in the language of the moment. */
export const MessagingDate = { formatMessageTime, formatConversationDate, formatConversationDateTime };
