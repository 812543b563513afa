import { createSelector, createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { Problem } from '@/core/ApiResponse';
import { fieldsOf } from '@/core/fieldsOf';
import { request } from '@/core/request';
import type { StatusType } from '@/core/StatusType';
import type { PendingBookingInvite } from '@/services/vacation/vacationAnswers';

interface BookingInvites {
  /** Those that the member has received. */
  byId: Record<string, PendingBookingInvite>;
  status: StatusType;
  /** Of the last one that the member sent. */
  createStatus: StatusType;
  createError?: Problem;
}

interface Invite {
  classifiedId: string;
  /** The first and the last night, "yyyy-MM-dd". */
  start: string;
  end: string;
  tenantId: string;
}

const initialState: BookingInvites = { byId: {}, status: 'IDLE', createStatus: 'IDLE' };
const creation = request<BookingInvites>({ status: 'createStatus', error: 'createError' });

export const BookingInvitesSlice = createSlice({
  name: 'BookingInvites',
  initialState,
  reducers: {
    requestPendingBookingInvites(state) {
      state.status = 'PENDING';
    },
    fetchPendingBookingInvitesSuccess(state, { payload }: PayloadAction<PendingBookingInvite[]>) {
      state.byId = Object.fromEntries(payload.map((invite) => [invite.id, invite]));
      state.status = 'RESOLVED';
    },
    fetchPendingBookingInvitesError(state) {
      state.status = 'REJECTED';
    },

    createBookingInviteRequest: creation.pending<Invite>(),
    setBookingInviteSuccess: creation.resolved(),
    setBookingInviteError: creation.rejected(({ error }: { error: Problem }) => error),
  },
  selectors: {
    ...fieldsOf<BookingInvites>()('status', 'createStatus'),
    all: createSelector([(state: BookingInvites) => state.byId], (byId) => Object.values(byId)),
    isCreationInProgress: creation.isPending,
  },
});

export const BookingInvitesSelectors = BookingInvitesSlice.getSelectors(
  (state: { rlx: { BookingInvites: BookingInvites } }) => state.rlx.BookingInvites,
);
