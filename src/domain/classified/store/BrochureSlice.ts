import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { Problem } from '@/core/ApiResponse';
import { entryIn, findEntry } from '@/core/entryIn';
import { requestAt } from '@/core/request';
import type { StatusType } from '@/core/StatusType';

interface Entry {
  statusType?: StatusType;
  errors?: Problem;
}

type Brochures = Record<string, Entry>;
type AdKey = { uuid: string };

const initialState: Brochures = {};
// One ad's page may lie over another's, each with its form.
const { pending, resolved, rejected } = requestAt((state: Brochures, { uuid }: AdKey) => [entryIn(state, uuid)], {
  error: 'errors',
});

/** The requests for the brochures of real-estate companies, by their ad. */
export const BrochureSlice = createSlice({
  name: 'Brochure',
  initialState,
  reducers: {
    requestBrochure: pending<AdKey & { email: string; phone: string }>(),
    success: resolved(),
    failure: rejected(({ errors }: AdKey & { errors?: Problem }) => errors),
    clean(state, { payload: { uuid } }: PayloadAction<AdKey>) {
      delete state[uuid];
    },
  },
  selectors: {
    statusType: (state, uuid: string | undefined) => findEntry(state, uuid)?.statusType,
    errors: (state, uuid: string | undefined) => findEntry(state, uuid)?.errors,
  },
});

export const BrochureSelectors = BrochureSlice.selectors;
