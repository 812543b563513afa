import { slugOf } from '@sandbox/kit/slugOf';
import { members } from './members';

/** The members in whose name each typed word occurs, whatever its case and accents. Nobody for no word. */
export function membersNamed(terms: string) {
  const words = slugOf(terms).split('-').filter(Boolean);
  if (!words.length) return [];
  return members.filter(({ firstName, lastName, isDeleted }) => {
    const name = slugOf(`${firstName} ${lastName}`);
    return !isDeleted && words.every((word) => name.includes(word));
  });
}
