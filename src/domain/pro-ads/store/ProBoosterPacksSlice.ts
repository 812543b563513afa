/*
 * Holds three things side by side: the packs with their single request status, the outcome of the
 * latest boost order for each ad, and each ad's push-up history with separate maps for status and
 * error. Packs and orders go through the shared request helpers, while histories are asked for in
 * batches and their reducers write the maps directly. An order's success does not touch the
 * history it has changed, so that has to be requested again.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { Problem } from '@/core/ApiResponse';
import { entryIn, findEntry } from '@/core/entryIn';
import { fieldsOf } from '@/core/fieldsOf';
import { request, requestAt } from '@/core/request';
import type { StatusType } from '@/core/StatusType';
import type { BoosterPack } from '../model/BoosterPack';
import type { ClassifiedBoosterStatus, PushUp } from '../model/ClassifiedBoosterStatus';

type AdKey = { classifiedUuid: string };
type AdKeys = { classifiedUuids: string[] };
type BoostOrder = { pushUp: PushUp; profileId: string };

/** All maps are by the ad's uuid. */
interface Boosters {
  boosterPacks: BoosterPack[];
  statusType: StatusType;
  error?: Problem;
  boostByClassified: Record<string, { status?: StatusType; error?: Problem }>;
  boostHistoryByClassified: Record<string, ClassifiedBoosterStatus>;
  boostHistoryByClassifiedStatus: Record<string, StatusType>;
  boostHistoryByClassifiedError: Record<string, Problem | undefined>;
}

const initialState: Boosters = {
  boosterPacks: [],
  statusType: 'IDLE',
  boostByClassified: {},
  boostHistoryByClassified: {},
  boostHistoryByClassifiedStatus: {},
  boostHistoryByClassifiedError: {},
};

const packsRequest = request<Boosters>();
/**
 * An order carries the ad's uuid inside its push-up, its outcomes carry it at the top. Both shapes
 * must lead to the same entry, or an outcome would leave the pending one as it was.
 */
const boostRequest = requestAt(
  ({ boostByClassified }: Boosters, about: AdKey | BoostOrder) => [
    entryIn(boostByClassified, ('pushUp' in about ? about.pushUp : about).classifiedUuid),
  ],
  { status: 'status' },
);

/**
 * Serves both reset actions. The entry stays in the map and goes back to idle, and other ads'
 * entries are left alone.
 */
function forgetOutcome({ boostByClassified }: Boosters, { payload }: PayloadAction<AdKey>) {
  Object.assign(entryIn(boostByClassified, payload.classifiedUuid), { status: 'IDLE', error: undefined });
}

/**
 * Builds a new map in which the given uuids share one value and the rest keep theirs: from `a`
 * resolved, marking `a` and `b` as pending gives both as pending. With no uuids the result is an
 * equal copy.
 */
const withEach = <Value>(map: Record<string, Value>, uuids: string[], value: Value) => ({
  ...map,
  ...Object.fromEntries(uuids.map((uuid) => [uuid, value])),
});

function markHistories(state: Boosters, uuids: string[], status: StatusType) {
  state.boostHistoryByClassifiedStatus = withEach(state.boostHistoryByClassifiedStatus, uuids, status);
}

/** The packs on sale, and each ad's push-ups. The stock of boosters is among the profile's options. */
export const ProBoosterPacksSlice = createSlice({
  name: 'ProBoosterPacksSlice',
  initialState,
  reducers: {
    getProBoosterPacksRequest: packsRequest.pending(),
    getProBoosterPacksSuccess: packsRequest.resolved((state, { items }: { items: BoosterPack[] }) => {
      // The list is replaced, not merged, so a pack absent from the answer disappears.
      state.boosterPacks = items;
    }),
    getProBoosterPacksFailure: packsRequest.rejected(),

    boostClassifiedPost: boostRequest.pending<BoostOrder>(),
    boostClassifiedSuccess: boostRequest.resolved<AdKey>(),
    boostClassifiedFailure: boostRequest.rejected<AdKey & { error?: Problem }>(({ error }) => error),
    boostClassifiedResetSuccess: forgetOutcome,
    boostClassifiedResetFailure: forgetOutcome,

    // Records already held stay in place while a newer reading is under way; only the status
    // changes.
    boostHistoryClassifiedRequest(state, { payload }: PayloadAction<AdKeys>) {
      markHistories(state, payload.classifiedUuids, 'PENDING');
    },
    // The uuids to mark are taken from the keys of the answer, as the payload does not repeat
    // those that were asked for. Records of other ads are kept.
    boostHistoryClassifiedSuccess(state, { payload }: PayloadAction<{ items: Boosters['boostHistoryByClassified'] }>) {
      state.boostHistoryByClassified = { ...state.boostHistoryByClassified, ...payload.items };
      markHistories(state, Object.keys(payload.items), 'RESOLVED');
    },
    // A failure has no records to name its ads, so it must bring their uuids. All of them get the
    // same error, and what was read earlier survives.
    boostHistoryClassifiedFailure(state, { payload }: PayloadAction<AdKeys & { error?: Problem }>) {
      const { classifiedUuids, error } = payload;
      markHistories(state, classifiedUuids, 'REJECTED');
      state.boostHistoryByClassifiedError = withEach(state.boostHistoryByClassifiedError, classifiedUuids, error);
    },
  },
  selectors: {
    ...fieldsOf<Boosters>()(
      'boosterPacks',
      'error',
      'boostHistoryByClassified',
      'boostHistoryByClassifiedStatus',
      'boostHistoryByClassifiedError',
    ),
    status: (state) => state.statusType,
    boostClassified: (state, uuid?: string) => findEntry(state.boostByClassified, uuid),
    boostHistory: (state, uuid?: string) => findEntry(state.boostHistoryByClassified, uuid),
  },
});

export const ProBoosterPacksSelectors = ProBoosterPacksSlice.selectors;
