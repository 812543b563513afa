export const TAX_RATE = 20;

/** An amount with tax, in hundredths, before and after it. */
export const pricesOf = (amount: number) => [
  { type: 'taxFree', currency: 'EUR', taxRate: TAX_RATE, amount: Math.round((100 * amount) / (100 + TAX_RATE)) },
  { type: 'vat', currency: 'EUR', taxRate: TAX_RATE, amount },
];

/** `amount` is a month's price with tax, in hundredths; `adVolume` the property ads that stay online. */
const plan = (name: string, amount: number, adVolume?: number) => ({
  id: `professional-profile__realestate--${name}`,
  adVolume,
  prices: pricesOf(amount),
});

export const plans = {
  essential: plan('2021-11-monthly-5880', 5880, 10),
  plus: plan('2022-10-monthly-11880', 11_880, 25),
  premium: plan('2023-02-monthly-14280', 14_280, 30),
  /** Its volume is agreed with each subscriber. */
  custom: plan('2023-03-monthly-23880', 23_880),
};

export type Plan = typeof plans.essential;

export const findPlan = (id: string | undefined) => Object.values(plans).find((one) => one.id === id);
