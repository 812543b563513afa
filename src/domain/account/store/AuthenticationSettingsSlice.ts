import { createSelector, createSlice } from '@reduxjs/toolkit';
import { fieldsOf } from '@/core/fieldsOf';
import { request } from '@/core/request';
import type { StatusType } from '@/core/StatusType';
import { addressesOf, type AuthenticationSettings } from '../model/AuthenticationSettings';
import type { Provider } from '../model/SignInMethod';

interface Settings {
  settings?: AuthenticationSettings;
  getSettingsStatusText: string;
  getSettingsStatusType: StatusType;
  setSettingsStatusText: string;
  setSettingsStatusType: StatusType;
}

const initialState: Settings = {
  getSettingsStatusText: '',
  getSettingsStatusType: 'IDLE',
  setSettingsStatusText: '',
  setSettingsStatusType: 'IDLE',
};
const loadRequest = request<Settings>({ status: 'getSettingsStatusType', error: 'getSettingsStatusText', none: '' });
const changeRequest = request<Settings>({ status: 'setSettingsStatusType', error: 'setSettingsStatusText', none: '' });
const textOf = ({ error }: { error: string }) => error;

/** The member's addresses, password and providers at the identity server. All changes share one status. */
export const AuthenticationSettingsSlice = createSlice({
  name: 'AuthenticationSettings',
  initialState,
  reducers: {
    getSettingsRequest: loadRequest.pending(),
    getSettingsSuccess: loadRequest.resolved<AuthenticationSettings>((state, settings) => {
      state.settings = settings;
    }),
    getSettingsFailure: loadRequest.rejected(textOf),

    linkOIDCRequest: changeRequest.pending<{ provider: Provider }>(),
    unlinkOIDCRequest: changeRequest.pending<{ provider: Provider }>(),
    addEmailRequest: changeRequest.pending<{ email: string }>(),
    deleteEmailRequest: changeRequest.pending<{ email: string }>(),
    changePasswordRequest: changeRequest.pending<{ password: string }>(),
    setSettingsSuccess: changeRequest.resolved(),
    setSettingsFailure: changeRequest.rejected(textOf),
    clearSetSettingsStatus(state) {
      state.setSettingsStatusType = 'IDLE';
    },
  },
  selectors: {
    ...fieldsOf<Settings>()(
      'settings',
      'getSettingsStatusText',
      'getSettingsStatusType',
      'setSettingsStatusText',
      'setSettingsStatusType',
    ),
    emailsList: createSelector([(state: Settings) => state.settings], addressesOf),
    isFetching: loadRequest.isPending,
    isSending: changeRequest.isPending,
  },
});

export const AuthenticationSettingsSelectors = AuthenticationSettingsSlice.selectors;
