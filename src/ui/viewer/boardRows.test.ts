import { boardRows } from './boardRows';

test.each([
  [0, ''],
  [1, '0'],
  [3, '0 | 1 | 2'],
  [7, '0 | 1 | 2 3 | 4 | 5 6'],
])('%d pictures stand in the rows "%s"', (length, expected) => {
  const rows = boardRows(Array.from({ length }, () => ({ uri: 'same' })));
  expect(rows.map((row) => row.map(({ index }) => index).join(' ')).join(' | ')).toBe(expected);
});
