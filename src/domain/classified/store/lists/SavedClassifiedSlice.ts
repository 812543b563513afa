import { createSelector, createSlice, isAnyOf, type PayloadAction } from '@reduxjs/toolkit';
import { fieldsOf } from '@/core/fieldsOf';
import { loadedPage, loadingPage, pagedOf, withPage } from '@/core/paging';
import type { Classified } from '../../model/records/Classified';
import { FavoriteClassifiedsSlice } from '../FavoriteClassifiedsSlice';
import { followFavorites } from './followFavorites';

interface SavedClassifieds {
  items?: Classified[];
  /** Ads whose removal waits for its answer. Until then they are only hidden, so that a refusal finds their place. */
  hiddenSlugs: string[];
  /** A bookmark has gone since the last page came: at the service, the ads after it have all moved up. */
  hasShifted?: boolean;
  currentPage?: number;
  lastPage?: number;
  isFetching: boolean;
  isFetchingNext: boolean;
  error?: string;
  lastDateTo?: string;
}

const initialState: SavedClassifieds = { hiddenSlugs: [], ...loadedPage };

const {
  requestAddFavorite,
  successRemoveFavoriteClassifiedsReducer: removalAgreed,
  failureRemoveFavoriteClassifiedsReducer: removalRefused,
} = FavoriteClassifiedsSlice.actions;

const shownItems = createSelector(
  [(state: SavedClassifieds) => state.items, (state: SavedClassifieds) => state.hiddenSlugs],
  (items, hiddenSlugs) => items?.filter(({ slug }) => !hiddenSlugs.includes(slug)),
);

/** The ads that the member has bookmarked. */
export const SavedClassifiedSlice = createSlice({
  name: 'savedClassifieds',
  initialState,
  reducers: {
    request(state, { payload }: PayloadAction<{ page?: number }>) {
      Object.assign(state, loadingPage(payload.page), { error: undefined });
    },
    success(state, { payload }: PayloadAction<{ items: Classified[]; page: number; lastPage: number }>) {
      Object.assign(state, loadedPage, { currentPage: payload.page, lastPage: payload.lastPage });
      delete state.hasShifted;
      state.items = withPage(state.items, payload.items, payload.page, 'slug');
    },
    failure(state, { payload }: PayloadAction<{ error: string; page: number }>) {
      Object.assign(state, loadedPage, { error: payload.error });
    },
    setLastDateTo(state, { payload }: PayloadAction<{ dateTo: string }>) {
      state.lastDateTo = payload.dateTo;
    },
    /** Goes with a `requestRemoveFavorite`, whose outcome settles it. */
    remove(state, { payload }: PayloadAction<{ slug: string }>) {
      state.items ??= [];
      state.hiddenSlugs.push(payload.slug);
    },
  },
  extraReducers(builder) {
    builder.addMatcher(isAnyOf(removalAgreed, removalRefused, requestAddFavorite), (state, { type, payload }) => {
      if (state.hiddenSlugs.includes(payload.slug)) {
        state.hiddenSlugs = state.hiddenSlugs.filter((slug) => slug !== payload.slug);
      }
      if (type !== removalAgreed.type || !state.items) return;
      state.hasShifted = true;
      state.items = state.items.filter(({ slug }) => slug !== payload.slug);
    });
    followFavorites(builder, ({ items }) => [items]);
  },
  selectors: {
    ...fieldsOf<SavedClassifieds>()('lastDateTo', 'isFetching', 'error', 'currentPage', 'lastPage', 'isFetchingNext'),
    hasShifted: (state) => !!state.hasShifted,
    items: shownItems,
    paged: createSelector([(state: SavedClassifieds) => state, shownItems], (state, items) =>
      pagedOf({ ...state, items, hasNext: (state.currentPage ?? 1) < (state.lastPage ?? 1) }),
    ),
  },
});

export const savedClassifiedSelectors = SavedClassifiedSlice.selectors;
