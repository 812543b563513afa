import type { PricePair } from './NewClassified';

/** The whole units of a price; none when its text starts with no figure. */
export function amountOf(pair?: PricePair | null) {
  const amount = Number.parseInt(pair?.price ?? '', 10);
  return Number.isNaN(amount) ? undefined : amount;
}
