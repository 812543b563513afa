import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { fieldsOf } from '@/core/fieldsOf';
import type { StatusType } from '@/core/StatusType';
import type { MemberRelation } from '../model/MemberRelation';
import type { ReferralEntry } from '../model/referrals';
import { textRequest } from './textRequest';

/** The status is that of the last request or answer: several may be under way, each about another member. */
const initialState = { statusText: '', statusType: 'IDLE' as StatusType, waitingFor: [] as string[] };
type Decisions = typeof initialState;
type About = { vanity: string };

const { pending, resolved, isPending } = textRequest<Decisions>();

const asked = <Payload>(memberOf: (payload: Payload) => About) =>
  pending(({ waitingFor }, payload: Payload) => void waitingFor.push(memberOf(payload).vanity));

function free(state: Decisions, { vanity }: About) {
  state.waitingFor = state.waitingFor.filter((other) => other !== vanity);
}

const succeeded = resolved(free);

function failed(state: Decisions, { payload }: PayloadAction<About & { error: string }>) {
  free(state, payload);
  state.statusText = payload.error;
  state.statusType = 'REJECTED';
}

const selectors = {
  ...fieldsOf<Decisions>()('statusText', 'statusType'),
  isFetching: isPending,
  /** For the button of one member's row. */
  isFetchingFor: ({ waitingFor }: Decisions, vanity: string) => waitingFor.includes(vanity),
};

/** Sponsors a member. `link` is how the sponsor knows them. */
export const SponsorUserSlice = createSlice({
  name: 'SponsorUser',
  initialState,
  reducers: {
    sponsorUserRequest: asked((member: About & { link: string }) => member),
    sponsorUserSuccess: succeeded,
    sponsorUserFailure: failed,
  },
  selectors,
});

/** Asks a possible sponsor, without a motivation. */
export const AskSponsorShipSlice = createSlice({
  name: 'AskSponsorShip',
  initialState,
  reducers: {
    requestAskSponsorShip: asked((member: About & { origin?: string }) => member),
    successAskSponsorShip: succeeded,
    failureAskSponsorShip: failed,
  },
  selectors,
});

/** Hides a member from both lists of suggestions. */
export const HideSuggestedReferralSlice = createSlice({
  name: 'HideSuggestedReferral',
  initialState,
  reducers: {
    requestIgnorePotentialSponsor: asked((member: About) => member),
    successIgnorePotentialSponsor: succeeded,
    failureIgnorePotentialSponsor: failed,
  },
  selectors,
});

/** Declines a received request. */
export const IgnorePendingSponsorshipSlice = createSlice({
  name: 'IgnorePendingSponsorship',
  initialState,
  reducers: {
    requestIgnorePendingSponsorship: asked(({ relatedMember }: MemberRelation) => relatedMember),
    successIgnorePendingSponsorship: succeeded,
    failureIgnorePendingSponsorship: failed,
  },
  selectors,
});

/** Hides an entry of the platform's pending referees. */
export const HideReferralSlice = createSlice({
  name: 'HideReferral',
  initialState,
  reducers: {
    requestIgnorePendingReferee: asked(({ member }: ReferralEntry) => member),
    successIgnoredPendingReferee: succeeded,
    failureIgnorePendingReferee: failed,
  },
  selectors,
});

export const SponsorUserSelectors = SponsorUserSlice.selectors;
export const AskSponsorShipSelectors = AskSponsorShipSlice.selectors;
export const HideSuggestedReferralSelectors = HideSuggestedReferralSlice.selectors;
export const IgnorePendingSponsorshipSelectors = IgnorePendingSponsorshipSlice.selectors;
/** @public */
export const HideReferralSelectors = HideReferralSlice.selectors;
