import { hasLargeLetters } from '@/theme/Text';

/** The large letters that a line of the smallest phones surely holds. */
const LINE_LENGTH = 17;

/** An address as it is shown: with large letters one that may be wider than its line breaks after the "@", not in a word. */
export const breakableEmail = (email: string) =>
  hasLargeLetters() && email.length > LINE_LENGTH ? email.replace('@', '@\u200b') : email;
