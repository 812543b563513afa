/*
 * Folds lists of actions through the search list's reducer and reads the result back through its
 * selectors: which ads are held after each page, the result flags, the paging status and the
 * changes that come from an ad's own screen or removal. Most tests need no store, because the
 * reducer starts from the slice's initial state. The last one starts a full store to show that two
 * slices from the same factory don't share their ads.
 */
import { startStore } from '@test/startStore';
import { ClassifiedRemoveSlice } from '../ClassifiedRemoveSlice';
import { LegacyClassifiedDetailSlice } from '../details/LegacyClassifiedDetailSlice';
import { ClassifiedsSelectors, SearchClassifiedsSelectors, SearchClassifiedsSlice } from './classifiedListSlices';

const { actions, reducer } = SearchClassifiedsSlice;
const { requestClassifieds, classifiedsFailure, clearClassifieds } = actions;

/**
 * The slug joins the uuid and the page, so a test can tell which copy of an ad was kept: 'b' comes
 * on pages 1 and 2, and 'b1' in the result means that the copy already held won.
 */
const answer = (page: number, uuids: string[], totalItems = 60) =>
  actions.classifiedsSuccess({
    items: uuids.map((uuid) => ({ uuid, slug: `${uuid}${page}` })),
    page,
    nextPage: page + 1,
    lastPage: 3,
    totalItems,
    searchId: 'search',
    dateTo: '@1',
  });

/**
 * The state sits under the slice's name, because that is where the slice's selectors look for it.
 */
const after = (...steps: { type: string }[]) => ({
  SearchClassifieds: steps.reduce(reducer, SearchClassifiedsSlice.getInitialState()),
});
const first = answer(1, ['a', 'b']);

test.each([
  ['a later page follows, less the ads already held', [first, answer(2, ['b', 'c'])], ['a1', 'b1', 'c2']],
  ['page 1 replaces everything', [first, answer(2, ['c']), answer(1, ['d'])], ['d1']],
  ['a refresh shows the old ads meanwhile', [first, requestClassifieds({})], ['a1', 'b1']],
  ['a failure keeps them', [first, classifiedsFailure({ dateTo: '@2', error: 'Non' })], ['a1', 'b1']],
  ['a clear forgets them', [first, clearClassifieds(), answer(2, ['c'])], ['c2']],
])('%s', (_, steps, slugs) => {
  expect(SearchClassifiedsSelectors.items(after(...steps))?.map(({ slug }) => slug)).toEqual(slugs);
});

test.each([
  [0, { hasResult: false, hasTooManyResults: false }],
  [499, { hasResult: true, hasTooManyResults: false }],
  [500, { hasResult: true, hasTooManyResults: true }],
])('a total of %i gives %j, also while a later page loads', (total, flags) => {
  // The limit itself counts as too many: 499 stays below it and 500 reaches it.
  expect(after(answer(1, [], total)).SearchClassifieds).toMatchObject(flags);
  // Asking for page 2 must leave both flags as they were. A request for a first page would reset
  // hasTooManyResults.
  expect(after(answer(1, [], total), requestClassifieds({ page: 2 })).SearchClassifieds).toMatchObject(flags);
});

// There is a next page while the current one is below the last: 1 < 3 after the first answer, but
// not 3 < 3 after the third. A clear drops lastPage, which then reads as 1, so 1 < 1 gives none.
test.each([
  [[requestClassifieds({})], { status: 'PENDING', hasNext: false }],
  [[first, requestClassifieds({ page: 2 })], { status: 'RESOLVED', nextStatus: 'PENDING', hasNext: true }],
  [[first, answer(3, ['c'])], { hasNext: false }],
  [[first, clearClassifieds()], { status: 'IDLE', hasNext: false }],
  [[requestClassifieds({}), classifiedsFailure({ dateTo: '@2', error: 'Non' })], { status: 'REJECTED', error: 'Non' }],
])('a list on screen knows where it stands (%#)', (steps, paged) => {
  expect(SearchClassifiedsSelectors.paged(after(...steps))).toMatchObject(paged);
});

test('an ad that has changed since it was listed changes in the list, and a removed one leaves it', () => {
  const [sofa, house] = [
    { uuid: 'a', slug: 'a', title: 'Canapé', price: 450, isFixedPrice: true },
    { uuid: 'b', slug: 'b', title: 'Maison', price: 210, isFixedPrice: true },
  ];
  const listed = actions.classifiedsSuccess({ ...answer(1, []).payload, items: [sofa, house] });
  // The sofa keeps its kind of price, so 400 replaces 450. The house is no longer at a fixed
  // price, so its card takes the new title but stays at 210.
  const opened = [
    { ...sofa, price: 400 },
    { ...house, title: 'Villa', price: 95, isFixedPrice: false },
  ].map((ad) => LegacyClassifiedDetailSlice.actions.success(ad));
  const removed = ClassifiedRemoveSlice.actions.requestSuccess({ uuid: 'a' });

  const itemsAfter = (...steps: { type: string }[]) => SearchClassifiedsSelectors.items(after(listed, ...steps));
  expect(itemsAfter(...opened)).toEqual([
    { ...sofa, price: 400 },
    { ...house, title: 'Villa' },
  ]);
  expect(itemsAfter(removed)).toEqual([house]);
});

test('the results leave the home feed alone', () => {
  const { store } = startStore();
  store.dispatch(first);
  expect(SearchClassifiedsSelectors.items(store.getState())).toHaveLength(2);
  expect(ClassifiedsSelectors.items(store.getState())).toBeUndefined();
});
