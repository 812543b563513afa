import type { QuestionGroup, Review } from './Review';

/** Not rounded. Reviews without stars don't count, and without any there is no mean. */
export function getAverageRating(reviews: readonly Review[] = []) {
  const ratings = reviews.flatMap(({ rating }) => rating || []);
  return ratings.length ? ratings.reduce((sum, rating) => sum + rating) / ratings.length : undefined;
}

/** Each text once, the most frequent first; equals stay in the order in which they first came. */
function getUniqueSortedElements(texts: string[]) {
  const counts = new Map<string, number>();
  for (const text of texts) counts.set(text, (counts.get(text) ?? 0) + 1);
  return [...counts].sort(([, one], [, other]) => other - one).map(([text]) => text);
}

/** The predefined answers that reviewers ticked in a group. Nothing when no review has that group. */
export function getSortedQualities(reviews: readonly Review[] | undefined, group: QuestionGroup) {
  const answered = reviews?.map(({ answers }) => answers?.[group]).filter((byQuestion) => !!byQuestion);
  if (!answered?.length) return undefined;
  const answers = answered.flatMap((byQuestion) => Object.values(byQuestion).flat());
  return getUniqueSortedElements(answers.filter(({ isDefined }) => isDefined).map(({ text }) => text));
}

/** Halves go up. */
export const roundToDecimal = (value: number, digits = 0) => Math.round(value * 10 ** digits) / 10 ** digits;

/** With one digit, 4 reads "4,0" in French and 4.25 reads "4.3" in English. */
export const roundToDecimalLocalized = (value: number, minimumFractionDigits = 1, language?: string) =>
  roundToDecimal(value, minimumFractionDigits).toLocaleString(language, { minimumFractionDigits });
