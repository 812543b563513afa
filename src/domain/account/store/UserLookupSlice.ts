import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { Problem, Violation } from '@/core/ApiResponse';
import { fieldsOf } from '@/core/fieldsOf';
import type { StatusType } from '@/core/StatusType';

const ALREADY_USED = 'urn:uuid:c7551b9a-99e2-4395-8926-85455ba54b06';

interface UserLookup {
  statusType: StatusType;
  /** The address last checked. */
  userEmail?: string;
  isExistingMember?: boolean;
}

const initialState: UserLookup = { statusType: 'IDLE' };

const isEmailTaken = ({ propertyPath, type }: Violation) => propertyPath === 'email' && type === ALREADY_USED;

/** Whether a sign-up was refused because its address is a member's. */
export const saysEmailTaken = (problem?: Problem) => problem?.violations?.some(isEmailTaken) ?? false;

/** Whether an address is a member's already. The platform only tells by refusing a trial sign-up. */
export const UserLookupSlice = createSlice({
  name: 'userLookup',
  initialState,
  reducers: {
    checkUserEmail: (_state, { payload }: PayloadAction<{ mail: string }>): UserLookup => ({
      statusType: 'PENDING',
      userEmail: payload.mail,
    }),
    checkUserEmailSuccess(state, { payload }: PayloadAction<{ errors: Problem }>) {
      state.statusType = 'RESOLVED';
      state.isExistingMember = saysEmailTaken(payload.errors);
    },
    checkUserEmailFailure(state) {
      state.statusType = 'REJECTED';
      state.isExistingMember = false;
    },
  },
  selectors: {
    ...fieldsOf<UserLookup>()('isExistingMember', 'statusType', 'userEmail'),
    isFetching: (state) => state.statusType === 'PENDING',
  },
});

export const UserLookupSelectors = UserLookupSlice.selectors;
