import { createSlice } from '@reduxjs/toolkit';
import { request } from '@/core/request';
import type { StatusType } from '@/core/StatusType';

interface Counters {
  /** As the platform counts them. The conversation list has a count of its own. */
  nbUnreadMessages?: number | null;
  nbPendingSponsorships?: number | null;
}

type State = Counters & { statusType: StatusType; error?: string };

const initialState: State = { nbUnreadMessages: 0, nbPendingSponsorships: 0, statusType: 'IDLE' };

const { pending, resolved, rejected } = request<State>();

/** The counters behind the tab bar's dots and the icon's badge. */
export const NotificationSlice = createSlice({
  name: 'Notification',
  initialState,
  reducers: {
    requestUpdate: pending(),
    updateSuccess: resolved((state, counters: Counters) => {
      state.nbUnreadMessages = counters.nbUnreadMessages;
      state.nbPendingSponsorships = counters.nbPendingSponsorships;
    }),
    updateFailure: rejected((text: string) => text),
  },
  selectors: {
    nbUnreadMessages: (state) => state.nbUnreadMessages || 0,
    nbPendingSponsorships: (state) => state.nbPendingSponsorships || 0,
  },
});

export const NotificationSelectors = NotificationSlice.selectors;
