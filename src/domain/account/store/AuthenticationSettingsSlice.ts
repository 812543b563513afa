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
const read = request<Settings>({ status: 'getSettingsStatusType', error: 'getSettingsStatusText', none: '' });
const change = request<Settings>({ status: 'setSettingsStatusType', error: 'setSettingsStatusText', none: '' });
const textOf = ({ error }: { error: string }) => error;

/** The member's addresses, password and providers at the identity server. All changes share one status. */
export const AuthenticationSettingsSlice = createSlice({
  name: 'AuthenticationSettings',
  initialState,
  reducers: {
    getSettingsRequest: read.pending(),
    getSettingsSuccess: read.resolved<AuthenticationSettings>((state, settings) => {
      state.settings = settings;
    }),
    getSettingsFailure: read.rejected(textOf),

    linkOIDCRequest: change.pending<{ provider: Provider }>(),
    unlinkOIDCRequest: change.pending<{ provider: Provider }>(),
    addEmailRequest: change.pending<{ email: string }>(),
    deleteEmailRequest: change.pending<{ email: string }>(),
    changePasswordRequest: change.pending<{ password: string }>(),
    setSettingsSuccess: change.resolved(),
    setSettingsFailure: change.rejected(textOf),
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
    isFetching: read.isPending,
    isSending: change.isPending,
  },
});

export const AuthenticationSettingsSelectors = AuthenticationSettingsSlice.selectors;
