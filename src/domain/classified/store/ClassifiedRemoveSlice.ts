import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { fieldsOf } from '@/core/fieldsOf';
import { request, requestAt } from '@/core/request';
import type { StatusType } from '@/core/StatusType';
import type { Classified } from '../model/records/Classified';
import type { NewClassified } from '../model/records/NewClassified';

type RemovedClassified = Partial<Classified> | NewClassified;

interface ClassifiedRemove {
  classified?: RemovedClassified;
  error?: string;
  statusType: StatusType;
}

type Removal = { classified: RemovedClassified };
type About = { uuid: string };

const initialState: ClassifiedRemove = { statusType: 'IDLE' };
const { pending, isPending } = request<ClassifiedRemove>();
// The late answer about an ad whose screen was closed must not pass for that of the ad held since.
const { resolved, rejected } = requestAt(
  (state: ClassifiedRemove, { uuid }: About) => (state.classified && state.classified.uuid !== uuid ? [] : [state]),
  { clearedBy: [] },
);

const asked = pending<Removal>((state, { classified }) => {
  if (state.classified?.uuid !== classified.uuid) delete state.classified;
});

/** The ad that its owner is taking offline or deleting. The screens that do so take it from here. */
export const ClassifiedRemoveSlice = createSlice({
  name: 'ClassifiedRemove',
  initialState,
  reducers: {
    clean: () => initialState,
    /** Starts afresh: the outcome of an earlier removal that no screen followed would pass for this ad's. */
    setClassified: (_state, { payload: { classified } }: PayloadAction<Removal>): ClassifiedRemove => ({
      ...initialState,
      classified,
    }),
    deleteClassifiedRequest: asked,
    unpublishClassifiedRequest: asked,
    requestSuccess: resolved((state, { classified }: About & Partial<Removal>) => {
      state.classified = classified;
    }),
    requestFailure: rejected(),
  },
  selectors: { ...fieldsOf<ClassifiedRemove>()('classified', 'error', 'statusType'), isFetching: isPending },
});

export const ClassifiedRemoveSelectors = ClassifiedRemoveSlice.selectors;
