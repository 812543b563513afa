import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { fieldsOf } from '@/core/fieldsOf';
import { request } from '@/core/request';
import type { StatusType } from '@/core/StatusType';
import type { Classified } from '../model/records/Classified';
import type { NewClassified } from '../model/records/NewClassified';

type RemovedClassified = Partial<Classified> | NewClassified;

interface ClassifiedRemove {
  classified?: RemovedClassified;
  error?: string;
  statusType: StatusType;
  /** The ad whose removal was asked for last. */
  askedFor?: string;
}

type Removal = { classified: RemovedClassified };
type AdKey = { uuid: string };

const initialState: ClassifiedRemove = { statusType: 'IDLE' };
const { pending, resolved, rejected, isPending, isPendingFor } = request<ClassifiedRemove, Partial<Removal & AdKey>>({
  ownerOf: ({ uuid, classified }) => uuid ?? classified?.uuid,
});

const startRemoval = pending<Removal>((state, { classified }) => {
  if (state.classified?.uuid !== classified.uuid) delete state.classified;
});

/** The ad that its owner is taking offline or deleting. The screens that do so take it from here. */
export const ClassifiedRemoveSlice = createSlice({
  name: 'ClassifiedRemove',
  initialState,
  reducers: {
    /** A removal that is still on its way is remembered: who opens its screen again waits for that one. */
    clean: ({ statusType, askedFor }): ClassifiedRemove =>
      statusType === 'PENDING' ? { statusType, askedFor } : initialState,
    /** Starts afresh: the outcome of another removal would pass for this ad's. */
    setClassified: (state, { payload: { classified } }: PayloadAction<Removal>): ClassifiedRemove => ({
      ...(isPendingFor(state, classified.uuid) ? state : initialState),
      classified,
    }),
    deleteClassifiedRequest: startRemoval,
    unpublishClassifiedRequest: startRemoval,
    requestSuccess: resolved<AdKey & Partial<Removal>>((state, { classified }) => {
      state.classified = classified;
    }),
    requestFailure: rejected<AdKey & { error: string }>(({ error }) => error),
  },
  selectors: { ...fieldsOf<ClassifiedRemove>()('classified', 'statusType'), isFetching: isPending },
});

export const ClassifiedRemoveSelectors = ClassifiedRemoveSlice.selectors;
