import { normalizeSearchable } from '@/core/normalizeSearchable';
import { escapeMarkup } from '@/i18n/escapeMarkup';

/**
 * Markup for `RichText`: the text with each typed word wrapped in the tag, whatever its capitals and accents.
 * A word is looked for at the start of a word first. The text itself is never markup.
 */
export function highlight(text: string, typed: string, tag = 'b') {
  const letters = [...text.normalize('NFC')];
  // One letter can fold into two, so each place of the folded text remembers its letter.
  const folded = letters.map((letter) => normalizeSearchable(letter) || ' ');
  const letterAt = folded.flatMap((piece, index) => piece.split('').map(() => index));
  const searched = folded.join('');

  const isMarked = letters.map(() => false);
  for (const word of normalizeSearchable(typed).split(' ').filter(Boolean)) {
    const atWordStart = ` ${searched}`.indexOf(` ${word}`);
    const start = atWordStart < 0 ? searched.indexOf(word) : atWordStart;
    if (start >= 0) isMarked.fill(true, letterAt[start], letterAt[start + word.length - 1] + 1);
  }

  let markup = '';
  for (let start = 0, end = 1; end <= letters.length; end++) {
    if (isMarked[end] === isMarked[start]) continue;
    const run = escapeMarkup(letters.slice(start, end).join(''));
    markup += isMarked[start] ? `<${tag}>${run}</${tag}>` : run;
    start = end;
  }
  return markup;
}
