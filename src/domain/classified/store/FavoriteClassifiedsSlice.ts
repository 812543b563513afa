import { createSlice } from '@reduxjs/toolkit';
import { fieldsOf } from '@/core/fieldsOf';
import { request } from '@/core/request';
import type { StatusType } from '@/core/StatusType';
import type { ClassifiedKeys } from '../model/records/sharedFields';

interface FavoriteClassifieds {
  statusText: string;
  statusType: StatusType;
  /** The ad whose heart was tapped last. */
  askedFor?: string;
}

const initialState: FavoriteClassifieds = { statusText: '', statusType: 'IDLE' };
const { pending, resolved, rejected, isPending } = request<FavoriteClassifieds, ClassifiedKeys>({
  error: 'statusText',
  none: '',
  ownerOf: ({ slug }) => slug,
});
const rejectChange = rejected(({ error }: ClassifiedKeys & { error: string }) => error);

/** Each outcome names its ad, so that whatever turned a heart at the request can turn it back. */
export const FavoriteClassifiedsSlice = createSlice({
  name: 'FavoriteClassifieds',
  initialState,
  reducers: {
    requestAddFavorite: pending(),
    successAddFavoriteClassifieds: resolved(),
    failureAddFavoriteClassifieds: rejectChange,
    requestRemoveFavorite: pending(),
    successRemoveFavoriteClassifiedsReducer: resolved(),
    failureRemoveFavoriteClassifiedsReducer: rejectChange,
  },
  selectors: { ...fieldsOf<FavoriteClassifieds>()('statusText', 'statusType'), isFetching: isPending },
});

/** @public */
export const FavoriteClassifiedsSelectors = FavoriteClassifiedsSlice.selectors;
