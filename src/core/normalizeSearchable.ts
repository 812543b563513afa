/** A text as a search compares it: without capitals or accents, and with a blank for a hyphen or an apostrophe. */
export const normalizeSearchable = (text: string) =>
  text
    .toLowerCase()
    .normalize('NFD')
    .replace(/[\u0300-\u036f]/g, '')
    .replace(/œ/g, 'oe')
    .replace(/[\s'’-]+/g, ' ')
    .trim();
