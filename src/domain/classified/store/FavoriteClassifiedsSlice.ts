import { createSlice } from '@reduxjs/toolkit';
import { fieldsOf } from '@/core/fieldsOf';
import { request } from '@/core/request';
import type { StatusType } from '@/core/StatusType';
import type { ClassifiedKeys } from '../model/records/sharedFields';

interface FavoriteClassifieds {
  statusText: string;
  statusType: StatusType;
}

const initialState: FavoriteClassifieds = { statusText: '', statusType: 'IDLE' };
const { pending, resolved, rejected, isPending } = request<FavoriteClassifieds>({ error: 'statusText', none: '' });
const refused = rejected(({ error }: ClassifiedKeys & { error: string }) => error);

/** Each outcome names its ad, so that whatever turned a heart at the request can turn it back. */
export const FavoriteClassifiedsSlice = createSlice({
  name: 'FavoriteClassifieds',
  initialState,
  reducers: {
    requestAddFavorite: pending<ClassifiedKeys>(),
    successAddFavoriteClassifieds: resolved<ClassifiedKeys>(),
    failureAddFavoriteClassifieds: refused,
    requestRemoveFavorite: pending<ClassifiedKeys>(),
    successRemoveFavoriteClassifiedsReducer: resolved<ClassifiedKeys>(),
    failureRemoveFavoriteClassifiedsReducer: refused,
  },
  selectors: { ...fieldsOf<FavoriteClassifieds>()('statusText', 'statusType'), isFetching: isPending },
});

/** @public */
export const FavoriteClassifiedsSelectors = FavoriteClassifiedsSlice.selectors;
