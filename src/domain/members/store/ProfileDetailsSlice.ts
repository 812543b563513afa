import { createSlice } from '@reduxjs/toolkit';
import { fieldsOf } from '@/core/fieldsOf';
import type { User } from '@/core/member/User';
import { request } from '@/core/request';
import type { StatusType } from '@/core/StatusType';

type Text = 'firstName' | 'lastName' | 'civility' | 'greetings' | 'birthdate' | 'description' | 'locale';
type Address = 'street' | 'zip' | 'city' | 'country';
type Site = 'twitter' | 'webpage' | 'viadeo';

/** What a member changes of their own record. A field without a value isn't sent; an empty `civility` clears it. */
export interface ProfileChanges extends Partial<Pick<User, Text | Address | Site>> {
  /** International, without spaces; null removes it. */
  cellphone?: string | null;
  /** A picture that the upload service already holds. */
  imageUrl?: string;
}

declare module '@/navigation/FeatureTypes' {
  interface FeatureTypes {
    ProfileChanges: ProfileChanges;
  }
}

interface ProfileDetails {
  statusType: StatusType;
  error?: string;
}

const initialState: ProfileDetails = { statusType: 'IDLE' };

const { pending, resolved, rejected, isPending } = request<ProfileDetails>();

/** The last save of the member's own record. Its status outlives the screen that asked for it. */
export const ProfileDetailsSlice = createSlice({
  name: 'ProfileDetails',
  initialState,
  reducers: { update: pending<{ user: ProfileChanges }>(), success: resolved(), failure: rejected() },
  selectors: { ...fieldsOf<ProfileDetails>()('error', 'statusType'), isFetching: isPending },
});

export const ProfileDetailsSelectors = ProfileDetailsSlice.selectors;
