import { createSlice } from '@reduxjs/toolkit';
import type { Problem } from '@/core/ApiResponse';
import { fieldsOf } from '@/core/fieldsOf';
import { request } from '@/core/request';
import type { StatusType } from '@/core/StatusType';
import type { PreviousProViewsStatsPeriod, ProViewsStatsPeriod } from '../model/statsPeriods';

type Period = ProViewsStatsPeriod | PreviousProViewsStatsPeriod;
type PeriodKey = { period: Period };

type ViewsStatsByPeriod = Partial<Record<Period, number>>;

interface Views {
  /** Each counts from its start until now: a previous period includes the current one. */
  viewsStatsByPeriod: ViewsStatsByPeriod;
  /** Periods load side by side, and `statusType` tells only of the last one to end. */
  hasFailedByPeriod: Partial<Record<Period, boolean>>;
  statusType: StatusType;
  error?: Problem;
}

const initialState: Views = { viewsStatsByPeriod: {}, hasFailedByPeriod: {}, statusType: 'IDLE' };
const { pending, resolved, rejected } = request<Views>({ clearedBy: ['PENDING'] });
const rejectViews = rejected<PeriodKey & { error?: Problem }>(({ error }) => error);

/** The unique visits of all a professional's ads. */
export const ProViewsStatsSlice = createSlice({
  name: 'ProViewsStatsSlice',
  initialState,
  reducers: {
    getProViewsStatsRequest: pending((state, { period }: PeriodKey & { proProfileId: string; since: string }) => {
      delete state.hasFailedByPeriod[period];
    }),
    getProViewsStatsSuccess: resolved((state, { period, stats }: PeriodKey & { stats: number }) => {
      state.viewsStatsByPeriod[period] = stats;
    }),
    getProViewsStatsFailure(state, action: Parameters<typeof rejectViews>[1]) {
      rejectViews(state, action);
      state.hasFailedByPeriod[action.payload.period] = true;
    },
  },
  selectors: {
    ...fieldsOf<Views>()('viewsStatsByPeriod', 'hasFailedByPeriod', 'error'),
    status: (state) => state.statusType,
  },
});

export const ProViewsStatsSelectors = ProViewsStatsSlice.selectors;
