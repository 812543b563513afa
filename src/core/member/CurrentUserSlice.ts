import { createSelector, createSlice, type Action, type PayloadAction } from '@reduxjs/toolkit';
import { v4 as uuid } from 'uuid';
import type { ProblemCode } from '../ApiResponse';
import { fieldsOf } from '../fieldsOf';
import { mergeStateDeepRight } from '../merge';
import { LEGACY_STATUS_TYPE } from '../StatusType';
import { normalizePerson } from './normalizePerson';
import type { User } from './User';
import { UserHelper } from './UserHelper';

export type AuthenticationMethod = 'password' | 'apple' | 'facebook' | 'google';
export type ContactSource = 'adressBook' | 'facebook' | 'mailBook' | 'invite' | 'gmail' | 'outlook';

interface CurrentUser {
  /** A reconnection or a logout is under way. */
  isFetching: boolean;
  isLoggedIn: boolean;
  /** The outcome of the last logout; empty while one runs. */
  statusType?: LEGACY_STATUS_TYPE | '';
  statusText: string;
  /** Between a restart and the reconnection it holds the vanity alone. */
  item?: Partial<User>;
  progress?: number;
  /** The older credential, sent together with the vanity. */
  appToken?: string;
  sessionToken?: string;
  authenticationMethod?: AuthenticationMethod;
  /** False from sign-up until the onboarding is finished. */
  isOnboarded?: boolean;
  proProfileUuidList?: string[];
  /** `gmailTaken` is the press on Gmail whose token has come. */
  contactSyncTimestamps: Partial<Record<ContactSource | 'gmailTaken', number>>;
  warningTimestamp?: number;
}

/** A time that equals its default means never. */
export const contactSyncTimestampsDefaultValues = { adressBook: 1, facebook: 2, mailBook: 3, invite: 4 };

export const initialState: CurrentUser = {
  isFetching: false,
  isLoggedIn: false,
  statusText: '',
  appToken: '',
  contactSyncTimestamps: contactSyncTimestampsDefaultValues,
};

function writeItem(state: CurrentUser, fields: Partial<User>) {
  return (state.item = mergeStateDeepRight(state.item, fields));
}

const item = (state: CurrentUser) => state.item;
const itemField =
  <Name extends keyof User>(name: Name) =>
  (state: CurrentUser) =>
    state.item?.[name];

export const CurrentUserSlice = createSlice({
  name: 'currentUser',
  initialState,
  reducers: {
    setSessionToken(state, { payload }: PayloadAction<{ sessionToken?: string }>) {
      state.sessionToken = payload.sessionToken;
    },
    setAppToken(state, { payload }: PayloadAction<string | undefined>) {
      state.appToken = payload;
    },
    setAuthenticationMethod(state, { payload }: PayloadAction<AuthenticationMethod>) {
      state.authenticationMethod = payload;
    },
    clearCredentials(state) {
      writeItem(state, { vanity: undefined, uuid: undefined });
      state.appToken = state.sessionToken = state.authenticationMethod = state.isOnboarded = undefined;
    },

    setProfile(state, { payload }: PayloadAction<User>) {
      writeItem(state, payload);
      state.progress = UserHelper.getUserProfileProgress(payload);
    },
    updateProfile(state, { payload }: PayloadAction<Partial<User>>) {
      state.progress = UserHelper.getUserProfileProgress(writeItem(state, payload));
    },
    setProProfileUuidList(state, { payload }: PayloadAction<string[]>) {
      state.proProfileUuidList = payload;
    },
    setAnalyticsId: {
      prepare: (id?: string) => ({ payload: id ?? uuid() }),
      reducer(state, { payload }: PayloadAction<string>) {
        writeItem(state, { analyticsId: payload });
      },
    },
    setTenantPack(state, { payload }: PayloadAction<boolean>) {
      writeItem(state, { isPriorityTenant: payload });
    },
    setContactSyncTimestamps: {
      prepare: (source: ContactSource) => ({ payload: source, meta: { at: Date.now() } }),
      reducer(state, { payload, meta }: PayloadAction<ContactSource, string, { at: number }>) {
        state.contactSyncTimestamps[payload] = meta.at;
      },
    },
    takeGmailToken({ contactSyncTimestamps }) {
      contactSyncTimestamps.gmailTaken = contactSyncTimestamps.gmail;
    },

    /** The payload is the navigation action to follow in place of the default screen. */
    setLoggedIn(state, _: PayloadAction<Action | undefined>) {
      state.isLoggedIn = true;
    },
    setIsOnboarding(state) {
      state.isOnboarded = false;
    },
    setHasDoneOnboarding(state) {
      state.isOnboarded = true;
    },

    tryReconnectRequest() {},
    reconnectRequest(state) {
      state.isFetching = true;
    },
    reconnectSuccess(state) {
      state.isFetching = false;
    },
    reconnectFailure(state, _: PayloadAction<{ problem: ProblemCode }>) {
      state.isFetching = false;
    },

    /** A service has refused the stored session. `sentAt` is when its request left. */
    checkSession(_state, _: PayloadAction<{ url: string; sentAt: number }>) {},

    /** With `logoutAPI: false` the platform isn't told: for a session that it has already ended. */
    logoutRequest(state, _: PayloadAction<{ logoutAPI?: boolean } | undefined>) {
      state.isFetching = true;
      state.statusType = state.statusText = '';
    },
    /** With `isStarting`, the start that found the session refused goes on, and opens a screen by itself. */
    logoutSuccess(state, _: PayloadAction<{ isStarting: true } | undefined>) {
      state.isFetching = state.isLoggedIn = false;
      state.statusType = LEGACY_STATUS_TYPE.SUCCESS;
      state.appToken = state.sessionToken = undefined;
    },
    /** The worker brings the translated text: this room knows no language. */
    logoutFailure(state, { payload }: PayloadAction<{ statusText: string }>) {
      state.isFetching = false;
      state.statusType = LEGACY_STATUS_TYPE.ERROR;
      state.statusText = payload.statusText;
    },

    requestIsEmailVerified() {},
    requestEmailVerification(_state, _: PayloadAction<{ hash: string; token: string }>) {},
    setEmailVerified(state) {
      writeItem(state, { isEmailVerified: true });
    },
  },
  selectors: {
    ...fieldsOf<CurrentUser>()(
      'appToken',
      'authenticationMethod',
      'contactSyncTimestamps',
      'isFetching',
      'isLoggedIn',
      'isOnboarded',
      'progress',
      'sessionToken',
      'statusText',
      'warningTimestamp',
    ),
    currentUser: item,
    hasCredentials: (state) => !!(state.sessionToken || (state.appToken && state.item?.vanity)),
    currentUserProProfileUuidList: (state) => state.proProfileUuidList,
    userVanity: itemField('vanity'),
    userUuid: itemField('uuid'),
    memberId: itemField('uuid'),
    analyticsId: itemField('analyticsId'),
    city: itemField('city'),
    isAdmin: itemField('isAdmin'),
    isEmailVerified: itemField('isEmailVerified'),
    isModerator: itemField('isModerator'),
    memberStatus: itemField('memberStatus'),
    phone: itemField('phone'),
    locale: (state) => state.item?.locale ?? 'fr',
    shouldUseSimplifiedVersion: (state) => state.item?.locale === 'en_GB' || state.item?.locale === 'en_US',
    fullAddress: (state) => UserHelper.getFormattedUserAddress(state.item),
    currentPerson: createSelector([item], (user) => user && normalizePerson({ user })),
  },
});

export const CurrentUserSelectors = CurrentUserSlice.selectors;
