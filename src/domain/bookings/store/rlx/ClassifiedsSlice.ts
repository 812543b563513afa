import { createSlice, isAnyOf, type PayloadAction } from '@reduxjs/toolkit';
import { entryIn, heldIn } from '@/core/entryIn';
import { isVacationRental } from '@/core/isVacationRental';
import { mergeStateDeepRight } from '@/core/merge';
import type { StatusType } from '@/core/StatusType';
import type { FetchedClassified } from '@/domain/classified/model/records/NewClassified';
import type { ClassifiedKeys } from '@/domain/classified/model/records/sharedFields';
import { ClassifiedCreationSlice } from '@/domain/classified/store/creation/ClassifiedCreationSlice';
import { ClassifiedDetailsSlice } from '@/domain/classified/store/details/ClassifiedDetailsSlice';
import { FavoriteClassifiedsSlice } from '@/domain/classified/store/FavoriteClassifiedsSlice';
import {
  ClassifiedsSlice as FeedSlice,
  SearchClassifiedsSlice,
} from '@/domain/classified/store/lists/classifiedListSlices';
import { SavedClassifiedSlice } from '@/domain/classified/store/lists/SavedClassifiedSlice';
import {
  normalizeGenericClassifedToRlxClassified,
  normalizeNewClassifiedToRlxClassified,
} from '../../model/rental/normalizeRlxClassified';
import type { RlxClassified } from '../../model/rental/RlxClassified';

interface Entry {
  /** A heart alone makes one that holds nothing but `isFavorite`. */
  item?: Partial<RlxClassified>;
  /** "RESOLVED" only while the item is the vacation service's complete record. */
  status?: StatusType;
  error?: string;
  /** The service's own word: the ad is withdrawn. */
  isNotFound?: boolean;
  /** When the complete record last came. */
  loadedAt?: number;
}

type Rentals = Record<string, Entry>;

const details = ClassifiedDetailsSlice.actions;
const favorites = FavoriteClassifiedsSlice.actions;

const isPageOfCards = isAnyOf(
  FeedSlice.actions.classifiedsSuccess,
  SearchClassifiedsSlice.actions.classifiedsSuccess,
  SavedClassifiedSlice.actions.success,
);

const initialState: Rentals = {};

const isRental = (ad: Parameters<typeof isVacationRental>[0] & { uuid?: string }) => !!ad.uuid && isVacationRental(ad);

function setStatus(state: Rentals, uuid: string, status: StatusType | undefined) {
  Object.assign(entryIn(state, uuid), { status, error: undefined, isNotFound: undefined });
}

function merge(state: Rentals, uuid: string, fields: Partial<RlxClassified>) {
  const entry = entryIn(state, uuid);
  entry.item = mergeStateDeepRight(entry.item, fields);
}

/** The platform's records are poorer. Without a status, the guest's screen asks for the complete one again. */
function layOver(state: Rentals, rental: RlxClassified) {
  merge(state, rental.id, rental);
  setStatus(state, rental.id, undefined);
}

const mark =
  (isFavorite: boolean) =>
  (state: Rentals, { payload }: PayloadAction<ClassifiedKeys>) =>
    merge(state, payload.uuid, { isFavorite });

/** A heart that is known may have been pressed since the platform was asked. */
function learnFavorite(state: Rentals, id: string, isFavorite: boolean) {
  if (heldIn(state, id)?.item?.isFavorite === undefined) merge(state, id, { isFavorite });
}

function selectItemById(state: Rentals, uuid: string | undefined) {
  const item = heldIn(state, uuid)?.item;
  return item?.id ? (item as RlxClassified) : undefined;
}

