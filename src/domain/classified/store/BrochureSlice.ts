import { createSlice } from '@reduxjs/toolkit';
import type { Problem } from '@/core/ApiResponse';
import { fieldsOf } from '@/core/fieldsOf';
import { request } from '@/core/request';
import type { StatusType } from '@/core/StatusType';

interface Brochure {
  statusType: StatusType;
  errors?: Problem;
}

const initialState: Brochure = { statusType: 'IDLE' };
const { pending, resolved, rejected, isPending } = request<Brochure>({ error: 'errors' });

/** The request for the brochure of a real-estate company's ad. */
export const BrochureSlice = createSlice({
  name: 'Brochure',
  initialState,
  reducers: {
    requestBrochure: pending<{ uuid: string; email: string; phone: string }>(),
    success: resolved(),
    failure: rejected(({ errors }: { errors?: Problem }) => errors),
    clean: () => initialState,
  },
  selectors: { ...fieldsOf<Brochure>()('errors', 'statusType'), isFetching: isPending },
});

export const BrochureSelectors = BrochureSlice.selectors;
