import type { PricePair } from './NewClassified';

/** The amount of a price, with its cents; none when its text starts with no figure. */
export function amountOf(pair?: PricePair | null) {
  const amount = Number.parseFloat(pair?.price ?? '');
  return Number.isNaN(amount) ? undefined : amount;
}
