/*
 * Pins down the rules by which filters depend on each other, on small made-up definitions instead
 * of the real tables. It goes from a single requirement, to the order in which definitions are
 * placed, to the selection for a search, which relies on both. Fields have one-letter names, so an
 * expected order reads as a short text such as `abc`.
 */
import type { FilterFieldName, FilterFields } from './ActiveFilters';
import { generateMatchingFilterConfig } from './applicableFilters';
import type { FilterConfig, FilterRequirement } from './FilterConfig';
import { matchRequirement, orderConfigByRequirements } from './requirements';

const holds = (fieldName: string, values = ['x'], shouldMatch = true): FilterRequirement => ({
  type: 'condition',
  fieldName: fieldName as FilterFieldName,
  values,
  shouldMatch,
});
const and = (...requirements: FilterRequirement[]): FilterRequirement => ({ type: 'and', requirements });
const or = (...requirements: FilterRequirement[]): FilterRequirement => ({ type: 'or', requirements });

/**
 * The cast hides the missing label, weight and type, so a function tested with these must not need
 * them.
 */
const filter = (fieldName: string, requirement?: FilterRequirement, defaultValue?: unknown) =>
  ({ fieldName, requirement, defaultValue }) as FilterConfig;
const namesOf = (filters: FilterConfig[]) => filters.map(({ fieldName }) => fieldName).join('');

// Values are compared strictly, and an absent field equals nothing, not even the empty text. That
// makes it fail a condition that must match and pass one that must not.
test.each<[string, FilterRequirement | undefined, object, boolean]>([
  ['no requirement', undefined, {}, true],
  ['a missing value that must match', holds('a'), {}, false],
  ['a missing value that must not', holds('a', ['x'], false), {}, true],
  ['an excluded value', holds('a', ['x'], false), { a: 'x' }, false],
  ['one member of a list', holds('a', ['x', 'y']), { a: ['z', 'y'] }, true],
  ['a list inside the list', holds('a'), { a: [['x']] }, false],
  ['a number against its text', holds('a', ['2']), { a: 2 }, false],
  ['the empty text', holds('a', ['']), { a: '' }, true],
  ['a missing value against the empty text', holds('a', ['']), {}, false],
  ['an empty "and"', and(), {}, true],
  ['an empty "or"', or(), {}, false],
  ['one whole branch', or(and(holds('a'), holds('b')), holds('c')), { a: 'x', b: 'x' }, true],
  ['half a branch', or(and(holds('a'), holds('b')), holds('c')), { a: 'x' }, false],
  ['an unknown kind', { type: 'not' } as never, {}, false],
])('matching %s', (_, requirement, search, expected) => {
  expect(matchRequirement(requirement, search)).toBe(expected);
});

describe('the order of dependency', () => {
  const [a, b, c] = [filter('a'), filter('b', holds('a')), filter('c', holds('b'))];

  // Each pass places the definitions whose fields are already placed. With b, a, d, the first pass
  // skips b and places a and d, and the second adds b: `adb`. An "or" waits even for a branch it
  // may not need.
  test.each([
    ['a chain given backwards', [c, b, a], 'abc'],
    ['a field placed earlier in the same pass', [a, b, filter('d')], 'abd'],
    ['a definition held back to the next pass', [b, a, filter('d')], 'adb'],
    ['an "or", which waits for all its fields', [a, filter('d', or(holds('a'), and(holds('b')))), b], 'abd'],
    ['nothing', [], ''],
  ])('%s', (_, filters, order) => {
    expect(namesOf(orderConfigByRequirements(filters))).toBe(order);
  });

  // In each case a pass would place nothing more, so the function has to throw instead of looping
  // or dropping a filter.
  test.each([
    ['an unknown field', [a, c]],
    ['a cycle', [filter('a', holds('b')), b]],
    ['its own field', [filter('a', holds('a'))]],
  ])('cannot be found with a requirement of %s', (_, filters) => {
    expect(() => orderConfigByRequirements(filters)).toThrow('some dependencies are never fulfilled');
  });
});

// In the second case the default lays `x` over the chosen `y`: b holds on the defaults, c on the
// search itself. In the third, b holds by the choice alone, so its own default is not laid down
// and c stays out.
test.each<[string, FilterConfig[], object, string]>([
  ['a default makes another apply', [filter('b', holds('a')), filter('a', undefined, 'x')], {}, 'ab'],
  [
    'the default and the choice both count',
    [filter('a', undefined, 'x'), filter('b', holds('a')), filter('c', holds('a', ['y']))],
    { a: 'y' },
    'abc',
  ],
  [
    'one that applies by the choice alone gives no default',
    [filter('a', undefined, 'x'), filter('b', holds('a', ['y']), 'x'), filter('c', holds('b'))],
    { a: 'y' },
    'ab',
  ],
  [
    'an empty default hides no choice',
    [filter('a', undefined, []), filter('b', holds('a', ['x'], false))],
    { a: 'x' },
    'a',
  ],
])('of the definitions that apply, %s', (_, filters, search, names) => {
  // Freezing makes a write to the caller's search throw, so defaults must go into a copy.
  expect(namesOf(generateMatchingFilterConfig(Object.freeze(search) as FilterFields, filters))).toBe(names);
});
