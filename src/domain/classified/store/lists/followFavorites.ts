import { isAnyOf, type ActionReducerMapBuilder, type Draft } from '@reduxjs/toolkit';
import type { Classified } from '../../model/records/Classified';
import { FavoriteClassifiedsSlice } from '../FavoriteClassifiedsSlice';

type Ads = Pick<Classified, 'slug' | 'isStarred'>[] | undefined;

const { successAddFavoriteClassifieds: added, successRemoveFavoriteClassifiedsReducer: removed } =
  FavoriteClassifiedsSlice.actions;

export function setStarred(ads: Ads, slug: string, isStarred: boolean) {
  for (const ad of ads ?? []) if (ad.slug === slug) ad.isStarred = isStarred;
}

/** Marks the ads of a slice's lists once the service has agreed: a recycled card reads its heart from the record. */
export function followFavorites<State>(
  builder: ActionReducerMapBuilder<State>,
  listsOf: (state: Draft<State>) => Ads[],
) {
  builder.addMatcher(isAnyOf(added, removed), (state, action) => {
    for (const ads of listsOf(state)) setStarred(ads, action.payload.slug, action.type === added.type);
  });
}
