// A word joiner: it has no width, so the escaped text reads the same in a plain `Text`.
const JOINER = '\u2060';

/** Keeps `RichText` from finding tags in what someone wrote. Translate functions do this to every value they fill in. */
export const escapeMarkup = (text: string) => text.replace(/<(?=[a-z/]|$)/g, `<${JOINER}`);

export const unescapeMarkup = (text: string) => text.replaceAll(`<${JOINER}`, '<');
