import type { Action } from '@reduxjs/toolkit';
import type { RootState } from '@/core/storeAccess';
import { FavoriteClassifiedsSlice } from '../FavoriteClassifiedsSlice';
import { ClassifiedDetailsSelectors, ClassifiedDetailsSlice } from './ClassifiedDetailsSlice';
import { NewClassifiedDetailsByIdSelectors as currentById } from './NewClassifiedDetailSlice';

const { actions, reducer } = ClassifiedDetailsSlice;
const favorites = FavoriteClassifiedsSlice.actions;
const {
  LegacyClassifiedDetailsSelectors: older,
  NewClassifiedDetailsSelectors: current,
  ClassifiedPeriodsSelectors: periods,
  ClassifiedSuggestionSelectors: suggestions,
  ClassifiedConversationSelectors: conversations,
} = ClassifiedDetailsSelectors;

const after = (...all: Action[]) => ({ ClassifiedDetails: all.reduce(reducer, {}) }) as RootState;

const ad = { slug: 'table', uuid: 'u1' };
const open = (slug: string) => actions.addClassifiedDetailsUsage({ slug });
const close = (slug: string) => actions.clearClassifiedDetails({ slug });
const visit = (slug: string) => [open(slug), close(slug)];

test.each([
  ['two screens use an ad', [open('a'), open('a'), close('a')], { a: 1 }],
  ['the last three stay', [open('a'), ...visit('b'), close('a'), ...visit('c'), ...visit('d')], { a: -2, c: -1, d: 0 }],
  ['one is opened again', [...visit('a'), ...visit('b'), ...visit('c'), open('a')], { a: 1, b: -1, c: 0 }],
  ['none uses it', [actions.classifiedPeriodsRequest(ad), close('x'), close('x'), close('x')], {}],
  ['one is removed', [open('a'), open('b'), actions.remove({ slug: 'a' }), close('a')], { b: 1 }],
])('ads age out when %s', (_, steps, counts) => {
  const entries = Object.entries(after(...steps).ClassifiedDetails.bySlug!);
  expect(Object.fromEntries(entries.map(([slug, { refCount }]) => [slug, refCount]))).toEqual(counts);
});

test('an ad that ages out leaves no record by uuid either, unless it is in use under a newer slug', () => {
  const seen = [
    actions.newClassifiedSuccess(ad),
    actions.classifiedSuggestionSuccess({ ...ad, suggestedClassifiedList: [] }),
  ];
  const renamed = [actions.newClassifiedSuccess({ ...ad, slug: 'desk' }), open('desk')];
  const others = ['a', 'b', 'c'].flatMap(visit);

  expect(after(...seen, ...others).ClassifiedDetails.byId).toEqual({ u1: {} });
  expect(currentById.item(after(...seen, ...renamed, ...others), 'u1')?.slug).toBe('desk');
});

test('the days of a calendar that is asked for stay, with those of three others', () => {
  const interval = { start: new Date(2024, 4, 1), end: new Date(2025, 4, 1) };
  const load = (uuid: string) => [
    actions.classifiedCalendarDaysRequest({ uuid, interval }),
    actions.classifiedCalendarDaysSuccess({ uuid, calendarDays: {}, from: '2024-05-01' }),
  ];
  const { byId } = after(...['a', 'b', 'c', 'd', 'e', 'a'].flatMap(load)).ClassifiedDetails;
  const held = Object.keys(byId!).filter((uuid) => byId![uuid].ClassifiedCalendarDays?.calendarDays);
  expect(held).toEqual(['a', 'c', 'd', 'e']);
});

test('a fetched record completes the held one, replaces its lists and clears a price that was removed', () => {
  const photo = (uri: string) => ({ uri, type: 'image/jpeg', key: uri });
  const state = after(
    actions.set({ ...ad, price: 450, priceCurrency: '450 €', city: 'Lyon' }),
    actions.success({ ...ad, title: 'Table' }),
    actions.newClassifiedSuccess({ ...ad, price: { price: '450', currency: 'EUR' }, photos: ['a', 'b'].map(photo) }),
    actions.newClassifiedSuccess({ ...ad, photos: [photo('c')] }),
  );
  expect(older.item(state, 'table')).toEqual({ ...ad, title: 'Table', city: 'Lyon' });
  expect(current.item(state, 'table')).toEqual({ ...ad, photos: [photo('c')] });
  expect(currentById.item(state, 'u1')).toEqual(current.item(state, 'table'));
});

test('an empty slug, a missing key and a key from a hostile link reach no other entry', () => {
  const state = after(
    actions.set({ slug: '' }),
    actions.requestNewClassified({ slug: '', uuid: 'u1' }),
    actions.request({ slug: '__proto__' }),
    open('constructor'),
    actions.requestClassifiedConversation({ classifiedId: 'u2', ownerId: 'o' }),
  );
  expect([current.statusType(state, ''), older.item(state, ''), older.item(state, undefined)]).toEqual([
    undefined,
    undefined,
    undefined,
  ]);
  expect([currentById.isFetching(state, 'u1'), conversations.statusType(state, 'u2')]).toEqual([true, 'PENDING']);
  expect(Object.keys(state.ClassifiedDetails.bySlug!)).toEqual(['', 'constructor']);
  expect({}).not.toHaveProperty('LegacyClassifiedDetails');
  expect(Object).not.toHaveProperty('refCount');
});

const error = 'Refusé';

test.each([
  [false, [favorites.requestAddFavorite(ad)], true, false],
  [false, [favorites.requestAddFavorite(ad), favorites.successAddFavoriteClassifieds(ad)], true, true],
  [false, [favorites.requestAddFavorite(ad), favorites.failureAddFavoriteClassifieds({ ...ad, error })], false, false],
  [true, [favorites.requestRemoveFavorite(ad)], false, true],
  [
    true,
    [favorites.requestRemoveFavorite(ad), favorites.failureRemoveFavoriteClassifiedsReducer({ ...ad, error })],
    true,
    true,
  ],
])('the detail’s heart turns at once and back at a refusal, cards at the answer (%#)', (was, steps, heart, card) => {
  const record = { ...ad, isStarred: was };
  const state = after(
    actions.success(record),
    actions.newClassifiedSuccess({ ...ad, isFavorite: was }),
    actions.classifiedSuggestionSuccess({ slug: 'chair', uuid: 'u2', suggestedClassifiedList: [record] }),
    ...steps,
  );
  expect([current.item(state, 'table')?.isFavorite, currentById.item(state, 'u1')?.isFavorite]).toEqual([heart, heart]);
  expect([older.item(state, 'table')?.isStarred, suggestions.list(state, 'chair')?.[0].isStarred]).toEqual([
    card,
    card,
  ]);
});

test('a calendar that is cleared by its uuid alone counts as out of date there', () => {
  const state = after(
    actions.classifiedPeriodsSuccess({ ...ad, upToDate: true }),
    actions.classifiedPeriodsClear({ slug: '', uuid: 'u1' }),
  );
  expect([periods.upToDateById(state, 'u1'), periods.upToDateBySlug(state, 'table')]).toEqual([false, true]);
});
