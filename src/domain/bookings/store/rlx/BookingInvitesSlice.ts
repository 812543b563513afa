import { createSelector, createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { Problem } from '@/core/ApiResponse';
import { fieldsOf } from '@/core/fieldsOf';
import { request, requestAt } from '@/core/request';
import type { StatusType } from '@/core/StatusType';
import type { PendingBookingInvite } from '@/services/vacation/vacationAnswers';

interface BookingInvites {
  /** Those that the member has received. */
  byId: Record<string, PendingBookingInvite>;
  status: StatusType;
  /** Of the last one that the member sent. */
  createStatus: StatusType;
  invitedId?: string;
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
const fields = { status: 'createStatus', error: 'createError' } as const;
const creation = request<BookingInvites>(fields);
type ToGuest = Pick<Invite, 'tenantId'>;
/** An invitation outlives its sheet, which may be open for another guest by then. */
const answer = requestAt(
  (state: BookingInvites, { tenantId }: ToGuest) => (state.invitedId === tenantId ? [state] : []),
  fields,
);

const createStatus = (state: BookingInvites, tenantId?: string) =>
  state.invitedId === tenantId ? state.createStatus : 'IDLE';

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

    createBookingInviteRequest: creation.pending((state, { tenantId }: Invite) => {
      state.invitedId = tenantId;
    }),
    setBookingInviteSuccess: answer.resolved(),
    setBookingInviteError: answer.rejected(({ error }: ToGuest & { error: Problem }) => error),
  },
  selectors: {
    ...fieldsOf<BookingInvites>()('status'),
    all: createSelector([(state: BookingInvites) => state.byId], (byId) => Object.values(byId)),
    createStatus,
    isCreationInProgress: (state, tenantId?: string) => createStatus(state, tenantId) === 'PENDING',
  },
});

export const BookingInvitesSelectors = BookingInvitesSlice.getSelectors(
  (state: { rlx: { BookingInvites: BookingInvites } }) => state.rlx.BookingInvites,
);
