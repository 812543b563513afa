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
  /** Whom it invites, and to which rental. */
  askedFor?: string;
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

type InviteKey = Pick<Invite, 'classifiedId' | 'tenantId'>;
/** An invitation outlives its sheet, which may be open for another guest or another rental by then. */
export const inviteKeyOf = ({ classifiedId, tenantId }: InviteKey) => `${classifiedId} ${tenantId}`;

const { pending, resolved, rejected, statusFor } = request<BookingInvites, InviteKey>({
  status: 'createStatus',
  error: 'createError',
  ownerOf: inviteKeyOf,
});
const createStatus = (state: BookingInvites, invite: InviteKey) => statusFor(state, inviteKeyOf(invite));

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

    createBookingInviteRequest: pending<Invite>(),
    setBookingInviteSuccess: resolved(),
    setBookingInviteError: rejected(),
  },
  selectors: {
    ...fieldsOf<BookingInvites>()('status'),
    all: createSelector([(state: BookingInvites) => state.byId], (byId) => Object.values(byId)),
    createStatus,
  },
});

export const BookingInvitesSelectors = BookingInvitesSlice.getSelectors(
  (state: { rlx: { BookingInvites: BookingInvites } }) => state.rlx.BookingInvites,
);
