import { UserProfileSlice } from '@/domain/members/store/UserProfileSlice';
import { startStore } from '@test/startStore';
import { UserClassifiedsSelectors, UserClassifiedsSlice } from './UserClassifiedsSlice';

const { actions, reducer } = UserClassifiedsSlice;
const vanity = 'camille';
const table = { uuid: '1', slug: 'table', title: 'Table', price: 450, publicationStatus: 'published' as const };
const bed = { ...table, uuid: '2', slug: 'lit', title: 'Lit' };
const loaded = actions.listSuccess({ vanity, items: [table, bed], page: 1, lastPage: 1, nbResults: 2 });
const change = { vanity, classified: { uuid: '2', title: 'Berceau', publicationStatus: 'unpublished' as const } };

test.each([
  [actions.removeClassified({ vanity, uuid: '1' }), [bed]],
  [actions.removeClassified({ vanity: 'antoine', uuid: '1' }), [table, bed]],
  [actions.updateClassified(change), [table, { ...bed, ...change.classified }]],
  [actions.updatePublicationStatus(change), [table, { ...bed, publicationStatus: 'unpublished' }]],
  [actions.listSuccess({ vanity, items: [table, bed, table], page: 1, nbResults: 3 }), [table, bed]],
])('%j', (action, items) => {
  expect(reducer(reducer(undefined, loaded), action)[vanity].classifieds?.items).toEqual(items);
});

test('the ads of a profile that was closed go with it, three profiles later', () => {
  const { addProfileUsage, clearUserProfile } = UserProfileSlice.actions;
  const { store } = startStore();
  store.dispatch(addProfileUsage({ vanity }));
  store.dispatch(loaded);

  const held = [vanity, 'antoine', 'sophie', 'hugo'].map((closed) => {
    store.dispatch(clearUserProfile({ vanity: closed }));
    return UserClassifiedsSelectors.classifieds(store.getState(), vanity).length;
  });
  expect(held).toEqual([2, 2, 2, 0]);
});
