import { oneOf, twoForms } from '@/core/wireEnum';
import { advantageText } from './texts';

/** What an owner grants to the members of the network. */
export const Advantage = {
  DISCOUNT: 'discount',
  EXCLUSIVE: 'exclusivity',
  PRIORITY: 'priority',
  NONE: 'none',
} as const;
export type Advantage = (typeof Advantage)[keyof typeof Advantage];

/** The service has no word for "none": it says null. */
export type AdvantageResponse = Exclude<Advantage, 'none'> | null;

export const { normalize: normalizeAdvantage, toResponse: toAdvantagesResponse } = twoForms<
  Advantage,
  AdvantageResponse
>({ discount: 'discount', exclusivity: 'exclusivity', priority: 'priority', none: null });

export const AdvantageUtils = {
  isKnownAdvantage: (value: unknown): value is Advantage => oneOf(Advantage)(value) !== undefined,
  getTranslation: (value: Advantage) => advantageText(value),
};
