import { DatasByClassName } from './DatasByClassName';
import { DatasByEventName } from './DatasByEventName';
import { eventNamesByCategory } from './eventNamesByCategory';

test('no event hides another, by name or by class name', () => {
  const count = Object.values(eventNamesByCategory).flat().length;
  expect(Object.keys(DatasByEventName)).toHaveLength(count);
  expect(Object.keys(DatasByClassName)).toHaveLength(count);
  expect(DatasByClassName.AdAddedToFavoritesEvent).toEqual({ name: 'ad - added to favorites', category: 'ad' });
});

test.each([
  ['messaging - attachment clicked ', 'message'],
  ['messaging - attachment clicked', undefined],
  ['reviews - public review advice  clicked', 'reviews'],
  ['null', 'email'],
])('the lookup of "%s" is exact', (name, category) => {
  expect(DatasByEventName[name as 'null']?.category).toBe(category);
});
