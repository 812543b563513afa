/*
 * Holds one profile's subscriptions with the status and error of the request that fetches them.
 * Request, success and failure go through the shared `request` helper.
 */
import { createSlice } from '@reduxjs/toolkit';
import type { Problem } from '@/core/ApiResponse';
import { fieldsOf } from '@/core/fieldsOf';
import { request } from '@/core/request';
import type { StatusType } from '@/core/StatusType';
import type { ProfileSubscription } from '../model/ProfileSubscription';

interface Subscriptions {
  profileSubscription?: ProfileSubscription;
  statusType: StatusType;
  error?: Problem;
  askedFor?: string;
}

type OfProfile = { profileId: string };

const initialState: Subscriptions = { statusType: 'IDLE' };
/**
 * `ownerOf` takes `profileId` from the payload, so each answer must name the profile it belongs
 * to.
 */
const { pending, resolved, rejected } = request<Subscriptions, OfProfile>({ ownerOf: ({ profileId }) => profileId });

/** The subscriptions of the profile last asked about. The dates of the one that runs are in `SubscriptionSlice`. */
export const ProfileSubscriptionSlice = createSlice({
  name: 'ProfileSubscription',
  initialState,
  reducers: {
    getProfileSubscriptionRequest: pending(),
    getProfileSubscriptionRequestSuccess: resolved(
      (state, { profileSubscription }: OfProfile & { profileSubscription: ProfileSubscription }) => {
        // Expects the normalized form: `getProfileSubscription` converts the body before it
        // dispatches, and nothing is converted here.
        state.profileSubscription = profileSubscription;
      },
    ),
    getProfileSubscriptionRequestFailure: rejected(),
  },
  selectors: { ...fieldsOf<Subscriptions>()('profileSubscription', 'error'), status: (state) => state.statusType },
});

export const ProfileSubscriptionSelectors = ProfileSubscriptionSlice.selectors;
