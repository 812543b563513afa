import { format } from 'date-fns/format';
import { isValid } from 'date-fns/isValid';
import { DateDefaults } from '../DateDefaults';
import { toLocalDate, type DateLike } from './toLocalDate';

/** A date in a pattern such as "d MMM" or "P", in the language of the moment. What is no date gives no text. */
export function formatDate(date: DateLike, pattern: string, options = DateDefaults.getTypedDefaultOptions()) {
  const local = toLocalDate(date);
  return isValid(local) ? format(local, pattern, options) : '';
}
