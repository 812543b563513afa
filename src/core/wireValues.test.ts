import { parseISO } from 'date-fns/parseISO';
import { fieldErrors } from './fieldErrors';
import { toHundredths } from './hundredths';
import { pagingOf, withPage } from './paging';
import { departureOf, lastNightOf } from './stayDays';
import { oneOf, twoForms } from './wireEnum';

test('page 1 replaces, later pages follow without doubles', () => {
  const [a, b, c] = ['a', 'b', 'c'].map((uuid) => ({ uuid }));
  expect(withPage([a, b], [b, c], 2, 'uuid')).toEqual([a, b, c]);
  expect(withPage([a, b], [c], 1)).toEqual([c]);
  expect(pagingOf({ headers: { 'last-page': '3', 'total-items': 'many' } })).toMatchObject({
    nextPage: 0,
    lastPage: 3,
    totalItems: 0,
  });
});

test('hundredths lose binary noise and nothing else', () => {
  expect([0.29, 19.99, 12.345].map(toHundredths)).toEqual([29, 1999, 1234.5]);
});

test.each(['2024-02-28', '2024-03-30', '2024-12-31'])('the last night %s comes back from its departure', (night) => {
  expect(lastNightOf(parseISO(departureOf(night)))).toBe(night);
});

test('an unknown value of an enumeration reads as its fallback', () => {
  expect(['flat', 'castle'].map(oneOf({ FLAT: 'flat' }, 'unknown'))).toEqual(['flat', 'unknown']);
  const { normalize, toResponse } = twoForms({ PRO: 'pro', none: null });
  expect(['pro', null, undefined, 'PRO'].map(normalize)).toEqual(['PRO', 'none', undefined, undefined]);
  expect(['PRO', 'none', 'toString'].map(toResponse)).toEqual(['pro', null, undefined]);
});

test('violations of both formats become texts by field', () => {
  const violations = [
    { propertyPath: 'phone', title: 'Too short' },
    { propertyPath: 'name', message: 'Taken' },
  ];
  expect(fieldErrors({ violations })).toEqual({ phone: 'Too short', name: 'Taken' });
  expect(fieldErrors({ message: 'No network' })).toEqual({});
});
