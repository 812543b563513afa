/*
 * Seeds the invoices of two professional accounts from compact rows of age, product and amount.
 * Amounts are in hundredths, so 5880 stands for 58.80.
 */
import { daysAgo } from '@sandbox/kit/daysAgo';
import { addRows } from '@sandbox/kit/seeded';
import { uuidOf } from '@sandbox/kit/uuidOf';
import { profileIdOf } from '@sandbox/pros/profiles';
import { type Invoice, invoices } from './invoices';
import { pricesOf } from './plans';

const PLAN = 'professional-profile__realestate';
const BOOSTERS = 'professional-profile__booster-options';

type Row = [days: number, product: string, amount: number, type?: Invoice['type']];

/**
 * Ages start at 20 days and grow by 30: a count of 18 ends at 20 + 30 × 17 = 530.
 */
const monthly = (count: number, amount: number) =>
  Array.from({ length: count }, (_, month): Row => [20 + 30 * month, PLAN, amount]);

/**
 * The id is made from the owner and the age, so two rows of one owner must not share a number of
 * days.
 */
const SEED: Record<string, Row[]> = {
  professional: [
    ...monthly(18, 5880),
    [3, BOOSTERS, 3000],
    [12, 'options', 1490, 'creditNote'],
    [14, 'options', 1490],
    [65, 'classified-pro-pack', 4680],
    [130, BOOSTERS, 7200],
    [275, 'donation', 2000],
    [400, 'rental-ad', 5000],
  ],
  proCustomPlan: monthly(7, 23_880),
};

addRows(invoices, () =>
  Object.entries(SEED).flatMap(([owner, rows]) =>
    rows.map(([days, product, amount, type = 'invoice']) => ({
      id: uuidOf(`invoice ${owner} ${days}`),
      profileId: profileIdOf(owner),
      type,
      product,
      paidAt: daysAgo(days),
      prices: pricesOf(amount),
    })),
  ),
);
