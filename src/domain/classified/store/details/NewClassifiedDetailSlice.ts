import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { Problem } from '@/core/ApiResponse';
import { fieldsOf } from '@/core/fieldsOf';
import { mergeStateDeepRight } from '@/core/merge';
import type { FetchedClassified } from '../../model/records/NewClassified';
import type { ClassifiedKeys } from '../../model/records/sharedFields';
import { FavoriteClassifiedsSlice } from '../FavoriteClassifiedsSlice';
import type { ClassifiedDetails, DetailSections } from './DetailEntry';
import { requestIn, sectionsAt, selectorsOf, sharedState } from './detailSections';

const SECTION = 'NewClassifiedDetails';

const { pending, isPending } = requestIn(SECTION);
const favorites = FavoriteClassifiedsSlice.actions;

type AskedKeys = ClassifiedKeys & { isCalendarMissing?: boolean };

const markFavorite =
  (isFavorite: boolean) =>
  (state: ClassifiedDetails, { payload }: PayloadAction<ClassifiedKeys>) => {
    for (const section of sectionsAt(state, SECTION, payload)) section.item = { ...section.item, isFavorite };
  };

/** The current record of each ad. Who knows only the uuid asks with an empty slug, and reads by uuid. */
export const NewClassifiedDetailSlice = createSlice({
  ...sharedState,
  reducers: {
    requestNewClassified: pending(),
    newClassifiedSuccess: {
      // The answer may bear other keys than those under which its request waits.
      prepare: (ad: FetchedClassified, { slug, uuid, isCalendarMissing }: AskedKeys = ad) => ({
        payload: ad,
        meta: { slug: slug || ad.slug, uuid, isCalendarMissing },
      }),
      reducer(state, { payload: ad, meta: askedKeys }: PayloadAction<FetchedClassified, string, AskedKeys>) {
        for (const section of new Set([ad, askedKeys].flatMap((keys) => sectionsAt(state, SECTION, keys)))) {
          section.statusType = 'RESOLVED';
          section.isCalendarMissing = askedKeys.isCalendarMissing;
          // The record has no field for a price that was removed, and a merge would keep it.
          section.item = mergeStateDeepRight(section.item, { price: undefined, ...ad });
        }
      },
    },
    newClassifiedFailure(
      state,
      { payload: { error, isGone, ...keys } }: PayloadAction<ClassifiedKeys & { error?: Problem; isGone?: boolean }>,
    ) {
      for (const section of sectionsAt(state, SECTION, keys)) {
        Object.assign(section, { statusType: 'REJECTED', error, isGone });
      }
    },
  },
  extraReducers: (builder) =>
    builder
      .addCase(favorites.requestAddFavorite, markFavorite(true))
      .addCase(favorites.failureAddFavoriteClassifieds, markFavorite(false))
      .addCase(favorites.requestRemoveFavorite, markFavorite(false))
      .addCase(favorites.failureRemoveFavoriteClassifiedsReducer, markFavorite(true)),
});

export const { bySlug: NewClassifiedDetailsSelectors, byId: NewClassifiedDetailsByIdSelectors } = selectorsOf(
  SECTION,
  {
    ...fieldsOf<DetailSections[typeof SECTION]>()('error', 'isCalendarMissing', 'isGone', 'item', 'statusType'),
    isFetching: isPending,
  },
  { ignoresEmptyKey: true },
);
