import { createSlice } from '@reduxjs/toolkit';
import { fieldsOf } from '@/core/fieldsOf';
import { request } from '@/core/request';
import type { StatusType } from '@/core/StatusType';
import type { LocationValue } from '@/domain/location/model/LocationValue';

const MAX_LOCATIONS = 20;

interface RecentLocations {
  /** Newest first, one for each id. */
  list: LocationValue[];
  statusType: StatusType;
  error?: string;
}

const initialState: RecentLocations = { list: [], statusType: 'IDLE' };
const changeList = request<RecentLocations>({ clearedBy: ['PENDING'] }).pending;
const { pending, resolved, rejected, isPending } = request<RecentLocations>({ clearedBy: [] });
const keepError = rejected((error: string) => error);

const withoutLocation = (list: LocationValue[], { id }: LocationValue) => list.filter((other) => other.id !== id);

/** The places that the member last gave to an ad. */
export const ClassifiedCreationRecentLocationSlice = createSlice({
  name: 'ClassifiedCreationRecentLocation',
  initialState,
  reducers: {
    saveRecentLocationSearchRequest: changeList((state, location: LocationValue) => {
      state.list = [location, ...withoutLocation(state.list, location)].slice(0, MAX_LOCATIONS);
    }),
    saveRecentLocationSearchSuccess: resolved(),
    saveRecentLocationSearchFailure: keepError,

    deleteRecentLocationSearchRequest: changeList((state, location: LocationValue) => {
      state.list = withoutLocation(state.list, location);
    }),
    deleteRecentLocationSearchSuccess: resolved(),
    deleteRecentLocationSearchFailure: keepError,

    loadRecentLocationSearchesRequest: pending(),
    loadRecentLocationSearchesSuccess: resolved((state, list: LocationValue[]) => {
      state.list = list;
    }),
    loadRecentLocationSearchesFailure: keepError,
  },
  selectors: { ...fieldsOf<RecentLocations>()('list', 'statusType', 'error'), isLoading: isPending },
});

export const ClassifiedCreationRecentLocationSelectors = ClassifiedCreationRecentLocationSlice.selectors;
