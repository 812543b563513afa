import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { Problem } from '@/core/ApiResponse';
import { entryIn, heldIn } from '@/core/entryIn';
import { fieldsOf } from '@/core/fieldsOf';
import { request, requestAt } from '@/core/request';
import type { StatusType } from '@/core/StatusType';
import type { BoosterPack } from '../model/BoosterPack';
import type { ClassifiedBoosterStatus, PushUp } from '../model/ClassifiedBoosterStatus';

type OfAd = { classifiedUuid: string };
type OfAds = { classifiedUuids: string[] };
type Order = { pushUp: PushUp; profileId: string };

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

const packs = request<Boosters>();
const boost = requestAt(
  ({ boostByClassified }: Boosters, about: OfAd | Order) => [
    entryIn(boostByClassified, ('pushUp' in about ? about.pushUp : about).classifiedUuid),
  ],
  { status: 'status' },
);

function forgetOutcome({ boostByClassified }: Boosters, { payload }: PayloadAction<OfAd>) {
  Object.assign(entryIn(boostByClassified, payload.classifiedUuid), { status: 'IDLE', error: undefined });
}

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
    getProBoosterPacksRequest: packs.pending(),
    getProBoosterPacksSuccess: packs.resolved((state, { items }: { items: BoosterPack[] }) => {
      state.boosterPacks = items;
    }),
    getProBoosterPacksFailure: packs.rejected(),

    boostClassifiedPost: boost.pending<Order>(),
    boostClassifiedSuccess: boost.resolved<OfAd>(),
    boostClassifiedFailure: boost.rejected<OfAd & { error?: Problem }>(({ error }) => error),
    boostClassifiedResetSuccess: forgetOutcome,
    boostClassifiedResetFailure: forgetOutcome,

    boostHistoryClassifiedRequest(state, { payload }: PayloadAction<OfAds>) {
      markHistories(state, payload.classifiedUuids, 'PENDING');
    },
    boostHistoryClassifiedSuccess(state, { payload }: PayloadAction<{ items: Boosters['boostHistoryByClassified'] }>) {
      state.boostHistoryByClassified = { ...state.boostHistoryByClassified, ...payload.items };
      markHistories(state, Object.keys(payload.items), 'RESOLVED');
    },
    boostHistoryClassifiedFailure(state, { payload }: PayloadAction<OfAds & { error?: Problem }>) {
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
    boostClassified: (state, uuid?: string) => heldIn(state.boostByClassified, uuid),
    boostHistory: (state, uuid?: string) => heldIn(state.boostHistoryByClassified, uuid),
  },
});

export const ProBoosterPacksSelectors = ProBoosterPacksSlice.selectors;
