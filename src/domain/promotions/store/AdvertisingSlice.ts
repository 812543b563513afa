import { createSlice } from '@reduxjs/toolkit';
import { fieldsOf } from '@/core/fieldsOf';
import { request } from '@/core/request';
import type { StatusType } from '@/core/StatusType';
import { AdvertisingTypeEnum, hasSameContext, type Advertising, type AdvertisingContext } from '../model/Advertising';

interface Advertisings {
  /** In the order of their arrival. */
  advertisings: Advertising[];
  status: StatusType;
  error?: string;
}

const initialState: Advertisings = { advertisings: [], status: 'IDLE' };
const { pending, resolved, rejected, isPending } = request<Advertisings>({ status: 'status', clearedBy: [] });

/** Partners' offers. One is asked for with an ad, and then serves every ad of the same category and type. */
export const AdvertisingSlice = createSlice({
  name: 'Advertising',
  initialState,
  reducers: {
    requestAdvertisings: pending<{ resourceType: AdvertisingTypeEnum; resourceUuid: string }>(),
    requestAdvertisingsSuccess: resolved((state, { advertisings }: { advertisings: Advertising[] }) => {
      state.advertisings.push(...advertisings);
    }),
    requestAdvertisingsError: rejected(),
  },
  selectors: {
    ...fieldsOf<Advertisings>()('advertisings', 'error', 'status'),
    isFetching: isPending,
    classifiedAdvertising: ({ advertisings }, context?: Partial<AdvertisingContext>) =>
      advertisings.find(
        (one) => one.advertisingType === AdvertisingTypeEnum.CLASSIFIED && hasSameContext(one.context, context),
      ),
  },
});

export const AdvertisingSelectors = AdvertisingSlice.selectors;
