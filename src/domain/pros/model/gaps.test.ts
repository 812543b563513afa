/*
 * Feeds the two list normalizers one unusable entry beside a good one, and expects the good one
 * alone to come out.
 */
import { normalizeActivityCategories } from './ActivityCategory';
import { normalizeProfileBookmarkList } from './ProfileBookmark';

test('a profile that is gone, or a category without words, costs its neighbours nothing', () => {
  const profile = { id: 'p', title: 'Plombier', firstName: 'Léa', lastName: 'Roy' };
  const items = [
    { id: 'gone', profile: null as never },
    { id: 'kept', profile },
  ];
  // The lengths must match too, so `gone` can't slip through.
  expect(normalizeProfileBookmarkList({ items })).toMatchObject([{ id: 'kept', profile: { profileId: 'p' } }]);

  const health = { id: 'health', label: 'Santé', iconUrl: '' };
  expect(normalizeActivityCategories([{ ...health, label: null as never }, health])).toEqual([health]);
});
