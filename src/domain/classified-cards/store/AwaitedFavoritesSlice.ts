import { createSlice, isAnyOf } from '@reduxjs/toolkit';
import { FavoriteClassifiedsSlice } from '@/domain/classified/store/FavoriteClassifiedsSlice';

interface AwaitedFavorite {
  slug: string;
  isStarred: boolean;
}

const { actions } = FavoriteClassifiedsSlice;
const isRequest = isAnyOf(actions.requestAddFavorite, actions.requestRemoveFavorite);
const isOutcome = isAnyOf(
  actions.successAddFavoriteClassifieds,
  actions.failureAddFavoriteClassifieds,
  actions.successRemoveFavoriteClassifiedsReducer,
  actions.failureRemoveFavoriteClassifiedsReducer,
);

const withoutAd = (awaited: AwaitedFavorite[], slug: string) => awaited.filter((one) => one.slug !== slug);

/**
 * The hearts that were pressed and await the service's answer. Held here, a heart stays with its ad when a row is
 * recycled. After the answer the record speaks again: its slice has marked it (`followFavorites`), or it was refused.
 */
export const AwaitedFavoritesSlice = createSlice({
  name: 'AwaitedFavorites',
  initialState: { items: [] as AwaitedFavorite[] },
  reducers: {},
  extraReducers(builder) {
    builder.addMatcher(isRequest, (state, { type, payload: { slug } }) => {
      state.items = [...withoutAd(state.items, slug), { slug, isStarred: type === actions.requestAddFavorite.type }];
    });
    builder.addMatcher(isOutcome, (state, { payload }) => {
      state.items = withoutAd(state.items, payload.slug);
    });
  },
  selectors: { isStarred: ({ items }, slug: string) => items.find((one) => one.slug === slug)?.isStarred },
});

export const AwaitedFavoritesSelectors = AwaitedFavoritesSlice.selectors;
