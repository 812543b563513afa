import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { fieldsOf } from '@/core/fieldsOf';
import { request } from '@/core/request';
import type { StatusType } from '@/core/StatusType';

interface Signup {
  firstName: string;
  lastName: string;
  email: string;
  /** Held until the account exists, so that a failed attempt can be sent again. Never persisted. */
  password?: string;
  /** "YYYY-MM-DD" */
  birthdate?: string;
  statusType: StatusType;
  statusText?: string;
}

const initialState: Signup = { firstName: '', lastName: '', email: '', statusType: 'IDLE', statusText: '' };
const { pending, resolved, rejected, isPending } = request<Signup>({ error: 'statusText' });

/** What the steps of the sign-up collect, and the creation of the account. */
export const SignupSlice = createSlice({
  name: 'Signup',
  initialState,
  reducers: {
    setFullname(state, { payload }: PayloadAction<{ firstName: string; lastName: string }>) {
      state.firstName = payload.firstName;
      state.lastName = payload.lastName;
    },
    setEmail(state, { payload }: PayloadAction<{ email: string }>) {
      state.email = payload.email;
    },
    setPassword(state, { payload }: PayloadAction<{ password?: string }>) {
      state.password = payload.password;
    },
    setBirthdate(state, { payload }: PayloadAction<{ birthdate: string }>) {
      state.birthdate = payload.birthdate;
    },

    request: pending(),
    success: resolved((state) => {
      delete state.password;
    }),
    failure: rejected((text: string) => text),
  },
  selectors: {
    ...fieldsOf<Signup>()('birthdate', 'email', 'firstName', 'lastName', 'password', 'statusText', 'statusType'),
    isFetching: isPending,
  },
});

export const SignupSelectors = SignupSlice.selectors;
