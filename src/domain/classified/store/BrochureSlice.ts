import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { Problem } from '@/core/ApiResponse';
import { entryIn, findEntry } from '@/core/entryIn';
import { requestAt } from '@/core/request';
import type { StatusType } from '@/core/StatusType';

interface Entry {
  statusType?: StatusType;
  errors?: Problem;
  /** The form was closed before the answer came, and can't show it. */
  isLeft?: boolean;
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
    /** The form opens: what ended at an earlier opening is over, and what is still on its way is awaited here. */
    clean(state, { payload: { uuid } }: PayloadAction<AdKey>) {
      if (findEntry(state, uuid)?.statusType === 'PENDING') state[uuid].isLeft = false;
      else delete state[uuid];
    },
    leave(state, { payload: { uuid } }: PayloadAction<AdKey>) {
      const entry = findEntry(state, uuid);
      if (entry) entry.isLeft = true;
    },
  },
  selectors: {
    statusType: (state, uuid: string | undefined) => findEntry(state, uuid)?.statusType,
    errors: (state, uuid: string | undefined) => findEntry(state, uuid)?.errors,
    isLeft: (state, uuid: string) => !!findEntry(state, uuid)?.isLeft,
  },
});

export const BrochureSelectors = BrochureSlice.selectors;
