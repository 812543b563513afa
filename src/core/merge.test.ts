import { mergeStateDeepRight } from './merge';

type Loose = Record<string, unknown>;

test.each<[string, Loose, Loose, Loose]>([
  [
    'records merge at every depth',
    { byId: { x: { a: 1 } } },
    { byId: { x: { b: 2 }, y: {} } },
    { byId: { x: { a: 1, b: 2 }, y: {} } },
  ],
  ['a list is replaced whole', { list: [1, 2, 3] }, { list: [4] }, { list: [4] }],
  ['a field without a value loses its value', { a: { b: 1, c: 2 } }, { a: { b: undefined } }, { a: { c: 2 } }],
  ['a date is a value', { at: new Date(1) }, { at: new Date(2) }, { at: new Date(2) }],
])('%s', (_, state, fields, expected) => {
  expect(mergeStateDeepRight(Object.freeze(state), fields)).toEqual(expected);
});

test('what is not named keeps its identity, and no answer can swap a prototype', () => {
  const state: Loose = { kept: { a: 1 } };
  const merged = mergeStateDeepRight(state, JSON.parse('{ "__proto__": { "isAdmin": true } }'));
  expect(merged.kept).toBe(state.kept);
  expect(merged.isAdmin).toBeUndefined();
});
