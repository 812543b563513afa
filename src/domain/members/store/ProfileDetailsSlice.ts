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

/** The key of the form's route. An ad's author saves their number without one. */
type FormKey = { formId?: string };

interface ProfileDetails {
  statusType: StatusType;
  error?: string;
  askedFor?: string;
}

const initialState: ProfileDetails = { statusType: 'IDLE' };

const { pending, resolved, rejected, isPending, statusFor } = request<ProfileDetails, FormKey>({
  ownerOf: ({ formId }) => formId,
});

/** The last save of the member's own record. It outlives its form: the next one must not take that answer for its own. */
export const ProfileDetailsSlice = createSlice({
  name: 'ProfileDetails',
  initialState,
  reducers: { update: pending<FormKey & { user: ProfileChanges }>(), success: resolved(), failure: rejected() },
  selectors: { ...fieldsOf<ProfileDetails>()('error'), isSaving: isPending, statusFor },
});

export const ProfileDetailsSelectors = ProfileDetailsSlice.selectors;
