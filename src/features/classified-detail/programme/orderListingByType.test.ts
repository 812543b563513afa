import { orderListingByType } from './orderListingByType';

type Lot = [typeLabel: string, price: string, currency?: string];
type Group = [label: string, prices: string[], minPrice: number | undefined, currency: string];

// prettier-ignore
test.each<[string, Lot[], Group[]]>([
  ['types keep their first appearance', [['T3', '300000'], ['T2', '200000'], ['T3', '250000']], [['T3', ['300000', '250000'], 250000, 'EUR'], ['T2', ['200000'], 200000, 'EUR']]],
  ['bare numbers come first, rising', [['T1', '1'], ['10', '1'], ['02', '1'], ['3', '1']], ['3', '10', 'T1', '02'].map((label) => [label, ['1'], 1, 'EUR'])],
  ['the first of the cheapest gives the currency', [['T2', '90'], ['T2', '0', 'CHF'], ['T2', '0', 'GBP']], [['T2', ['90', '0', '0'], 0, 'CHF']]],
  ['a price that is no number is passed over', [['T2', 'nous consulter'], ['T2', '90'], ['__proto__', '']], [['T2', ['nous consulter', '90'], 90, 'EUR'], ['__proto__', [''], undefined, 'EUR']]],
])('%s', (_, lots, expected) => {
  const listing = lots.map(([typeLabel, price, currency = 'EUR']) => ({ typeLabel, price, currency, squareMeter: 40 }));
  const groups = [...orderListingByType(listing)];
  expect(groups.map(([label, { items, minPrice, minPriceCurrency }]) => [label, items.map(({ price }) => price), minPrice, minPriceCurrency])).toEqual(expected);
});
