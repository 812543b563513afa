import { decodeAgain } from '../addresses/decodeAgain';
import { queryOf } from '../addresses/query';
import { isQuorvelUrl } from '../isQuorvelUrl';

const MAX_NESTING = 3;

/**
 * True when an own address asks the site to lead on to a foreign one, which a web view would show as our page.
 * The path isn't looked at: a server reads more spellings of its redirect route than we do.
 */
export function redirectsAway(link: string, nesting = 0): boolean {
  const targets = queryOf(link).getAll('redirect').filter(Boolean);
  return [...targets, ...targets.map(decodeAgain)].some((target) => {
    try {
      const next = new URL(target, link).href;
      return !isQuorvelUrl(next) || nesting === MAX_NESTING || redirectsAway(next, nesting + 1);
    } catch {
      return true;
    }
  });
}
