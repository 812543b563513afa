import { normalizeSearchable } from '@/core/normalizeSearchable';

/** Whether `typed` may be `sent` with its slips mended. A finger that misses the first letter still hits the others. */
function isMended(sent: string, typed: string) {
  const [before, after] = [sent, typed].map(normalizeSearchable);
  return /^\p{L}/u.test(before) && (after[0] === before[0] || after.slice(1) === before.slice(1));
}

/**
 * A phone empties its field a moment after the text was sent. Until then a member may add to that text, and the keyboard
 * may still correct its last word, which it then writes alone or after the words before it.
 * Gives what `typed` adds to `sent`, or undefined when it is a text of its own. `next` is what was added until now.
 */
export function addedToSent(sent: string, typed: string, next = ''): string | undefined {
  // A single sign may well be the first of the next message.
  if (sent.length < 2 || typed.length < 2) return undefined;
  if (typed.startsWith(sent) && typed !== sent) return typed.slice(sent.length);
  // A keyboard that has gone on to the next message corrects only that one.
  if (next) return undefined;

  const lastWord = sent.split(/\s/).at(-1) ?? '';
  const wordsBefore = sent.slice(0, sent.length - lastWord.length);
  const isCorrection =
    (!!wordsBefore && typed.startsWith(wordsBefore)) || isMended(lastWord, typed) || isMended(sent, typed);
  return isCorrection ? '' : undefined;
}
