import { convertApiPrices } from './convertApiPrices';

test.each([
  [undefined, '', ''],
  [0, '', ''],
  [7, '0,07', '0,07'],
  [-7, '-0,07', '-0,07'],
  [100, '1,00', '1'],
  [5880, '58,80', '58,80'],
])('%s hundredths read "%s", or "%s" without empty decimals', (amount, long, short) => {
  expect([convertApiPrices(amount), convertApiPrices(amount, { shouldDisplayDecimal: false })]).toEqual([long, short]);
});
