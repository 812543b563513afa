import { resultsT } from '../texts';

const ROUND_COUNTS = [100_000, 50_000, 10_000, 5000, 1000, 500, 100, 50, 10];

/** "7 résultats", and past ten the round number below: "500+ résultats". */
export function resultCount(total = 0) {
  const exceededCount = ROUND_COUNTS.find((count) => count < total);
  return resultsT('result', { count: exceededCount ?? total, prefix: exceededCount ? '+' : '' });
}
