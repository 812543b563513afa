import { createSlice, isAnyOf, type PayloadAction } from '@reduxjs/toolkit';
import { entryIn, findEntry } from '@/core/entryIn';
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
import { BookingSlice } from '../BookingSlice';

interface RentalEntry {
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

type Rentals = Record<string, RentalEntry>;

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

function mergeFields(state: Rentals, uuid: string, fields: Partial<RlxClassified>) {
  const entry = entryIn(state, uuid);
  entry.item = mergeStateDeepRight(entry.item, fields);
}

/** The platform's records are poorer. Without a status, the guest's screen asks for the complete one again. */
function mergePlatformRecord(state: Rentals, rental: RlxClassified) {
  mergeFields(state, rental.id, rental);
  setStatus(state, rental.id, undefined);
}

const markFavorite =
  (isFavorite: boolean) =>
  (state: Rentals, { payload }: PayloadAction<ClassifiedKeys>) =>
    mergeFields(state, payload.uuid, { isFavorite });

/** A heart that is known may have been pressed since the platform was asked. */
function fillUnknownFavorite(state: Rentals, id: string, isFavorite: boolean) {
  if (findEntry(state, id)?.item?.isFavorite === undefined) mergeFields(state, id, { isFavorite });
}

function selectItemById(state: Rentals, uuid: string | undefined) {
  const item = findEntry(state, uuid)?.item;
  return item?.id ? (item as RlxClassified) : undefined;
}

/**
 * Holiday rentals by uuid; the home's feed is another slice of this name, in `domain/classified`. What lists and details
 * already know of a rental shows while the vacation service is asked.
 */
export const ClassifiedsSlice = createSlice({
  name: 'classifieds',
  initialState,
  reducers: {
    /** A complete record stays on screen while it is read again, and when that fails, unless the ad has gone. */
    getClassified(state, { payload }: PayloadAction<string>) {
      if (findEntry(state, payload)?.status !== 'RESOLVED') setStatus(state, payload, 'PENDING');
    },
    getClassifiedFailed(state, { payload }: PayloadAction<{ id: string; error: string; isNotFound?: boolean }>) {
      const { id, error, isNotFound } = payload;
      if (!isNotFound && findEntry(state, id)?.status === 'RESOLVED') return;
      Object.assign(entryIn(state, id), { status: 'REJECTED', error, isNotFound });
    },
    getClassifiedSuccess: {
      prepare: (payload: RlxClassified) => ({ payload, meta: { loadedAt: Date.now() } }),
      reducer(state, { payload, meta }: PayloadAction<RlxClassified, string, { loadedAt: number }>) {
        mergeFields(state, payload.id, payload);
        setStatus(state, payload.id, 'RESOLVED');
        entryIn(state, payload.id).loadedAt = meta.loadedAt;
      },
    },
    getFavoriteSuccess(state, { payload }: PayloadAction<{ id: string; isFavorite: boolean; currency?: string }>) {
      const { id, isFavorite, currency } = payload;
      if (currency) mergeFields(state, id, { currency });
      fillUnknownFavorite(state, id, isFavorite);
    },
  },
  extraReducers: (builder) =>
    builder
      .addCase(details.success, (state, { payload }) => {
        if (isRental(payload)) mergePlatformRecord(state, normalizeGenericClassifedToRlxClassified(payload));
      })
      .addCase(details.requestNewClassified, (state, { payload }) => setStatus(state, payload.uuid, 'PENDING'))
      .addCase(details.newClassifiedSuccess, (state, { payload, meta: askedKeys }) => {
        if (isRental(payload)) mergePlatformRecord(state, normalizeNewClassifiedToRlxClassified(payload));
        if (askedKeys.uuid) setStatus(state, askedKeys.uuid, undefined);
      })
      .addCase(details.newClassifiedFailure, (state, { payload }) => setStatus(state, payload.uuid, undefined))
      .addCase(SearchClassifiedsSlice.actions.classifiedsSuccess, (state, { payload }) => {
        for (const ad of payload.items) {
          if (isRental(ad) && !selectItemById(state, ad.uuid)) {
            mergeFields(state, ad.uuid, normalizeGenericClassifedToRlxClassified(ad));
          }
        }
      })
      .addCase(ClassifiedCreationSlice.actions.getClassifiedSuccess, (state, { payload: { classified } }) => {
        if (isRental(classified))
          mergePlatformRecord(state, normalizeNewClassifiedToRlxClassified(classified as FetchedClassified));
      })
      .addCase(favorites.requestAddFavorite, markFavorite(true))
      .addCase(favorites.failureAddFavoriteClassifieds, markFavorite(false))
      .addCase(favorites.requestRemoveFavorite, markFavorite(false))
      .addCase(favorites.failureRemoveFavoriteClassifiedsReducer, markFavorite(true))
      // A booking's conversation leads back to the rental, whose own service doesn't tell the currency.
      .addCase(BookingSlice.actions.listBookingsSuccess, (state, { payload }) => {
        for (const { classified: ad } of payload.bookings)
          if (ad?.uuid && ad.currency) mergeFields(state, ad.uuid, { currency: ad.currency });
      })
      // The vacation service tells neither bookmarks nor the currency: the ad has those of the card which opens it.
      .addMatcher(isPageOfCards, (state, { payload }) => {
        for (const ad of payload.items.filter(isRental)) {
          if (ad.currency) mergeFields(state, ad.uuid, { currency: ad.currency });
          if (ad.isStarred) mergeFields(state, ad.uuid, { isFavorite: true });
          else fillUnknownFavorite(state, ad.uuid, false);
        }
      }),
  selectors: {
    selectItemById,
    selectStatusById: (state, uuid: string | undefined) => findEntry(state, uuid)?.status,
    selectLoadedAtById: (state, uuid: string | undefined) => findEntry(state, uuid)?.loadedAt,
    selectErrorById: (state, uuid: string | undefined) => findEntry(state, uuid)?.error,
    selectIsNotFoundById: (state, uuid: string | undefined) => !!findEntry(state, uuid)?.isNotFound,
  },
});

export const ClassifiedsSelectors = ClassifiedsSlice.getSelectors(
  (state: { rlx: { classifieds: Rentals } }) => state.rlx.classifieds,
);
