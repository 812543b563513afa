import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { Problem } from '@/core/ApiResponse';
import { entryIn, heldIn } from '@/core/entryIn';
import { requestAt } from '@/core/request';
import type { StatusType } from '@/core/StatusType';

interface Entry {
  statusType?: StatusType;
  errors?: Problem;
}

type Brochures = Record<string, Entry>;
type OfAd = { uuid: string };

const initialState: Brochures = {};
// One ad's page may lie over another's, each with its form.
const { pending, resolved, rejected } = requestAt((state: Brochures, { uuid }: OfAd) => [entryIn(state, uuid)], {
  error: 'errors',
});

/** The requests for the brochures of real-estate companies, by their ad. */
export const BrochureSlice = createSlice({
  name: 'Brochure',
  initialState,
  reducers: {
    requestBrochure: pending<OfAd & { email: string; phone: string }>(),
    success: resolved(),
    failure: rejected(({ errors }: OfAd & { errors?: Problem }) => errors),
    clean(state, { payload: { uuid } }: PayloadAction<OfAd>) {
      delete state[uuid];
    },
  },
  selectors: {
    statusType: (state, uuid: string | undefined) => heldIn(state, uuid)?.statusType,
    errors: (state, uuid: string | undefined) => heldIn(state, uuid)?.errors,
  },
});

export const BrochureSelectors = BrochureSlice.selectors;
