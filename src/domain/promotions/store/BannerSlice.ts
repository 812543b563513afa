import { createSlice } from '@reduxjs/toolkit';
import { request } from '@/core/request';
import type { StatusType } from '@/core/StatusType';
import type { MarketingBanner } from '../model/MarketingBanner';

interface Banners {
  items: MarketingBanner[];
  status: StatusType;
  error?: string;
}

const initialState: Banners = { items: [], status: 'IDLE' };
const { pending, resolved, rejected } = request<Banners>({ status: 'status' });

/** The marketing banners at the top of the home. */
export const BannerSlice = createSlice({
  name: 'BannerReducer',
  initialState,
  reducers: {
    requestGetBanner: pending(),
    getBannerSuccess: resolved((state, items: MarketingBanner[]) => {
      state.items = items;
    }),
    getBannerFailure: rejected(),
  },
  selectors: { banners: (state) => state.items, status: (state) => state.status },
});

export const BannerSelectors = BannerSlice.selectors;
