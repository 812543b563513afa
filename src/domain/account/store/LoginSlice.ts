import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { fieldsOf } from '@/core/fieldsOf';
import type { AuthenticationMethod } from '@/core/member/CurrentUserSlice';
import { request } from '@/core/request';
import type { StatusType } from '@/core/StatusType';
import { apiT } from '@/services/texts';
import { methodTypeOf, type Provider, type SignInMethod } from '../model/SignInMethod';

interface Login {
  statusType: StatusType;
  error?: string;
  /** Of the attempt under way, or of the one that has just failed. */
  methodType?: AuthenticationMethod;
}

const initialState: Login = { statusType: 'IDLE' };
const { pending, resolved, rejected, isPending } = request<Login>();

// Each request carries its method to the worker. A password goes no further: the slice never holds it.
const startSignIn = pending<SignInMethod>((state, method) => {
  state.methodType = methodTypeOf(method);
});
const startWithProvider = (provider: Provider) => ({
  prepare: () => ({ payload: { provider } }),
  reducer: startSignIn,
});

const endSignIn = resolved((state) => {
  state.methodType = undefined;
});

/** The sign-in in progress, or the "refresh" by which a signed-in member confirms who they are. */
export const LoginSlice = createSlice({
  name: 'Login',
  initialState,
  reducers: {
    request: startSignIn,
    requestAppleSignIn: startWithProvider('apple'),
    requestFacebookSignIn: startWithProvider('facebook'),
    requestGoogleSignIn: startWithProvider('google'),
    success: endSignIn,

    requestRefresh: startSignIn,
    requestRefreshAppleSignIn: startWithProvider('apple'),
    requestRefreshFacebookSignIn: startWithProvider('facebook'),
    requestRefreshGoogleSignIn: startWithProvider('google'),
    refreshSuccess: endSignIn,

    requestImpersonateLogin(_state, _: PayloadAction<{ vanity: string; appToken: string; uniqueDeviceId: string }>) {},

    failure: {
      prepare: (text?: string) => ({ payload: text || apiT('errors.default') }),
      reducer: rejected((text: string) => text),
    },
    /** Also stops the worker of the attempt under way. */
    cancel: () => initialState,
    reset: () => initialState,
  },
  selectors: {
    ...fieldsOf<Login>()('error', 'methodType', 'statusType'),
    isFetching: isPending,
    methodFetching: (state) => (isPending(state) ? state.methodType : undefined),
  },
});

export const LoginSelectors = LoginSlice.selectors;
