import { createSlice } from '@reduxjs/toolkit';
import { fieldsOf } from '@/core/fieldsOf';

interface TenantPackState {
  /** The member has paid for the pack. Only their record tells whether the service has activated it. */
  isPaid: boolean;
}

const initialState: TenantPackState = { isPaid: false };

export const TenantPackSlice = createSlice({
  name: 'TenantPack',
  initialState,
  reducers: { tenantPackPaid: () => ({ isPaid: true }) },
  selectors: fieldsOf<TenantPackState>()('isPaid'),
});

export const TenantPackSelectors = TenantPackSlice.selectors;
