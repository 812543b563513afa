import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { fieldsOf } from '@/core/fieldsOf';
import { request } from '@/core/request';
import type { StatusType } from '@/core/StatusType';
import type { Credentials } from '../model/SignInMethod';

interface Names {
  firstName: string;
  lastName: string;
}

interface Signup extends Names {
  email: string;
  /** Held until the account exists, so that a failed attempt can be sent again. Never persisted. */
  password?: string;
  /** "YYYY-MM-DD" */
  birthdate?: string;
  /** What the names' step was left with, submitted or not. */
  typedNames?: Names;
  /** That of an attempt which told of no new account, and may have made it all the same. */
  possibleAccount?: Credentials;
  /** It exists, and couldn't be entered. */
  isSignInNeeded?: boolean;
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
    /** The next newcomer on this phone finds nothing of the last one's. */
    start: () => initialState,
    keepTypedNames(state, { payload }: PayloadAction<Names>) {
      state.typedNames = payload;
    },
    setFullname(state, { payload }: PayloadAction<Names>) {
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

    request: pending((state) => {
      delete state.isSignInNeeded;
    }),
    accountMayExist(state, { payload }: PayloadAction<Credentials>) {
      state.possibleAccount = payload;
    },
    askForSignIn(state) {
      state.isSignInNeeded = true;
    },
    success: resolved((state) => {
      delete state.password;
      delete state.possibleAccount;
    }),
    failure: rejected((text: string) => text),
  },
  selectors: {
    ...fieldsOf<Signup>()('birthdate', 'email', 'firstName', 'lastName', 'password', 'statusText', 'statusType'),
    ...fieldsOf<Signup>()('isSignInNeeded', 'possibleAccount', 'typedNames'),
    isFetching: isPending,
  },
});

export const SignupSelectors = SignupSlice.selectors;