/** Holiday rentals by uuid. What lists and details already know of one shows while the vacation service is asked. */
export const ClassifiedsSlice = createSlice({
  name: 'classifieds',
  initialState,
  reducers: {
    /** A complete record stays on screen while it is read again, and when that fails, unless the ad has gone. */
    getClassified(state, { payload }: PayloadAction<string>) {
      if (heldIn(state, payload)?.status !== 'RESOLVED') setStatus(state, payload, 'PENDING');
    },
    getClassifiedFailed(state, { payload }: PayloadAction<{ id: string; error: string; isNotFound?: boolean }>) {
      const { id, error, isNotFound } = payload;
      if (!isNotFound && heldIn(state, id)?.status === 'RESOLVED') return;
      Object.assign(entryIn(state, id), { status: 'REJECTED', error, isNotFound });
    },
    getClassifiedSuccess: {
      prepare: (payload: RlxClassified) => ({ payload, meta: { loadedAt: Date.now() } }),
      reducer(state, { payload, meta }: PayloadAction<RlxClassified, string, { loadedAt: number }>) {
        merge(state, payload.id, payload);
        setStatus(state, payload.id, 'RESOLVED');
        entryIn(state, payload.id).loadedAt = meta.loadedAt;
      },
    },
    getFavoriteSuccess(state, { payload }: PayloadAction<{ id: string; isFavorite: boolean; currency?: string }>) {
      const { id, isFavorite, currency } = payload;
      if (currency) merge(state, id, { currency });
      learnFavorite(state, id, isFavorite);
    },
  },
  extraReducers: (builder) =>
    builder
      .addCase(details.success, (state, { payload }) => {
        if (isRental(payload)) layOver(state, normalizeGenericClassifedToRlxClassified(payload));
      })
      .addCase(details.requestNewClassified, (state, { payload }) => setStatus(state, payload.uuid, 'PENDING'))
      .addCase(details.newClassifiedSuccess, (state, { payload, meta: asked }) => {
        if (isRental(payload)) layOver(state, normalizeNewClassifiedToRlxClassified(payload));
        if (asked.uuid) setStatus(state, asked.uuid, undefined);
      })
      .addCase(details.newClassifiedFailure, (state, { payload }) => setStatus(state, payload.uuid, undefined))
      .addCase(SearchClassifiedsSlice.actions.classifiedsSuccess, (state, { payload }) => {
        for (const ad of payload.items) {
          if (isRental(ad) && !selectItemById(state, ad.uuid)) {
            merge(state, ad.uuid, normalizeGenericClassifedToRlxClassified(ad));
          }
        }
      })
      .addCase(ClassifiedCreationSlice.actions.getClassifiedSuccess, (state, { payload: { classified } }) => {
        if (isRental(classified))
          layOver(state, normalizeNewClassifiedToRlxClassified(classified as FetchedClassified));
      })
      .addCase(favorites.requestAddFavorite, mark(true))
      .addCase(favorites.failureAddFavoriteClassifieds, mark(false))
      .addCase(favorites.requestRemoveFavorite, mark(false))
      .addCase(favorites.failureRemoveFavoriteClassifiedsReducer, mark(true))
      // The vacation service tells neither bookmarks nor the currency: the ad has those of the card which opens it.
      .addMatcher(isPageOfCards, (state, { payload }) => {
        for (const ad of payload.items.filter(isRental)) {
          if (ad.currency) merge(state, ad.uuid, { currency: ad.currency });
          if (ad.isStarred) merge(state, ad.uuid, { isFavorite: true });
          else learnFavorite(state, ad.uuid, false);
        }
      }),
  selectors: {
    selectItemById,
    selectStatusById: (state, uuid: string | undefined) => heldIn(state, uuid)?.status,
    selectLoadedAtById: (state, uuid: string | undefined) => heldIn(state, uuid)?.loadedAt,
    selectErrorById: (state, uuid: string | undefined) => heldIn(state, uuid)?.error,
    selectIsNotFoundById: (state, uuid: string | undefined) => !!heldIn(state, uuid)?.isNotFound,
  },
});

export const ClassifiedsSelectors = ClassifiedsSlice.getSelectors(
  (state: { rlx: { classifieds: Rentals } }) => state.rlx.classifieds,
);
