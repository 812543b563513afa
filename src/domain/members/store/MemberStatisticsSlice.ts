/*
 * Holds the statistics of members by member id, each with the status of its own request. A request
 * empties the entry, a success fills it, and a failure leaves it without statistics.
 */
import { createSlice } from '@reduxjs/toolkit';
import { entryIn } from '@/core/entryIn';
import { requestAt } from '@/core/request';
import type { StatusType } from '@/core/StatusType';

interface Entry {
  status?: StatusType;
  error?: string;
  /** As the service sends it. */
  item?: unknown;
}

type MemberKey = { memberId: string };

const initialState = { byId: {} as Record<string, Entry> };

const { pending, resolved, rejected } = requestAt(
  ({ byId }: typeof initialState, { memberId }: MemberKey) => [entryIn(byId, memberId)],
  { status: 'status', clearedBy: ['RESOLVED'] },
);

export const MemberStatisticsSlice = createSlice({
  name: 'MemberStatistics',
  initialState,
  reducers: {
    request: pending((entry) => {
      // Earlier figures go as soon as new ones are asked for, so a screen can't show them as
      // current while loading or after a failure.
      entry.item = undefined;
    }),
    success: resolved((entry, { statistics }: MemberKey & { statistics: unknown }) => {
      entry.item = statistics;
    }),
    error: rejected(),
  },
  selectors: {
    // Undefined for a member who was never asked for, as well as while loading.
    selectItemById: ({ byId }, memberId: string) => byId[memberId]?.item,
    selectStatusById: ({ byId }, memberId: string) => byId[memberId]?.status,
  },
});

/** @public */
export const MemberStatisticsSelectors = MemberStatisticsSlice.selectors;
