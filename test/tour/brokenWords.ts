import type { Stop } from './Stop';

const ADDRESSES_AND_FILES = /\S+@\S+|\b(https?:\/\/|www\.)\S+|\S+\.(pdf|jpe?g|png)\b/g;
const LOST_VALUES = /\b(undefined|null|NaN|Infinity|Invalid Date)\b|\[object/g;
/** A placeholder without its value, and markup that nobody drew. */
const RAW_MESSAGES = /\{\w+[,}]|<\/?[a-z]+( [^>]*)?\/?>/g;
/** A key, or a server's constant, in the place of its text. */
const KEYS = /(?<![\p{L}\d])([a-z]{2,}([A-Z][a-z]+)+|[a-z]\w+([.:][a-z]\w+)+|[A-Za-z]+(_+[A-Za-z]+)+)(?![\p{L}\d])/gu;

/** The words of a screen that no member should ever read, each with the text around it. */
export function brokenWords(texts: string[], { excused }: Stop) {
  const patterns = [LOST_VALUES, RAW_MESSAGES, ...(excused?.keys ? [] : [KEYS])];
  return [...new Set(texts)].flatMap((text) =>
    patterns
      .flatMap((pattern) => text.replace(ADDRESSES_AND_FILES, '').match(pattern) ?? [])
      .map((word) => `shows "${word}" in "${text.slice(0, 80)}"`),
  );
}
