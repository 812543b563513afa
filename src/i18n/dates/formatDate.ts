import { format } from 'date-fns/format';
import { isValid } from 'date-fns/isValid';
import { DateDefaults } from '../DateDefaults';
import { toLocalDate, type DateLike } from './toLocalDate';

/** A date in a pattern such as "d MMM" or "P", in the language of the moment. What is no date gives no text. */
export function formatDate(date: DateLike, pattern: string, options = DateDefaults.getTypedDefaultOptions()) {
  const local = toLocalDate(date);
  return isValid(local) ? format(local, pattern, options) : '';
}

/** "14 juillet 2024", "July 14, 2024": the library's long form, without its ordinal. */
export function formatLongDate(date: DateLike) {
  const pattern = DateDefaults.getTypedDefaultOptions().locale.formatLong.date({ width: 'long' });
  return formatDate(date, pattern.replace('do', 'd'));
}
